namespace Duskfable.Game;

/// <summary>The way out of a stage: stars, progress and rewards.</summary>
public partial class MainEventsLog
{
    public void Finish(int i) { }
    public void EndEvent() { }
    public void EndEventBoss() { }
    public void SaveResuil() { }
    public void FinishBusiness() { }
    public void FinishBoard() { }
    public void NhanThuongDungeon() { }
    public void RandomRewardDungeonRunner() { }
    public void RewardGoldDungeon() { }
    public void SaveChapter(int level) { }
    public void FinishBoss() { }
    public void BossPhase2() { }
    public void BossPhase3() { }
}

using static Duskfable.Game.Optional;

namespace Duskfable.Game;

/// <summary>The way out of a stage: stars, progress and rewards.</summary>
public partial class MainEventsLog
{
    private const int Portal = 2;

    /// <summary>The kind of gate ("kiểu cổng") by which he has left.</summary>
    public int kieucong;

    /// <summary>What the dungeons have handed over already: a revive may go on after a hand-over.</summary>
    private int _handedGold, _handedMaterial;

    public void Finish(int i)
    {
        kieucong = i;
        freezzLevel = false;
        WriteBoard();
        SaveResuil();
        CallLater(nameof(FinishBusiness), i == Portal ? 6 : 2.5f);
    }

    /// <summary>Which stage it was, and how many scrolls were found.</summary>
    private void WriteBoard()
    {
        Write(lvText, currentLevel);
        Write(lvTextShadow, currentLevel);
        ReadOnlySpan<Image> stars = [star1, star2, star3];
        for (var star = 0; star < Math.Min(newScroll, stars.Length); star++)
            if (stars[star] is { } image && image != null)
            {
                image.Sprite = goldStar;
                image.Colour = Color.White;
            }
    }

    public void SaveResuil()
    {
        WriteResult();
        Preferences.Flush();
    }

    /// <summary>What the older house keeps of a stage, not yet on the disk.</summary>
    private void WriteResult()
    {
        if (Preferences.GetInt(nextLevel, -1) < 0)
            Preferences.SetInt(nextLevel, 0);
        if (oldScroll < newScroll)
            Preferences.SetInt(currentLevel, newScroll);
        Preferences.SetInt("_Gold", coin);
        Preferences.SetInt("_DM", dM);
    }

    public void FinishBusiness()
    {
        Blacken("Hit");
        CallLater(nameof(FinishBoard), 1);
    }

    public void FinishBoard()
    {
        Log.Info("finish board dungeon");
        // Nobody sees the hero walk any more, and nobody shall hear it.
        disableMove();
        if (IsDungeon)
        {
            Log.Info("nhan thuong dungeon");
            NhanThuongDungeon();
            MatchReport.Win("dungeon", IsRunner ? "Run" : "Gold", currentCheckPoint);
            return;
        }
        Show(FinishCavas);
        FinishCavas.Get<Animator>()?.Set(kieucong == 0 ? "Hit" : "Hit1");
        ShowWallet();
        MatchReport.Win("campaign", "Level: " + currentLevel, currentCheckPoint);
    }

    // ---- progress ----

    /// <summary>A campaign stage was won.</summary>
    public void EndEvent()
    {
        eventEndGames.Raise();
        if (IsDungeon)
            return;
        if (Stage == 1)
            Preferences.SetInt(CloudSaving.FirstStageWon, 1);
        WinStage(newScroll);
    }

    /// <summary>A boss was beaten: always three stars.</summary>
    public void EndEventBoss()
    {
        eventEndGames.Raise();
        WinStage(stars: 3);
    }

    /// <summary>Both houses learn of it in one piece, so that a game that dies now has told neither or both.</summary>
    private void WinStage(int stars)
    {
        WriteResult();
        StageProgress.Win(Stage, stars);
    }

    public void SaveChapter(int level) => StageProgress.SaveChapter(level);

    // ---- dungeons ----

    public void NhanThuongDungeon()
    {
        Show(FinishDungeonCanvas);
        FinishDungeonCanvas.Alive()?.Get<Animator>()?.Set("Hit");
        KeepDungeonTake();
    }

    private void KeepDungeonTake()
    {
        if (IsRunner)
            RandomRewardDungeonRunner();
        else if (IsGoldDungeon)
            RewardGoldDungeon();
    }

    public void RandomRewardDungeonRunner() =>
        HandOver(ItemUniversalID.MATERIAL, InfiniteRunManager.Instance.GetRunnerMaterial(), ref _handedMaterial);

    public void RewardGoldDungeon() =>
        HandOver(ItemUniversalID.GOLD, GoldDungeonManager.Instance.totalGoldReceived, ref _handedGold);

    private static void HandOver(ItemUniversalID kind, int earned, ref int handed)
    {
        ReceiveItemManager.Instance.AddPopUpItemQueue(kind, earned - handed);
        handed = earned;
        ReceiveItemManager.Instance.OpenItemReceivePopUp();
    }

    // ---- the older bosses ----

    /// <summary>The boss fell after the hero's last life: his end waits until that one is revived.</summary>
    private bool _endWaits;

    public void FinishBoss() => CallLater(nameof(BossPhase2), 2);

    public void BossPhase2()
    {
        StopPlayer();
        _endWaits = Life <= 0;
        if (_endWaits)
            return;
        // What the boss has left behind may still reach him.
        Hero.hasWon = true;
        Hide(PlayCanvas);
        CallLater(nameof(BossPhase3), 5);
    }

    public void BossPhase3()
    {
        WriteBoard();
        SaveResuil();
        Hide(PlayCanvas);
        Blacken("Hit");
        Show(FinishCavas);
        ShowWallet();
        FinishCavas.Get<Animator>()?.Set("Hit");
    }
}

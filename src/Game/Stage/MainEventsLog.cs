using static Duskfable.Game.Optional;

namespace Duskfable.Game;

/// <summary>
/// The controller of a stage and the owner of its screen: lives and revives, experience, pickups, the finish, the action button. It takes
/// control from the player and gives it back, and about seventy other components report to it.
/// </summary>
[Order(StartOrder.Stage)]
public partial class MainEventsLog : Component
{
    public const int MAX_LEVEL_CAMPAIGN = CampaignSize.Stages;

    public static MainEventsLog Instance { get => field.Alive()!; private set; }

    public bool IsRunner => Hero.IsRunInfinite;
    public bool IsGoldDungeon => Hero.isGoldDungeon;
    public bool IsDungeon => IsRunner || IsGoldDungeon;
    /// <summary>The dungeon that is played; null on a stage of the campaign.</summary>
    public DungeonRun? Dungeon => IsRunner ? InfiniteRunManager.Instance : IsGoldDungeon ? GoldDungeonManager.Instance : null;
    /// <summary>The endless run and the hard mode know no cards.</summary>
    public bool DealsCards => !IsRunner && !isHardMode;
    private int Stage => int.TryParse(currentLevel, out var stage) ? stage : 1;

    protected override void Created()
    {
        Instance = this;
        App.TargetFrameRate = 60;
        KhoiTao();
        GetInfoAtf();
        GetInfoUpgrage();
        if (CurveManager.Instance == null && curvePrefab != null)
            Scene.Copy(curvePrefab);
        if (LevelLeader.Instance == null && LevelLeaderObj != null)
            Scene.Copy(LevelLeaderObj);
    }

    protected override void Started()
    {
        acting = false;
        key = 0;
        timeToEnemyXien = Time.Now;
        if (ArtifactManagerStats.Instance is { isThemMotSkillDauGame: true })
            firstTimeAbility++;
        CountLives();
        StartCold();

        oldScroll = Preferences.GetInt(currentLevel);
        newScroll = 0;
        Write(levelTextPro, "Level " + currentLevel);
        if (!Preferences.Has("_Chet"))
            Keep(("_Chet", 0));
        coin = Preferences.GetInt("_Gold");
        dM = Preferences.GetInt("_DM");
        chet = Preferences.GetInt("_Chet");
        ShowCoins();
        ShowLives();
        sliderExp.Fill = 0;
        Hide(PauseCanvas, NoVideosCanvas, HoiSinhCanvas, FinishCavas, ShowUI, Trans1CoolDown.Alive()?.Entity);

        InitBaseStats();
        KhoiTaiHPIcon();
        CallLater(nameof(XuLiBinh), 1);
        Write(CloneStacks, Hero.cloneMaxStack.ToString());
        mapEvasion -= CharacterStats.Instance?.GetAccuracySet() ?? 0;
        MatchReport.Begin(IsGoldDungeon ? "Gold" : IsRunner ? "Run" : "Campaign", IsDungeon ? "0" : currentLevel);
    }

    protected override void Frame()
    {
        Freeze();
        RunFills();
        if (Hero.currentCloneStack < Hero.cloneMaxStack)
            Fill(CloneCoolDown, Hero.cloneCooldownTimer);
    }

    /// <summary>A guide or a deal may still have opened in the last frame. It goes with the stage, and nobody else would let time run again.</summary>
    protected override void Destroyed() => StageTime.ReleaseAll();

    private void CountLives()
    {
        if (IsDungeon)
            Life = 1;
        else if (ArtifactManagerStats.Instance is { isThemMang: true })
            Life++;
        if (isManDanhBoss && CharacterStats.Instance is { isDanhBossDuocTangMang: true })
            Life++;
        isHardMode = HardMode.IsOn;
        if (isHardMode)
            Life = Hero.lifeHardMode;
    }

    /// <summary>Writes whole numbers. The picture waits for the disk only where something was won or paid.</summary>
    private static void Keep(params ReadOnlySpan<(string Key, int Value)> entries)
    {
        foreach (var (name, value) in entries)
            Preferences.SetInt(name, value);
        Preferences.FlushLater();
    }
}

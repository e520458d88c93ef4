namespace Duskfable.Game;

/// <summary>
/// Daily and weekly missions, for the whole run of the game, and the level of the battle pass that daily ones raise. It begins with the
/// menu; after that everybody may report to it from everywhere.
/// </summary>
[Order(StartOrder.Missions)]
public partial class MissionManager : Component
{
    public static MissionManager Instance { get => field.Alive()!; private set; }

    public MissionPlan plan;
    public MissionPeriod day, week;

    public bool isInit;
    public DateTime lastInitDate;

    protected override void Created()
    {
        Instance = this.StaysUnless(Instance);
        if (Instance != this)
            return;
        day = new MissionPeriod(new MissionPeriod.Keys(
            "totalDailyMissionExp", "dailyMissionReceivedReward", "dailyMissionEXP", "dailyListMissionData", CloudSaving.DAILY_QUEST_RESET),
            plan.daily, plan.dailyGoals);
        week = new MissionPeriod(new MissionPeriod.Keys(
            "totalWeeklyMissionExp", "weekMissionReceivedReward", "weekMissionEXP", "weekListMissionData", CloudSaving.WEEKLY_QUEST_RESET),
            plan.weekly, plan.weeklyGoals);
    }

    protected override void Started() => InitMission();

    public void InitMission()
    {
        lastInitDate = GameTime.Today;
        var isFirstTime = !CloudSaving.GetBool(CloudSaving.IS_FIRST_TIME_MISSION);
        var isNewDay = !day.Load(isFirstTime);
        week.Load(isFirstTime);
        CloudSaving.SetBool(CloudSaving.IS_FIRST_TIME_MISSION, true);
        if (isNewDay)
            day.Count((int)DailyQuestType.Login, 1);
        LoadBattlePassData();
        SaveMissionData();
        RefreshDots();
        isInit = true;
    }

    /// <summary>Begins the missions of a new day or week.</summary>
    public void RefreshIfNewDay()
    {
        if (isInit && lastInitDate != GameTime.Today)
            InitMission();
    }

    public void SaveMissionData()
    {
        day.Save();
        week.Save();
    }

    // ---- what the player did ----

    public void IncreaseDailyEXPData(DailyQuestType type, int amount)
    {
        if (day.Count((int)type, amount))
            RefreshDots();
    }

    public void IncreaseWeeklyEXPData(WeeklyQuestType type, int amount)
    {
        if (week.Count((int)type, amount))
            RefreshDots();
    }

    /// <summary>He sets out for a stage of the campaign, from a map or from the stage before.</summary>
    public void CountStage()
    {
        IncreaseDailyEXPData(DailyQuestType.PlayCampaign, 1);
        IncreaseWeeklyEXPData(WeeklyQuestType.PlayCampaign, 1);
    }

    public void CountKill()
    {
        IncreaseDailyEXPData(DailyQuestType.KillEnemies, 1);
        IncreaseWeeklyEXPData(WeeklyQuestType.KillEnemies, 1);
    }

    // ---- what he takes ----

    /// <summary>Points of the day. They also raise the battle pass.</summary>
    public void IncreaseDailyQuestEXP(int points)
    {
        day.total += points;
        IncreaseBattlePassEXP(points);
        MenuUIManager.Instance?.RefreshBattlePassMenu();
    }

    public void IncreaseWeeklyQuestExp(int points) => week.total += points;

    /// <summary>
    /// The menu's dot calls for missions and chests of both periods, that of each page for its own, and that of the battle pass for daily
    /// missions alone.
    /// </summary>
    public void RefreshDots()
    {
        var today = day.HasMissionToClaim || day.HasChestToOpen;
        var thisWeek = week.HasMissionToClaim || week.HasChestToOpen;
        MenuNotifyManager.Show(NotifyPlace.Quest, today || thisWeek);
        ActivityManager.Instance?.ShowDots(today, thisWeek);
        BattlePass.Instance?.ShowQuestDots(day.HasMissionToClaim);
    }
}

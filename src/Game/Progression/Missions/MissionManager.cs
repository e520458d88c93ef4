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

    /// <summary>Where no menu notices midnight, as in a stage, what the player does counts for the new day all the same.</summary>
    protected override void Frame()
    {
        if (MenuUIManager.Instance is not null || !isInit || lastInitDate == GameTime.Today)
            return;
        CloudSaving.CheckDayChanged();
        InitMission();
    }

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
        CheckNotiQuestDaily();
        CheckNotiQuestWeekly();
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
            CheckNotiQuestDaily();
    }

    public void IncreaseWeeklyEXPData(WeeklyQuestType type, int amount)
    {
        if (week.Count((int)type, amount))
            CheckNotiQuestWeekly();
    }

    /// <summary>He sets out for a stage from the campaign's map.</summary>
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

    public void ReceiveRewardButton(int index) => Log.Info(index < day.Reached ? "nhan thuong" : "hien phan thuong");

    // ---- dots: the menu's calls for both periods, that of each page for its own, and the battle pass's for daily missions alone ----

    public void CheckNotiQuestDaily()
    {
        ActivityManager.Instance?.notifyDaily.Active = day.CallsForPlayer;
        ShowMenuDot();
        if (day.HasMissionToClaim)
            BattlePass.Instance?.SetActiveQuestNotify();
        else
            BattlePass.Instance?.SetDeactiveQuestNotify();
    }

    public void CheckNotiQuestWeekly()
    {
        ActivityManager.Instance?.notifyWeekly.Active = week.CallsForPlayer;
        ShowMenuDot();
    }

    private void ShowMenuDot() => MenuNotifyManager.Show(NotifyPlace.Quest, day.CallsForPlayer || week.CallsForPlayer);
}

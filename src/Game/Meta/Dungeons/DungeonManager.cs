/*
 * Deals out the day's entries for two dungeons and spends one on each way in. InitDungeon fills or
 * reads the counts, depending on a saved daily flag, and UpdateDungeonUI shows them. The buttons
 * all end in Enter, which checks the count, takes one off and loads the scene.
 */
namespace Duskfable.Game;

/// <summary>The menu's entries to the dungeons: twice a day each, the second time for a short play.</summary>
[Order(StartOrder.MenuScreens)]
public class DungeonManager : Component
{
    private const int EntriesADay = 2;

    public static DungeonManager Instance { get => field.Alive()!; private set; }

    public DungeonDoor runner, gold;
    public bool isInit;

    /// <summary>
    /// No minute of the day is -1, so the first frame writes the text; after that it changes once a
    /// minute.
    /// </summary>
    private int _shownMinute = -1;

    /// <summary>What is left today.</summary>
    public int totalRunDungeon => runner.Left;
    public int totalGoldDungeon => gold.Left;

    protected override void Created() => Instance = this;

    protected override void Started()
    {
        InitDungeon();
        isInit = true;
    }

    /// <summary>The game comes back from the background, perhaps on another day.</summary>
    protected override void AppPaused(bool paused)
    {
        // A false flag means that the day's entries have not been dealt out yet. isInit keeps this
        // from running ahead of Started.
        if (isInit && !CloudSaving.GetBool(CloudSaving.DAILY_DUNGEON_RESET))
            InitDungeon();
    }

    protected override void Frame()
    {
        var now = GameTime.Now;
        var minute = now.Hour * 60 + now.Minute;
        if (minute == _shownMinute)
            return;
        _shownMinute = minute;
        // At 21:15 this gives 2H 44M, and at 23:59 it gives 0H 0M.
        runner.untilTomorrow.Text = gold.untilTomorrow.Text = $"Remaining: {23 - now.Hour}H {59 - now.Minute}M ";
    }

    public void InitDungeon()
    {
        if (CloudSaving.GetBool(CloudSaving.DAILY_DUNGEON_RESET))
        {
            runner.Read();
            gold.Read();
        }
        else
        {
            // The flag makes later calls read the counts instead of filling them up again.
            CloudSaving.SetBool(CloudSaving.DAILY_DUNGEON_RESET, true);
            runner.Store(EntriesADay);
            gold.Store(EntriesADay);
        }
        if (runner.Left > 0 || gold.Left > 0)
            MenuNotifyManager.Show(NotifyPlace.Event, true);
        UpdateDungeonUI();
    }

    public void UpdateDungeonUI()
    {
        runner.Show();
        gold.Show();
    }

    public void EventRunInfiniteButton() => Enter(runner);
    public void GoldDungeonButton() => Enter(gold);

    /// <summary>
    /// The ad's callback is the plain button, so this way too needs an entry left and uses one up.
    /// </summary>
    public void EventRunInifiniteButtonWatchAds() => AdsController.Watch(QuangCaoType.Run_Dungeon, EventRunInfiniteButton);
    public void EventGoldButtonWatchAds() => AdsController.Watch(QuangCaoType.Gold_Dungeon, GoldDungeonButton);

    private static void Enter(DungeonDoor door)
    {
        if (door.Left <= 0)
        {
            NotifyMaterialManager.Instance?.SpawnNotification(NotifyMissingType.Dungeon);
            return;
        }
        door.Store(door.Left - 1);
        MissionManager.Instance?.IncreaseDailyEXPData(DailyQuestType.PlayDungeon, 1);
        Scene.Load(door.scene);
        AudioManager.Instance?.PlayVFXMusicUI(VFX_Music_UI.ButtonClick);
    }
}

using System.Globalization;

namespace Duskfable.Game;

/// <summary>What the missions' room shows: the points with their five chests, and the list of a page.</summary>
[Order(StartOrder.MenuScreens)]
public class MissionManagerUI : Component
{
    public const int Daily = 0;
    public const int Weekly = 1;
    public const int ForEver = 2;

    private const float MostPoints = 100;
    /// <summary>After a claim the next mission slides under a hand that clicks twice: for so many seconds its way leads nowhere.</summary>
    private const float DoubleClick = 0.5f;
    /// <summary>The shop's section with chests.</summary>
    private const int ShopChests = 1;

    private static readonly RewardData[] DailyChests =
    [
        new(ItemUniversalID.GOLD, 1000), new(ItemUniversalID.KEY, 1), new(ItemUniversalID.MATERIAL, 20),
        new(ItemUniversalID.GEM, 100), new(ItemUniversalID.KEY_RARE, 1),
    ];

    private static readonly RewardData[] WeeklyChests = [.. Enumerable.Range(1, 5).Select(chest => new RewardData(ItemUniversalID.GEM, 100 * chest))];

    public static MissionManagerUI Instance { get => field.Alive()!; private set; }

    public Track progressBar;
    public Label totalExpText;
    public Cheer cheer;
    /// <summary>The bar with its chests, and what stands there on the last page.</summary>
    public Entity missionBarReward, soFar;
    public ChestCheckPoint[] chestCheckPoints = [];
    /// <summary>Tells what belongs in a chest.</summary>
    public Bubble itemPreview;
    public ReceiveItemSlot itemPreviewSlot;
    public MissionScroll missionScroll;
    /// <summary>Counts down to the end of the page's missions.</summary>
    public Countdown timeLeft;

    public int currentTab;

    private float _claimedAt = float.MinValue;

    private static MissionManager Missions => MissionManager.Instance;

    protected override void Created() => Instance = this;
    protected override void Started() => Show(Daily);

    public void Show(int tab)
    {
        currentTab = tab;
        itemPreview.Hide();
        missionBarReward.Active = timeLeft.Entity.Active = tab != ForEver;
        soFar.Active = tab == ForEver;
        timeLeft.before = tab == Daily ? "New missions in " : "A new week in ";
        timeLeft.until = tab == Daily ? GameTime.Today.AddDays(1) : CloudSaving.GetWeekStart(GameTime.Today).AddDays(7);
        ShowPoints();
        missionScroll.UpdateData();
    }

    /// <summary>What the list has at a place: its period, or null for what is counted for ever.</summary>
    public MissionPeriod? Period => currentTab switch { Daily => Missions.day, Weekly => Missions.week, _ => null };

    /// <summary>Takes what all reached chests of the page hold; one that is still ahead, or empty, tells what belongs in it.</summary>
    public void MissionBarRewardButton(int index)
    {
        if (Period is not { } period)
            return;
        var chests = currentTab == Daily ? DailyChests : WeeklyChests;
        if (index >= period.Reached || period.received[index])
        {
            ReceiveItemManager.Instance.Fill(itemPreviewSlot, chests[index].itemID, chests[index].amount);
            itemPreview.ShowOver(chestCheckPoints[index].Need<RectTransform>());
            return;
        }
        for (var chest = 0; chest < period.Reached; chest++)
            if (!period.received[chest])
            {
                period.received[chest] = true;
                chests[chest].Grant();
            }
        Keep(period);
        ReceiveItemManager.Instance.OpenItemReceivePopUp();
    }

    /// <summary>A mission's button: takes its points, or leads to where it can be done.</summary>
    public void MissionButton(MissionPeriod period, Mission mission)
    {
        if (!period.IsReached(mission))
        {
            if (Time.RealNow < _claimedAt + DoubleClick)
                return;
            GoTo(period == Missions.day ? (DailyQuestType)mission.questType : SameByDay((WeeklyQuestType)mission.questType));
            return;
        }
        _claimedAt = Time.RealNow;
        AudioManager.Instance?.PlayVFXMusicUI(VFX_Music_UI.ClaimSuccess);
        if (period == Missions.day)
            Missions.IncreaseDailyQuestEXP(period.Claim(mission));
        else
            Missions.IncreaseWeeklyQuestExp(period.Claim(mission));
        Keep(period);
    }

    /// <summary>A mission was claimed: its picture flies into the points.</summary>
    public void Celebrate(Image picture)
    {
        if (totalExpText.Entity.ActiveInScene)
            Flights.Instance?.Send(picture.Sprite, picture.Rect, totalExpText.Rect, picture.Rect.Size.X, arrived: () => cheer.For(totalExpText.Rect));
    }

    /// <summary>Something was taken.</summary>
    private void Keep(MissionPeriod period)
    {
        Missions.SaveMissionData();
        if (period == Missions.day)
            Missions.CheckNotiQuestDaily();
        else
            Missions.CheckNotiQuestWeekly();
        ShowPoints();
    }

    /// <summary>When no mission is left to claim, the keys go on to the first chest that can be opened.</summary>
    public void LeadKeys()
    {
        var chest = Period is { HasMissionToClaim: false } period ? Array.FindIndex(period.received, 0, period.Reached, taken => !taken) : -1;
        missionScroll.GetUp<MenuKeys>()?.firstButton = chest < 0 ? null : chestCheckPoints[chest].Need<Button>();
    }

    private void ShowPoints()
    {
        LeadKeys();
        if (Period is not { } period)
            return;
        progressBar.Value = period.total / MostPoints;
        totalExpText.Text = period.total.ToString(CultureInfo.InvariantCulture);
        for (var chest = 0; chest < chestCheckPoints.Length; chest++)
            chestCheckPoints[chest].Show(chest < period.Reached, period.received[chest]);
    }

    // ---- the way to a mission ----

    private static DailyQuestType SameByDay(WeeklyQuestType type) => type switch
    {
        WeeklyQuestType.KillEnemies => DailyQuestType.KillEnemies,
        WeeklyQuestType.PlayCampaign => DailyQuestType.PlayCampaign,
        WeeklyQuestType.OpenChest => DailyQuestType.OpenChest,
        _ => DailyQuestType.UpgradeEquiment,
    };

    private static void GoTo(DailyQuestType type)
    {
        var menu = MenuUIManager.Instance;
        // Where he can't go yet he is told so, and stays.
        if (type == DailyQuestType.PlayDungeon && menu.SealOf(MenuUIManager.Dungeons) is not null)
        {
            menu.MainMenuButton(MenuUIManager.Dungeons);
            return;
        }
        BattlePass.Instance?.CloseBattlePass();
        ActivityManager.Instance.CloseActivityManager();
        switch (type)
        {
            case DailyQuestType.OpenChest:
                menu.MainMenuButton(MenuUIManager.Shop);
                ShopManager.Instance?.ShopTabButton(ShopChests);
                break;
            case DailyQuestType.PlayCampaign or DailyQuestType.KillEnemies or DailyQuestType.ConsumeStamina:
                menu.MainMenuButton(MenuUIManager.Campaign);
                break;
            case DailyQuestType.PlayDungeon:
                menu.MainMenuButton(MenuUIManager.Dungeons);
                break;
            case DailyQuestType.UpgradeEquiment:
                menu.MainMenuButton(MenuUIManager.Inventory);
                break;
            case DailyQuestType.ClaimPatrol:
                menu.MainMenuButton(MenuUIManager.Home);
                menu.OpenPatrol();
                break;
        }
    }
}

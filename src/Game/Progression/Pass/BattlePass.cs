namespace Duskfable.Game;

/// <summary>
/// A season of thirty days and thirty levels, each with a reward for everybody and one for those who have bought the second track.
/// <see cref="MissionManager"/> holds its level, which the missions of the day raise.
/// </summary>
[Order(StartOrder.MenuScreens)]
public partial class BattlePass : Component
{
    public const int MAX_LEVEL_BATTLEPASS = RewardTrack.Levels;
    /// <summary>Above the last rewards there are five levels in which every mission gives gems.</summary>
    public const int HighestLevel = 35;
    public const int MAX_EXP_LEVEL_BATTLEPASS = 50;
    public const int BATTLEPASS_LEVEL_PRICE_DIAMOND = 80;
    public const int SEASON_DURATION_DAYS = 30;

    [PaidFor] internal const string PremiumOwned = "isPurchasePremium", SuperPremiumOwned = "isPurchaseSuperPremium";

    private const int GemsOfExtraReward = 100;
    private const int ExtraRewards = 5;
    private const int QuietDays = 30;
    private const string EXTRA_REWARD_RECEIVE_DATA = "extraRewardReceiveData";
    /// <summary>The entry of the save with the day on which the season seemed to be over, or not to have begun.</summary>
    private const string DoubtedSince = "battlePassDoubtedSince";

    public static BattlePass Instance { get => field.Alive()!; private set; }

    public readonly RewardTrack free = new("freeReceiveData");
    public readonly RewardTrack premium = new("premiumReceiveData", PremiumOwned);
    public readonly RewardTrack superPremium = new("superPremiumReceiveData", SuperPremiumOwned);

    /// <summary>Kept for the levels beyond the last rewards; their treasure needs only a number.</summary>
    public bool[] extraRewardReceive = new bool[ExtraRewards];

    private static MissionManager Missions => MissionManager.Instance;
    private static int Level => Missions.battlePassLevel;

    private DateTime _end = DateTime.MaxValue;

    /// <summary>The season that was on when the menu opened is over.</summary>
    public bool HasEnded => GameTime.Now >= _end;

    /// <summary>What is bought now would be gone with the next look at the menu. What was paid for in time waits for the next season.</summary>
    public bool IsOver => GameTime.Now >= GetSeasonEnd();

    /// <summary>The pass is reachable only when it knows what the player has: a purchase may come late.</summary>
    protected override void Started()
    {
        InitBattlePass();
        if (!IsOver)
            _end = GetSeasonEnd();
        Instance = this;
        InitPage();
    }

    // ---- the season ----

    public void InitBattlePass()
    {
        free.Load();
        premium.Load();
        superPremium.Load();
        extraRewardReceive = CloudSaving.ReadList<bool>(EXTRA_REWARD_RECEIVE_DATA, ExtraRewards);
        CheckSeasonExpired();
        if (!CloudSaving.GetBool(CloudSaving.IS_CHECK_FIRST_TIME_BATTLEPASS))
            BeginSeason();
        // The quiet days came with the purchase, on whichever device and in whichever game that was.
        premium.received[0] |= premium.isOwned;
    }

    private void BeginSeason()
    {
        free.Begin();
        premium.Begin();
        superPremium.Begin();
        extraRewardReceive = new bool[ExtraRewards];
        CloudSaving.SetString(EXTRA_REWARD_RECEIVE_DATA, Json.Write(extraRewardReceive, indented: true));
        CloudSaving.SetBool(CloudSaving.IS_CHECK_FIRST_TIME_BATTLEPASS, true);
        if (!premium.isOwned && !superPremium.isOwned || GetSeasonStart() == DateTime.MinValue)
            SetSeasonStart(GameTime.Now);
        Missions.IncreaseBattlePassLevelFirstTime();
    }

    /// <summary>A season ends only by the time that the start has fetched. One that begins later than now was begun by a clock that went ahead.</summary>
    public void CheckSeasonExpired()
    {
        if (!CloudSaving.GetBool(CloudSaving.IS_CHECK_FIRST_TIME_BATTLEPASS))
            return;
        var (start, now) = (GetSeasonStart(), GameTime.Now);
        if (start == DateTime.MinValue)
            SetSeasonStart(now);
        if (start == DateTime.MinValue || !GameTime.IsSynced)
            return;

        if (start <= now && now < GetSeasonEnd())
        {
            Doubt.Forget(DoubtedSince);
        }
        else if (!premium.isOwned && !superPremium.isOwned || Doubt.IsOver(DoubtedSince))
        {
            if (start > now)
                SetSeasonStart(now);
            else
                ResetSeason();
        }
    }

    public void ResetSeason()
    {
        Missions.ResetBattlePass();
        premium.Lapse();
        superPremium.Lapse();
        CloudSaving.SetBool(CloudSaving.IS_CHECK_FIRST_TIME_BATTLEPASS, false);
    }

    public DateTime GetSeasonStart() => GameTime.ParseSavedOr(CloudSaving.GetString(CloudSaving.BATTLEPASS_SEASON_START), DateTime.MinValue);
    public DateTime GetSeasonEnd() => GetSeasonStart().AddDays(SEASON_DURATION_DAYS);
    public void SetSeasonStart(DateTime start) => CloudSaving.SetString(CloudSaving.BATTLEPASS_SEASON_START, GameTime.ToSaveString(start));

    // ---- rewards ----

    /// <summary>Of the tracks that one press empties.</summary>
    private bool AnyWaits => free.AnyWaits(Level) || premium.AnyWaits(Level);

    /// <summary>Takes everything up to a reached level, on both tracks; where nothing waits, a level tells what it has.</summary>
    public void NormalBattlePassButton(int index)
    {
        if (index < Level && AnyWaits)
            TakeAll();
        else
            battlePassSlots[index].rewards[0].Tell();
    }

    public void PremiumBattlePassButton(int index)
    {
        if (index < Level && premium.isOwned && AnyWaits)
            TakeAll();
        else
            battlePassSlots[index].rewards[1].Tell();
    }

    /// <summary>One reward of the third track.</summary>
    public void SuperPremiumBattlePassButton(int index)
    {
        if (!superPremium.IsWaiting(index, Level))
        {
            battlePassSlots[index].rewards[2].Tell();
            return;
        }
        superPremium.Take(index);
        superPremium.Save();
        CloudSaving.RequestSync();
        ShowLevels();
        ReceiveItemManager.Instance.OpenItemReceivePopUp();
    }

    /// <summary>The gems that have come together beyond the last rewards.</summary>
    public void OpenTreasureExtra()
    {
        ReceiveItemManager.Instance.AddItemReward(ItemUniversalID.GEM, Missions.currentTotalExtraReward * GemsOfExtraReward, true);
        Missions.currentTotalExtraReward = 0;
        Missions.SaveBattlePassData();
        RefreshBattlePassLevelUI(false);
        ReceiveItemManager.Instance.OpenItemReceivePopUp();
    }

    private void TakeAll()
    {
        free.TakeAll(Level);
        premium.TakeAll(Level);
        free.Save();
        premium.Save();
        CloudSaving.RequestSync();
        ShowLevels();
        ReceiveItemManager.Instance.OpenItemReceivePopUp();
    }

    // ---- what is bought ----

    public void BuyPremium()
    {
        if (CanBuy())
            IAPController.Instance?.BuyBattlePass();
    }

    /// <summary>The second track was paid for. Its first reward are the quiet days, which come at once.</summary>
    public void RewardBuyBattlePassPremium()
    {
        premium.received[0] = true;
        premium.Buy();
        CloseActiveBatttlePass();
        ShowLevels();
        ReceiveItemManager.Instance.AddItemReward(ItemUniversalID.ADS, QuietDays, true);
        ReceiveItemManager.Instance.OpenItemReceivePopUp();
    }

    public void OrderGolden()
    {
        if (CanBuy())
            IAPController.Instance?.MakePurchase(IAPController.PRODUCT_GOLDEN_PASS);
    }

    /// <summary>The third track was paid for.</summary>
    public void BuySuperPremium()
    {
        superPremium.Buy();
        ShowLevels();
    }

    private bool CanBuy()
    {
        if (IsOver)
            NotifyMaterialManager.Instance?.Tell("This season is over");
        return !IsOver;
    }

    public static bool CanPayLevel => CharacterStats.Instance.playerDiamond >= BATTLEPASS_LEVEL_PRICE_DIAMOND;

    public void BuyLevelBattlePass()
    {
        if (Level >= HighestLevel || !CanPayLevel || !CanBuy())
            return;
        CharacterStats.Instance.DecreaseGem(BATTLEPASS_LEVEL_PRICE_DIAMOND);
        IncreaseExp(MAX_EXP_LEVEL_BATTLEPASS);
        JumpToCurrentReward();
    }

    public void IncreaseExp(int amount)
    {
        Missions.IncreaseBattlePassEXP(amount);
        MenuUIManager.Instance?.RefreshBattlePassMenu();
        ClosePopUpLevelPurchase();
    }
}

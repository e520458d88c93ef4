namespace Duskfable.Game;

/// <summary>What each placement gives. Where the one who would give it isn't in the scene, there is nothing.</summary>
public partial class AdsController
{
    private const string UnknownPlacement = "DefaultRewardedVideo";

    /// <param name="Words">What the log says.</param>
    private sealed record Placement(string Name, string? Words, Action Give)
    {
        /// <summary>What it gives on quiet days, when that is something else.</summary>
        public Action? GiveFree { get; init; }
        /// <summary>The log tells only of watched advertisements.</summary>
        public bool IsFreeInSilence { get; init; }
    }

    /// <summary>By <see cref="QuangCaoType"/>.</summary>
    private static readonly Placement[] Placements =
    [
        new("Free_Dm", null, () => ShopManager.Instance?.RewardFreeDailyRarePackage()),
        new("Free_Gold", null, () => ShopManager.Instance?.RewardFreeGoldAds()),
        new("free_spin", "Trao thưởng: 1 Lượt quay miễn phí", () => AbilityManagerUI.Instance?.RewardFreeAbilityAds()),
        new("gold_dungeon", "Trao thưởng: 1 Lượt đi phó bản Vàng", () => EnterOr(Restart, dungeons => dungeons.GoldDungeonButton()))
        {
            GiveFree = () => EnterOr(() => GoldDungeonManager.Instance?.RewardWatchAdsHoiSinh(), dungeons => dungeons.GoldDungeonButton()),
        },
        new("patrol", "Trao thưởng: 1 Lượt tuần tra", () => PatrolManager.Instance?.RewardQuickClaimAds()),
        new("premium_spin", "Trao thưởng: 1 Lượt quay cao cấp", () => NPCBuff.Instance?.RewardWatchAdsPremiumBuff()),
        new("reborn", "Trao thưởng: 1 Lượt hồi sinh tại chỗ", () => MainEventsLog.Instance?.XemAdHoiSinh(true)),
        new("reroll", "Trao thưởng: 1 Lượt quay lại/đổi mới", () => AbilityManagerUI.Instance?.RewardRerollAbilityAds()),
        new("run_dungeon", "Trao thưởng: 1 Lượt đi phó bản", () => EnterOr(Restart, dungeons => dungeons.EventRunInfiniteButton()))
        {
            GiveFree = () => EnterOr(() => InfiniteRunManager.Instance?.RewardWatchAdsHoiSinh(), dungeons => dungeons.EventRunInfiniteButton()),
        },
        new("stamina", null, () => EnergyPurchaseManager.Instance?.RewardFreeEnergy()),
        new("run_dungeon_hoisinh", "Trao thưởng: Hoi sinh run Dungeon", () => InfiniteRunManager.Instance?.RewardWatchAdsHoiSinh()) { IsFreeInSilence = true },
        new("gold_dungeon_hoisinh", "Trao thưởng: hoi sinh gold dungeon", () => GoldDungeonManager.Instance?.RewardWatchAdsHoiSinh()) { IsFreeInSilence = true },
        new("double_material_dungeon", null, () => ReceiveItemManager.Instance?.DoubleOnlyMaterialReward()),
        new("double_gold_dungeon", null, () => ReceiveItemManager.Instance?.DoubleOnlyGoldReward()),
        new("free_chest_artifact", "Trao thưởng: Artifact Open Instant", () => ArtifactTreasureManager.Instance?.RewardArtifactChestFree()) { IsFreeInSilence = true },
    ];

    public static string PlacementOf(QuangCaoType type) => Enum.IsDefined(type) ? Placements[(int)type].Name : UnknownPlacement;

    private static void GrantWatched(string name)
    {
        if (Array.Find(Placements, one => one.Name == name) is not { } placement)
        {
            Log.Info($"Vị trí không xác định: {name}. Kiểm tra lại phần thưởng mặc định.");
            return;
        }
        if (placement.Words is { } words)
            Log.Info(words);
        placement.Give();
    }

    private static void GrantFree(QuangCaoType type)
    {
        if (!Enum.IsDefined(type))
        {
            Log.Info($"Vị trí không xác định: {type}. Kiểm tra lại phần thưởng mặc định.");
            return;
        }
        var placement = Placements[(int)type];
        if (placement is { Words: { } words, IsFreeInSilence: false })
            Log.Info(words);
        (placement.GiveFree ?? placement.Give)();
    }

    /// <summary>Leads from the menu into a dungeon. Within one something else happens.</summary>
    private static void EnterOr(Action otherwise, Action<DungeonManager> enter)
    {
        if (DungeonManager.Instance is { } dungeons)
            enter(dungeons);
        else
            otherwise();
    }

    private static void Restart() => MainEventsLog.Instance?.RestartNoAd2();

    // ---- days without advertisements ----

    public static DateTime GetNoAdsEndTime() => GameTime.ParseSavedOr(CloudSaving.GetString(CloudSaving.NO_ADS_COUNT), DateTime.MinValue);

    public static bool IsNoAdsActive() => GetNoAdsEndTime() > GameTime.Now;

    /// <summary>Begun days count.</summary>
    public static int GetRemainingDays(DateTime end) => Math.Max(0, (int)Math.Ceiling((end - GameTime.Now).TotalDays));

    public void IncreaseNoAdsDay(int days)
    {
        var end = GetNoAdsEndTime();
        var now = GameTime.Now;
        KeepEnd((end > now ? end : now).AddDays(days));
        Recount();
        TellReady();
    }

    public void InitNoAdsCount()
    {
        if (!CloudSaving.IsNew(CloudSaving.IS_FIRST_TIME_NO_ADS, CloudSaving.NO_ADS_COUNT))
        {
            Recount();
            return;
        }
        Log.Info("first time no ads");
        KeepEnd(DateTime.MinValue);
    }

    private static void KeepEnd(DateTime end)
    {
        CloudSaving.SetBool(CloudSaving.IS_FIRST_TIME_NO_ADS, true);
        CloudSaving.SetString(CloudSaving.NO_ADS_COUNT, GameTime.ToSaveString(end));
    }

    private void Recount()
    {
        noAdsTotalDay = GetRemainingDays(GetNoAdsEndTime());
        ShopManager.Instance?.RefreshNoAdsDayCount();
    }
}

namespace Duskfable.Game;

/// <summary>
/// Back to a new game. Whatever was paid for with money stays: passes, the days without advertisements, the older masks, and the list of
/// purchases. So does what belongs to the device: its settings, and the marks by which the copies of the save are compared.
/// </summary>
public partial class CloudSaving
{
    private static readonly HashSet<string> PaidFor =
    [
        "isPurchasePremium", "isPurchaseSuperPremium", "isPurchaseLevelPremium", "isPurchaseLevelSuperPremium",
        IS_FIRST_TIME_NO_ADS, NO_ADS_COUNT, AdsController.QuietSince, AdsController.QuietDoubted, IAPReceiptGuard.GRANTED_TX_KEY, "equipmentPackOrdered",
        Older.IAPManager.NoAds, "RemoveAds", "Halo", "bienhinh_bingo", "bienhinh_bingo2", .. Enumerable.Range(1, Older.Stages.Artifacts).Select(n => $"A{n}C"),
    ];

    private static readonly HashSet<string> OfTheDevice =
    [
        SettingManager.MusicOnOff, SettingManager.VolumeValue, SettingManager.DMGOnOff, "Theme", "AudioValue", GDPRController.Answer,
        Older.Quit.Rated, "Rate", "Tanxuat", SAVE_REVISION, PENDING_QUEST_CLOUD_DELETE,
    ];
    private const string MarksOfTheSave = "_cs_";

    /// <summary>
    /// What the cloud may hold though this device has not asked for it yet. An entry that is only deleted here would come back from there at
    /// the next look.
    /// </summary>
    private static readonly string[] InTheCloud =
    [
        IS_FIRST_TIME_PLAY, IS_FIRST_TIME_LOGIN, IS_FIRST_TIME_MISSION, IS_FIRST_TIME_DAILY_REWARD, FIRST_TIME_CHARACTER_CHECK,
        FIRST_TIME_INVENTORY_CHECK, FIRST_TIME_FRAGMENT_CHECK, FIRST_TIME_FREE_CHEST_CHECK, IS_CHECK_FIRST_TIME_BATTLEPASS,
        IS_CHECK_FIRST_TIME_TALENT, IS_CHECK_FIRST_TIME_LEVEL, IS_CHECK_FIRST_TIME_QUICK_CLAIM, IS_CHECK_FIRST_TIME_EQUIPMENT_PACKAGE,
        IS_CHECK_FIRST_TIME_PLAYER_INVENTORY, IS_CHECK_FIRST_TIME_CHAPTER_PACKAGE, IS_CHECK_FIRST_TIME_ARTIFACT, IS_FIRST_TIME_PATROL,
        IS_FIRST_PURCHASE, IS_SECOND_PURCHASE, FINISH_TUTORIAL, finishInventoryTutorial,
        DAILY_REWARD_RESET, DAILY_QUEST_RESET, DAILY_SHOP_RESET, DAILY_SHOP_TREASURE_RESET, DAILY_SHOP_ENERGY_RESET, DAILY_QUICK_CLAIM_RESET,
        DAILY_EQUIPMENT_PACKAGE_RESET, DAILY_ARTIFACT_RESET, DAILY_PACKAGE_ONE_RESET, DAILY_PACKAGE_TWO_RESET, DAILY_PACKAGE_THREE_RESET,
        DAILY_PACKAGE_FOUR_RESET, DAILY_PACKAGE_FIVE_RESET, DAILY_DUNGEON_RESET, WEEKLY_QUEST_RESET, WEEKLY_TREASURE_RESET,
        GAME_PROGRESS_SAVE, INVENTORY, ITEM_LEVEL, LAST_LOG_IN, PATROL_TIME_CLAIM, PLAYER_FRAGMENT, BATTLEPASS_SEASON_START,
        TOTAL_FREE_GOLDEN_CHEST, CURRENT_EPIC_COUNT_UNBOX_DATA, ARTIFACT_CHEST_TIME_UNLOCK, ARTIFACT_CHEST_TOTAL_UNLOCK,
    ];

    /// <summary>What menus and stages write down on this device only: gold, skills, shapes, guides that were seen. It belongs to one player's game.</summary>
    private static IEnumerable<string> DeviceRecords => Preferences.Keys.Where(key => !KeyRegistry.Types.ContainsKey(key) && !IsKept(key));

    public void ResetPlayer()
    {
        ResetQuests();
        foreach (var key in (string[])[.. KeyRegistry.Types.Keys, .. InTheCloud])
            if (!IsKept(key))
                SetString(key, null);
        foreach (var key in DeviceRecords.ToArray())
            Preferences.Delete(key);

        if (CharacterStats.Instance != null)
            CharacterStats.Instance.ResetPlayer();
        ForgetRunningGame();
        LoadGameProgress();
        InitNoAdsCount();
        SyncNow();
    }

    private static bool IsKept(string key) => PaidFor.Contains(key) || OfTheDevice.Contains(key) || key.StartsWith(MarksOfTheSave, StringComparison.Ordinal);

    /// <summary>
    /// Who comes back to the title from the end of the tale brings managers along that know the old game by heart. The next scene builds them
    /// anew, and then they read the save, or ask the store for what is the player's forever.
    /// </summary>
    private static void ForgetRunningGame()
    {
        ReadOnlySpan<Component?> managers =
            [CharacterStats.Instance, InventoryManager.Instance, ArtifactManagerStats.Instance, MissionManager.Instance, IAPController.Instance];
        foreach (var manager in managers)
            manager?.Entity.Destroy();
    }

    /// <summary>Quests and seen characters lie beside the store's entries, with a copy each in the cloud.</summary>
    private static void ResetQuests()
    {
        Preferences.Delete(QuestSaveData.SaveKey);
        ForgetSeenCharacters();
        if (!cloudReady)
            return;
        Online.Cloud.Remove(QUEST_SAVE_CLOUD);
        Online.Cloud.Remove(NPC_SEEN_CLOUD);
        schedule.cloudChanged = true;
    }

    private static void ForgetSeenCharacters()
    {
        SafeRun("ResetSeenState", NPCProfileProgress.ResetSeenState);
        SafeRun("RefreshFromQuestSave", () => NPCProfileProgress.RefreshFromQuestSave(true));
    }
}

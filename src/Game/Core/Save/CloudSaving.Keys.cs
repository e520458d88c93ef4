namespace Duskfable.Game;

/// <summary>
/// The names of the entries. They are part of the save: every space and capital counts. A new game deletes an entry whose name has no mark.
/// </summary>
public partial class CloudSaving
{
    // ---- store and synchronisation ----
    [OfTheDevice] public const string SAVE_REVISION = "saveRevision";
    /// <summary>How many new games have followed the first.</summary>
    public const string NEW_GAMES = "_cs_new_games_v1";
    public const string KEY_REGISTRY = "_cs_key_registry_v1";
    public const string SYNCED_ONCE = "_cs_synced_once_v1";
    public const string LOCAL_FRESH = "_cs_local_fresh_v1";
    public const string OWNER_KEY = "_cs_owner_v1";
    public const string SIG_PREFIX = "_cs_sig_";
    public const string SIG_READY = "_cs_sig_ready_v1";
    public const string CLOUD_SIG_MIGRATED = "sigMigratedV1";
    public const string QUEST_SAVE_CLOUD = "questSaveV2";
    public const string NPC_SEEN_CLOUD = "npcSeenV1";
    public const string PENDING_QUEST_CLOUD_DELETE = "_kx_pending_cloud_delete_v1";

    // ---- profile and records ----
    public const string PLAYER_GOLD = "player gold";
    public const string PLAYER_GEM = "player gem";
    public const string PLAYER_ENERGY = "player energy";
    public const string PLAYER_KEY = "player key";
    public const string PLAYER_KEY_RARE = "player key rare";
    public const string STAMINA_TIME = "staminaTime";
    public const string GAME_PROGRESS_SAVE = "gameProgress";
    public const string STAGE_PROGRESS = "current_stage";
    public const string CHAPTER_PROGRESS = "current_chapter";
    public const string INVENTORY = "inventory";
    public const string ITEM_LEVEL = "itemLevel";
    public const string PLAYER_FRAGMENT = "playerFragment";
    public const string LAST_LOG_IN = "login";
    public const string CURRENT_DAY_OF_WEEK_LOG_IN = "dailyReward";
    public const string PATROL_TIME_CLAIM = "patrol time claim";
    public const string TALENT_LIST_DATA = "talentData";
    [PaidFor] public const string NO_ADS_COUNT = "noAdsCount";

    // ---- first times ----
    public const string IS_FIRST_TIME_PLAY = "isFirstTimePlay";
    public const string IS_FIRST_TIME_LOGIN = "isFirstTimeLogin";
    public const string IS_FIRST_TIME_MISSION = "isFirstTimeMission";
    public const string IS_FIRST_TIME_DAILY_REWARD = "isFirstTimeDailyReward";
    public const string FIRST_TIME_CHARACTER_CHECK = "isFirstTimeCreatedCharacter";
    public const string FIRST_TIME_INVENTORY_CHECK = "isFirstTimeCreatedInventory";
    public const string FIRST_TIME_FRAGMENT_CHECK = "isFirstFragmentCheck";
    public const string FIRST_TIME_FREE_CHEST_CHECK = "isFirstTimeCreatedChest";
    public const string IS_CHECK_FIRST_TIME_BATTLEPASS = "isFirstTimeBattlePass";
    /// <summary>A pass that was paid for ends with its season, whatever game is played.</summary>
    [PaidFor] public const string BATTLEPASS_SEASON_START = "battlePassSeasonStart";
    public const string IS_CHECK_FIRST_TIME_TALENT = "isFirstTimeTalent";
    public const string IS_CHECK_FIRST_TIME_LEVEL = "isFirstTimelevelReward";
    public const string IS_CHECK_FIRST_TIME_QUICK_CLAIM = "isFirstTimeQuickClaim";
    public const string IS_CHECK_FIRST_TIME_EQUIPMENT_PACKAGE = "isFirstTimeEquipmentPackage";
    public const string IS_CHECK_FIRST_TIME_PLAYER_INVENTORY = "isFirstTimePlayerLevelInventory";
    public const string IS_CHECK_FIRST_TIME_ARTIFACT = "isFirstTimeCheckArtifact";
    public const string IS_CHECK_FIRST_TIME_CHAPTER_PACKAGE = "isFirstTimeChapterPackage";
    public const string IS_FIRST_TIME_PATROL = "first time patrol";
    [PaidFor] public const string IS_FIRST_TIME_NO_ADS = "is first time no ads";
    public const string IS_FIRST_PURCHASE = "firstPurchase";
    public const string IS_SECOND_PURCHASE = "secondPurchase";
    public const string FINISH_TUTORIAL = "firstTimeTutorial";
    public const string finishInventoryTutorial = "firstTimeInventory";
    public const string finishTalentTutorial = "firstTimeTalent";
    public const string finishEventTutorial = "firstTimeEvent";

    // ---- days and weeks: false means that a refill is due ----
    public const string DAILY_REWARD_RESET = "isDailyRewardReset";
    public const string DAILY_QUEST_RESET = "isDailyQuestReset";
    public const string DAILY_SHOP_RESET = "isDailyShopReset";
    public const string DAILY_SHOP_TREASURE_RESET = "isDailyShopTreasureReset";
    public const string DAILY_SHOP_ENERGY_RESET = "isDailyShopEnergyReset";
    public const string DAILY_QUICK_CLAIM_RESET = "isDailyQuickClaimReset";
    public const string DAILY_EQUIPMENT_PACKAGE_RESET = "isEquipmentPackageReset";
    public const string DAILY_ARTIFACT_RESET = "isArtifactReset";
    public const string DAILY_PACKAGE_ONE_RESET = "isDailyPackOneReset";
    public const string DAILY_PACKAGE_TWO_RESET = "isDailyPackTwoReset";
    public const string DAILY_PACKAGE_THREE_RESET = "isDailyPackThreeReset";
    public const string DAILY_PACKAGE_FOUR_RESET = "isDailyPackFourReset";
    public const string DAILY_PACKAGE_FIVE_RESET = "isDailyPackFiveReset";
    public const string DAILY_DUNGEON_RESET = "isDailyDungeonReset";
    public const string WEEKLY_QUEST_RESET = "isWeeklyQuestReset";
    public const string WEEKLY_TREASURE_RESET = "isWeeklyTreasureReset";

    // ---- shop and dungeon counters ----
    public const string TOTAL_FREE_SILVER_CHEST = "totalFreeSilverChest";
    public const string TOTAL_FREE_GOLDEN_CHEST = "totalFreeGoldChest";
    public const string CURRENT_EPIC_COUNT_UNBOX_DATA = "currentEpicItemCountUnbox";
    public const string TOTAL_QUICK_CLAIM_FREE = "totalQuickClaimFree";
    public const string TOTAL_QUICK_CLAIM_STAMINA = "totalQuickClaimStamina";
    public const string IS_CHECK_BUY_EQUIPMENT_PACK = "isCheckBuyEquipmentPackage";
    public const string IS_CHECK_BLUE_EQUIPMENT_PACK = "blueEquipmentPack";
    public const string IS_CHECK_EPIC_EQUIPMENT_PACK = "epicEquipmentPack";
    public const string CHAPTER_PACKAGE_BUY = "packageBuyData";
    public const string PackBuy = "equipmentPackBuy";
    public const string DAILY_RUNNER_DUNGEON_TOTAL = "dailyRunnerDungeonTotal";
    public const string DAILY_GOLD_DUNGEON_TOTAL = "dailyGoldDungeonTotal";
    public const string ARTIFACT_CHEST_TIME_UNLOCK = "artifactChestUnlockTime";
    public const string ARTIFACT_CHEST_TOTAL_UNLOCK = "artifactTotalUnlock";
}

namespace Duskfable.Game;

/// <summary>
/// Back to a new game. What is not named here stays, and its owners rebuild it from their first-time flags. Whatever was paid for stays too:
/// passes, the days without advertisements, and the list of purchases.
/// </summary>
public partial class CloudSaving
{
    private static readonly string[] ResetFirst =
    [
        IS_FIRST_TIME_PLAY, IS_FIRST_TIME_LOGIN, IS_FIRST_TIME_MISSION, IS_FIRST_TIME_DAILY_REWARD,
        FIRST_TIME_CHARACTER_CHECK, FIRST_TIME_INVENTORY_CHECK, FIRST_TIME_FREE_CHEST_CHECK, IS_CHECK_FIRST_TIME_BATTLEPASS,
        TOTAL_FREE_GOLDEN_CHEST,
    ];

    private static readonly string[] ResetNext =
    [
        IS_CHECK_FIRST_TIME_TALENT, IS_CHECK_FIRST_TIME_LEVEL, IS_CHECK_FIRST_TIME_QUICK_CLAIM, IS_CHECK_FIRST_TIME_EQUIPMENT_PACKAGE,
        DAILY_DUNGEON_RESET, IS_CHECK_FIRST_TIME_PLAYER_INVENTORY, FIRST_TIME_FRAGMENT_CHECK, IS_CHECK_FIRST_TIME_CHAPTER_PACKAGE,
        IS_CHECK_FIRST_TIME_ARTIFACT, IS_FIRST_TIME_PATROL, DAILY_REWARD_RESET, DAILY_QUEST_RESET, DAILY_SHOP_RESET,
        DAILY_SHOP_TREASURE_RESET, DAILY_SHOP_ENERGY_RESET, DAILY_EQUIPMENT_PACKAGE_RESET, DAILY_PACKAGE_ONE_RESET,
        DAILY_PACKAGE_TWO_RESET, DAILY_PACKAGE_THREE_RESET, DAILY_PACKAGE_FOUR_RESET, DAILY_PACKAGE_FIVE_RESET,
        DAILY_ARTIFACT_RESET, WEEKLY_QUEST_RESET, WEEKLY_TREASURE_RESET,
    ];

    private static readonly string[] ResetRecords = [GAME_PROGRESS_SAVE, INVENTORY, ITEM_LEVEL, LAST_LOG_IN, PATROL_TIME_CLAIM, PLAYER_FRAGMENT];

    /// <summary>What the stages' artifacts have given, an entry each.</summary>
    private static readonly string[] ArtifactRecords = [ArtifactProgress.FragmentSavePrefix, AtfSpawnProgress.LevelSavePrefix, Atf.GemSavePrefix];

    /// <summary>
    /// What menus and stages write down on this device only: gold, gems, falls, skills, the hard way, what the last boss has said, and the scrolls
    /// of each stage. It belongs to one player's game.
    /// </summary>
    private static readonly string[] DeviceRecords =
    [
        "_Gold", "_DM", "_Chet", "_SkillPoint", "_LvAtt", "_LvDash", "_LvHP", "_LvTrans", "_LvKhang", HardMode.Entry, OrochiBoss.HasSpoken,
        .. Enumerable.Range(1, Stages).Select(stage => $"{stage}"),
    ];

    public void ResetPlayer()
    {
        SetFalse(ResetFirst);
        SetString(BATTLEPASS_SEASON_START, null);
        SetFalse(ResetNext);
        foreach (var key in ResetRecords)
            SetString(key, null);
        SetFalse(IS_FIRST_PURCHASE, IS_SECOND_PURCHASE);
        PiggyBankManager.Empty();

        ResetArtifacts();
        ResetQuests();
        if (CharacterStats.Instance != null)
            CharacterStats.Instance.ResetPlayer();
        ForgetRunningGame();

        Preferences.Delete(IS_FIRST_TIME_LOGIN);
        // An entry that is only deleted here would come back from the cloud at the next look.
        SetFalse(FINISH_TUTORIAL, finishInventoryTutorial);
        Preferences.Delete(finishEventTutorial);
        Preferences.Delete(finishTalentTutorial);
        Preferences.Delete(finishInventoryTutorial);
        foreach (var key in DeviceRecords)
            Preferences.Delete(key);

        LoadGameProgress();
        InitNoAdsCount();
        SyncNow();
    }

    /// <summary>
    /// Who comes back to the title from the end of the tale brings managers along that know the old game by heart. The next scene builds them
    /// anew, and then they read the save.
    /// </summary>
    private static void ForgetRunningGame()
    {
        ReadOnlySpan<Component?> managers = [CharacterStats.Instance, InventoryManager.Instance, ArtifactManagerStats.Instance, MissionManager.Instance];
        foreach (var manager in managers)
            manager.Alive()?.Entity.Destroy();
    }

    private static void ResetArtifacts()
    {
        foreach (var key in KeyRegistry.Types.Keys.ToArray())
            if (Array.Exists(ArtifactRecords, start => key.StartsWith(start, StringComparison.Ordinal)))
                SetString(key, null);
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

    private static void SetFalse(params ReadOnlySpan<string> keys)
    {
        foreach (var key in keys)
            SetBool(key, false);
    }
}

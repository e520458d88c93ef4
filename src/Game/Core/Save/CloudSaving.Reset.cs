namespace Duskfable.Game;

/// <summary>
/// Back to a new game. Whatever was paid for with money stays: passes, the days without advertisements, the older masks, and the list of
/// purchases. So does what belongs to the device: its settings, and the marks by which the copies of the save are compared.
/// Each entry says so where its name is declared (<see cref="PaidForAttribute"/>, <see cref="OfTheDeviceAttribute"/>).
/// </summary>
public partial class CloudSaving
{
    public static bool HasPass => GetBool(BattlePass.PremiumOwned) || GetBool(BattlePass.SuperPremiumOwned)
        || GetBool(LevelRewardManager.WarriorOwned) || GetBool(LevelRewardManager.SuperPremiumOwned);

    public void ResetPlayer()
    {
        CountNewGame();
        ForgetGame();

        if (CharacterStats.Instance != null)
            CharacterStats.Instance.ResetPlayer();
        ForgetRunningGame();
        InGameMailManager.Instance?.SealAll();
        LoadGameProgress();
        InitNoAdsCount();
        SyncNow();
    }

    private static bool IsKept(string key) => KeptEntries.PaidFor.Contains(key) || KeptEntries.IsOfTheDevice(key);

    /// <summary>The cloud may not hear of it before the next start. By their numbers both copies know then whether they are of one game.</summary>
    private static void CountNewGame()
    {
        var games = Preferences.GetInt(NEW_GAMES) + 1;
        Preferences.SetInt(NEW_GAMES, games);
        if (!cloudReady)
            return;
        ForgetGameInCloud();
        Online.Cloud.SetInt(NEW_GAMES, games);
    }

    private static void ForgetGame() => ForgetAllBut(IsKept);

    private static void ForgetAllBut(Predicate<string> stays)
    {
        foreach (var key in Preferences.Keys)
            if (!stays(key))
                DeleteLocalKey(key);
        SafeRun("ResetSeenState", NPCProfileProgress.ResetSeenState);
        SafeRun("RefreshFromQuestSave", () => NPCProfileProgress.RefreshFromQuestSave(true));
    }

    private static void ForgetGameInCloud()
    {
        foreach (var key in Online.Cloud.Keys.Where(static key => !IsKept(key)))
            Online.Cloud.Remove(key);
    }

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
}

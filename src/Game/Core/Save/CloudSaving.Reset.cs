namespace Duskfable.Game;

/// <summary>
/// Back to a new game. Whatever was paid for with money stays: passes, the days without advertisements, the older masks, and the list of
/// purchases. So does what belongs to the device: its settings, and the marks by which the copies of the save are compared.
/// </summary>
public partial class CloudSaving
{
    private static readonly string[] Passes = ["isPurchasePremium", "isPurchaseSuperPremium", "isPurchaseLevelPremium", "isPurchaseLevelSuperPremium"];

    private static readonly HashSet<string> PaidFor =
    [
        .. Passes,
        IS_FIRST_TIME_NO_ADS, NO_ADS_COUNT, AdsController.QuietSince, AdsController.QuietDoubted, IAPReceiptGuard.GRANTED_TX_KEY, "equipmentPackOrdered",
        Older.IAPManager.NoAds, "RemoveAds", "Halo", "bienhinh_bingo", "bienhinh_bingo2", .. Enumerable.Range(1, Older.Stages.Artifacts).Select(n => $"A{n}C"),
    ];

    private static readonly HashSet<string> OfTheDevice =
    [
        SettingManager.MusicOnOff, SettingManager.VolumeValue, SettingManager.DMGOnOff, "Theme", "AudioValue", GDPRController.Answer,
        Older.Quit.Rated, "Rate", "Tanxuat", SAVE_REVISION,
    ];
    private const string MarksOfTheSave = "_cs_";

    public static bool HasPass => Array.Exists(Passes, GetBool);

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

    private static bool IsKept(string key) => PaidFor.Contains(key) || OfTheDevice.Contains(key) || key.StartsWith(MarksOfTheSave, StringComparison.Ordinal);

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

    private static void ForgetGame()
    {
        foreach (var key in Preferences.Keys.Where(static key => !IsKept(key)))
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

namespace Duskfable.Game;

/// <summary>
/// Tells the statistics how stages begin and end. A loss stays pending while a revive is offered: it is told later when the player closes the
/// game on the offer.
/// </summary>
internal static class MatchReport
{
    private const string PendingResult = "PendingMatchResult";
    private const string PendingLevel = "PendingMatchLevel";
    private const string Campaign = "campaign";

    public static void Begin(string mode, string level) =>
        FirebaseController.Instance?.LogStartMatch(mode, level, CharacterStats.Instance?.weaponType.ToString() ?? "");

    public static void Win(string mode, string level, int checkpoint) => End(mode, level, checkpoint, "win");
    public static void Lose(string level, int checkpoint) => End(Campaign, level, checkpoint, "lose");

    /// <summary>The run is lost unless the player is revived.</summary>
    public static void ExpectLoss(string level)
    {
        Preferences.SetString(PendingResult, "lose");
        Preferences.SetString(PendingLevel, level);
        Preferences.FlushLater();
    }

    public static void ForgetLoss()
    {
        Preferences.Delete(PendingResult);
        Preferences.FlushLater();
    }

    public static void TellPendingLoss(int checkpoint)
    {
        if (!Preferences.Has(PendingResult))
            return;
        Lose(Preferences.GetString(PendingLevel), checkpoint);
        ForgetLoss();
        Log.Info("[Firebase] Đã log bù 1 trận thua do user tắt app đột ngột trận trước!");
    }

    private static void End(string mode, string level, int checkpoint, string result) =>
        FirebaseController.Instance?.LogMatchEnd(mode, level, checkpoint.ToString(), result);
}

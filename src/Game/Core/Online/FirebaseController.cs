namespace Duskfable.Game;

/// <summary>Counts what players do: matches, abilities and spending.</summary>
public partial class FirebaseController : Component
{
    public static FirebaseController Instance { get => field.Alive()!; private set; }

    /// <summary>Set once, from a worker thread.</summary>
    public volatile bool isFirebaseReady;

    protected override void Created() => Instance = this.StaysUnless(Instance);

    protected override void Started() => Online.Analytics.Prepare(status =>
    {
        if (status != "Available")
        {
            Log.Error("Không thể thiết lập Firebase: " + status);
            return;
        }

        Online.Analytics.Enabled = true;
        isFirebaseReady = true;
        Log.Info("Firebase Analytics đã sẵn sàng!");
    });

    public void LogStartMatch(string gameMode, string levelOrType, string equippedWeapon)
    {
        Online.Analytics.Count("start_match", ("game_mode", gameMode), ("level_or_type", levelOrType), ("equipped_weapon", equippedWeapon));
        Log.Info("[Firebase] Khởi tạo trận đấu: Vũ khí mang theo là " + equippedWeapon);
    }

    public void LogMatchEnd(string gameMode, string levelOrType, string checkPoint, string result)
    {
        Online.Analytics.Count(
            "match_end", ("game_mode", gameMode), ("level_or_type", levelOrType), ("checkPoint", checkPoint), ("match_result", result));
        Log.Info($"[Firebase] Logged match_end: {gameMode} - {levelOrType} - {result}");
    }

    public void LogSelectInGameAbility(string abilityId, string source) =>
        Online.Analytics.Count("select_ingame_ability", ("ability_id", abilityId), ("abilitySource", source));

    public void LogSpendGold(string action, int amount) => LogSpending(action, amount, "Gold");
    public void LogSpendDiamond(string action, int amount) => LogSpending(action, amount, "Diamond");

    private void LogSpending(string action, int amount, string currency)
    {
        if (!isFirebaseReady)
            return;
        Online.Analytics.Count(
            "spend_virtual_currency", ("item_name", action), ("value", (long)amount), ("virtual_currency_name", currency));
    }
}

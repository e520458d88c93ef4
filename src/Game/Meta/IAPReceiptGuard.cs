using System.Security.Cryptography;
using System.Text;

namespace Duskfable.Game;

/// <summary>Remembers which purchases have been granted, so that one that the store delivers again is never granted again.</summary>
public static class IAPReceiptGuard
{
    [PaidFor] public const string GRANTED_TX_KEY = "iapGrantedTx";
    public const int MAX_GRANTED_TX = 300;

    private const int ShortBytes = 12;

    /// <summary>Short ids, the oldest first; null until it is read from the save.</summary>
    private static List<string>? granted;

    static IAPReceiptGuard() => App.OnStart(ResetStatics);

    /// <summary>A purchase without an id can't be remembered.</summary>
    public static bool IsAlreadyGranted(string? transactionId) => !string.IsNullOrEmpty(transactionId) && EnsureLoaded().Contains(ShortId(transactionId));

    public static void MarkGranted(string? transactionId)
    {
        if (string.IsNullOrEmpty(transactionId) || IsAlreadyGranted(transactionId))
            return;
        var list = EnsureLoaded();
        list.Add(ShortId(transactionId));
        list.RemoveRange(0, Math.Max(0, list.Count - MAX_GRANTED_TX));
        CloudSaving.SetString(GRANTED_TX_KEY, string.Join('\n', list));
    }

    public static string ShortId(string id) => Convert.ToBase64String(SHA256.HashData(Encoding.UTF8.GetBytes(id)), 0, ShortBytes);

    public static List<string> EnsureLoaded() =>
        granted ??= [.. (CloudSaving.GetString(GRANTED_TX_KEY) ?? "").Split('\n', StringSplitOptions.RemoveEmptyEntries)];

    /// <summary>Forgets the loaded list, so that the next use reads it from the save again.</summary>
    public static void ResetCache() => granted = null;
    /// <summary>The same for a new run of the game.</summary>
    public static void ResetStatics() => ResetCache();
}

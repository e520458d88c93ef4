using System.Security.Cryptography;
using System.Text;

namespace Duskfable.Game;

/// <summary>
/// Signatures beside the entries that hold the player's wealth, so that an edit from outside is noticed: the cloud copy wins then.
/// </summary>
public partial class CloudSaving
{
    private const int SignatureBytes = 16;
    private const int FingerprintBytes = 18;
    /// <summary>Never to be changed: stored fingerprints are compared with new ones.</summary>
    private const string OwnerPrefix = "duskfabl|";

    private static readonly string[] PROTECTED_KEYS =
    [
        PLAYER_GOLD, PLAYER_GEM, PLAYER_ENERGY, PLAYER_KEY, PLAYER_KEY_RARE, PLAYER_FRAGMENT, INVENTORY, ITEM_LEVEL,
        GAME_PROGRESS_SAVE, NO_ADS_COUNT, TALENT_LIST_DATA, ARTIFACT_CHEST_TOTAL_UNLOCK, TOTAL_FREE_SILVER_CHEST, TOTAL_FREE_GOLDEN_CHEST,
    ];
    private static readonly HashSet<string> protectedSet = [.. PROTECTED_KEYS];

    private static bool localTampered;
    private static byte[]? sigKey;

    public static bool IsProtected(string key) => protectedSet.Contains(key);

    /// <summary>The signature of an entry's present value on this device, whatever its type.</summary>
    public static string ComputeSig(string key)
    {
        var message = $"{key}\n{Preferences.GetInt(key)}\n{Preferences.GetString(key)}";
        var hash = HMACSHA256.HashData(GetSigKey(), Encoding.UTF8.GetBytes(message));
        return Convert.ToBase64String(hash, 0, SignatureBytes);
    }

    public static void SignKey(string key)
    {
        if (!IsProtected(key))
            return;

        if (Preferences.Has(key))
            Preferences.SetString(SIG_PREFIX + key, ComputeSig(key));
        else
            Preferences.Delete(SIG_PREFIX + key);
    }

    public static void SignAllProtected()
    {
        foreach (var key in PROTECTED_KEYS)
            SignKey(key);
    }

    public static void VerifyLocalSignatures()
    {
        localTampered = false;
        if (Preferences.GetInt(SIG_READY) == 0)
            return;

        foreach (var key in PROTECTED_KEYS)
            if (Preferences.Has(key) && Preferences.GetString(SIG_PREFIX + key) != ComputeSig(key))
                localTampered = true;

        if (localTampered)
            Log.Warn("[CloudSaving] Save tren may bi sua tay; se uu tien ban cloud khi doi chieu.");
    }

    public static byte[] GetSigKey() => sigKey ??= SigningKey.Read();

    /// <summary>Tells accounts apart without naming them; null while nobody is signed in.</summary>
    public static string? GetCurrentOwnerHash()
    {
        if (string.IsNullOrEmpty(Online.Cloud.UserId))
            return null;

        var hash = SHA256.HashData(Encoding.UTF8.GetBytes(OwnerPrefix + Online.Cloud.UserId));
        return "c:" + Convert.ToBase64String(hash, 0, FingerprintBytes);
    }
}

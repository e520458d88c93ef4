using System.Security.Cryptography;
using System.Text;

namespace Duskfable.Game;

/// <summary>
/// Signatures beside the entries that hold the player's wealth, so that an edit from outside is noticed: the cloud copy wins then.
/// </summary>
/// <param name="secret">Null when it cannot be read in this run. Then nothing is judged, and no signature that may be good is replaced.</param>
public sealed class Signatures(byte[]? secret)
{
    private const int Length = 16;

    private static readonly string[] Protected =
    [
        CloudSaving.PLAYER_GOLD, CloudSaving.PLAYER_GEM, CloudSaving.PLAYER_ENERGY, CloudSaving.PLAYER_KEY, CloudSaving.PLAYER_KEY_RARE,
        CloudSaving.PLAYER_FRAGMENT, CloudSaving.INVENTORY, CloudSaving.ITEM_LEVEL, CloudSaving.GAME_PROGRESS_SAVE, CloudSaving.NO_ADS_COUNT,
        CloudSaving.TALENT_LIST_DATA, CloudSaving.ARTIFACT_CHEST_TOTAL_UNLOCK, CloudSaving.TOTAL_FREE_SILVER_CHEST,
        CloudSaving.TOTAL_FREE_GOLDEN_CHEST,
    ];
    private static readonly HashSet<string> ProtectedSet = [.. Protected];

    public static IReadOnlyList<string> ProtectedKeys => Protected;
    public static bool IsProtected(string key) => ProtectedSet.Contains(key);

    public byte[]? Secret => secret;

    /// <summary>The signature of an entry's present value on this device, whatever its type.</summary>
    public string Of(string key)
    {
        if (secret == null)
            return "";

        var message = $"{key}\n{Preferences.GetInt(key)}\n{Preferences.GetString(key)}";
        var hash = HMACSHA256.HashData(secret, Encoding.UTF8.GetBytes(message));
        return Convert.ToBase64String(hash, 0, Length);
    }

    public void Sign(string key)
    {
        if (secret == null || !IsProtected(key))
            return;

        if (Preferences.Has(key))
            Preferences.SetString(CloudSaving.SIG_PREFIX + key, Of(key));
        else
            Preferences.Delete(CloudSaving.SIG_PREFIX + key);
    }

    public void SignAll()
    {
        foreach (var key in Protected)
            Sign(key);
    }

    /// <summary>Has every protected entry the signature that belongs to its value?</summary>
    public bool AllFit() => secret == null || Array.TrueForAll(
        Protected, key => !Preferences.Has(key) || Preferences.GetString(CloudSaving.SIG_PREFIX + key) == Of(key));
}

using System.Security.Cryptography;
using System.Text;

namespace Duskfable.Game;

/// <summary>The save's signature: it tells whether this device's copy is as the game left it, and whose it is.</summary>
public partial class CloudSaving
{
    private const int FingerprintBytes = 18;
    /// <summary>Never to be changed: stored fingerprints are compared with new ones.</summary>
    private const string OwnerPrefix = "duskfabl|";

    private static bool localTampered;
    private static Signatures? signatures;

    private static Signatures Signatures => signatures ??= new Signatures(SigningKey.Read());

    public static byte[]? GetSigKey() => Signatures.Secret;
    public static bool IsProtected(string key) => Signatures.IsProtected(key);
    /// <summary>The signature of an entry's present value.</summary>
    public static string ComputeSig(string key) => Signatures.Of(key);
    public static void SignKey(string key) => Signatures.Sign(key);
    public static void SignAllProtected() => Signatures.SignAll();

    public static void VerifyLocalSignatures()
    {
        localTampered = Preferences.GetInt(SIG_READY) != 0 && !Signatures.AllFit() || Preferences.Damaged;
        if (localTampered)
            Log.Warn("[CloudSaving] Save tren may bi sua tay; se uu tien ban cloud khi doi chieu.");
        if (!Preferences.Damaged)
            return;

        // What is left is saved as if it were all. When this start doesn't reach the cloud, the next one must prefer its copy, too: it does so
        // where this mark is missing.
        Preferences.Delete(SIG_READY);
        Preferences.FlushLater();
    }

    /// <summary>Tells accounts apart without naming them; null while nobody is signed in.</summary>
    public static string? GetCurrentOwnerHash()
    {
        if (string.IsNullOrEmpty(Online.Cloud.UserId))
            return null;

        var hash = SHA256.HashData(Encoding.UTF8.GetBytes(OwnerPrefix + Online.Cloud.UserId));
        return "c:" + Convert.ToBase64String(hash, 0, FingerprintBytes);
    }
}

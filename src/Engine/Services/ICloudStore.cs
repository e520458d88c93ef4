namespace Duskfable.Engine.Services;

/// <summary>
/// Small values that follow the player's account. Reads answer from this device's copy; <see cref="Synchronise"/> exchanges it.
/// </summary>
public interface ICloudStore
{
    bool Available { get; }
    /// <summary>Whose values these are; null before the sign-in.</summary>
    string? UserId { get; }

    /// <summary>Once after every sign-in, with an error when there is one.</summary>
    event Action<string?, string?> UserChanged;
    /// <summary>Values came from another device.</summary>
    event Action DataChanged;
    event Action<bool> Synchronised;

    /// <summary>Those of this moment, whatever is removed while somebody goes through them.</summary>
    IEnumerable<string> Keys { get; }
    string? GetString(string key);
    int GetInt(string key);
    bool GetBool(string key);
    void SetString(string key, string value);
    void SetInt(string key, int value);
    void SetBool(string key, bool value);
    bool Has(string key);
    void Remove(string key);
    void Synchronise();
}

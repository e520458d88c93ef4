namespace Duskfable.Engine.Storage;

/// <summary>The player's small values on this device. A set is seen at once and reaches the disk with <see cref="Flush"/> or at the end.</summary>
[Shell]
public static partial class Preferences
{
    public static int GetInt(string key, int otherwise = 0) => throw new NotImplementedException();
    public static float GetFloat(string key, float otherwise = 0) => throw new NotImplementedException();
    public static string GetString(string key, string otherwise = "") => throw new NotImplementedException();
    public static void SetInt(string key, int value) => throw new NotImplementedException();
    public static void SetFloat(string key, float value) => throw new NotImplementedException();
    public static void SetString(string key, string value) => throw new NotImplementedException();
    public static bool Has(string key) => throw new NotImplementedException();
    public static void Delete(string key) => throw new NotImplementedException();
    public static void DeleteAll() => throw new NotImplementedException();
    public static void Flush() => throw new NotImplementedException();
}

namespace Duskfable.Engine.Storage;

/// <summary>
/// The player's small values on this device. A set is seen at once and reaches the disk with <see cref="Flush"/> or at the end.
/// A value read as another type than it was set gives the caller's default.
/// </summary>
public static class Preferences
{
    private const string FileName = "preferences.json";
    private static PreferenceValues? _values;
    private static volatile bool _changed, _refused, _keepsCopy;
    private static Task _writing = Task.CompletedTask;

    private static PreferenceValues Values => _values ??= Read();
    private static string FilePath => Path.Combine(App.SaveFolder, FileName);

    /// <summary>The disk has not taken the last write, so what has happened since is only in memory. Every flush tries again.</summary>
    public static bool Refused => _refused;

    /// <summary>The file was damaged, so some values may be missing.</summary>
    public static bool Damaged { get; private set; }

    public static int GetInt(string key, int otherwise = 0) => Values.ints.GetValueOrDefault(key, otherwise);
    public static float GetFloat(string key, float otherwise = 0) => Values.floats.GetValueOrDefault(key, otherwise);
    public static string GetString(string key, string otherwise = "") => Values.strings.GetValueOrDefault(key, otherwise);

    public static void SetInt(string key, int value)
    {
        Delete(key);
        Values.ints[key] = value;
    }

    public static void SetFloat(string key, float value)
    {
        Delete(key);
        Values.floats[key] = value;
    }

    public static void SetString(string key, string value)
    {
        Delete(key);
        Values.strings[key] = value;
    }

    public static IEnumerable<string> Keys => [.. Values.ints.Keys, .. Values.floats.Keys, .. Values.strings.Keys];

    public static bool Has(string key) => Values.ints.ContainsKey(key) || Values.floats.ContainsKey(key) || Values.strings.ContainsKey(key);

    public static void Delete(string key)
    {
        _changed = true;
        if (!Values.ints.Remove(key) && !Values.floats.Remove(key))
            Values.strings.Remove(key);
    }

    /// <summary>Writes everything to the disk, whole or not at all, and waits for it.</summary>
    public static void Flush()
    {
        FlushLater();
        WaitForDisk();
    }

    /// <summary>Before the next write takes its place, the file is copied: much is about to be deleted, and somebody may want it back.</summary>
    public static void KeepCopy()
    {
        Flush();
        _keepsCopy = true;
    }

    /// <summary>Returns when all that was flushed has reached the disk.</summary>
    public static void WaitForDisk() => _writing.Wait();

    /// <summary>Writes everything without waiting: a slow disk must not stop the picture.</summary>
    public static void FlushLater()
    {
        if (!_changed)
            return;
        _changed = false;
        var (path, values) = (FilePath, Values.Copy());
        _writing = _writing.ContinueWith(_ => Write(path, values), TaskScheduler.Default);
    }

    private static void Write(string path, PreferenceValues values)
    {
        values.sum = values.Sum();
        var text = Json.Write(values, indented: true);
        try
        {
            if (_keepsCopy)
                SafeFile.Copy(path);
            _keepsCopy = false;
            SafeFile.Write(path, text);
            _refused = false;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            _changed = true;
            if (!_refused)
                Log.Error($"{path} can't be written, so what has happened since the last save is only in memory. {SafeFile.Advice(e)} {e.Message}");
            _refused = true;
        }
    }

    private static PreferenceValues Read() => SafeFile.Read(FilePath, Salvage) ?? new PreferenceValues();

    /// <summary>The broken file lies aside then, so what was saved of it must be written even if nothing changes.</summary>
    private static PreferenceValues Salvage(string text)
    {
        Damaged = _changed = true;
        return PreferenceValues.Salvage(text);
    }

    /// <summary>Forgets what was read, so that the next game reads its own folder.</summary>
    internal static void Reset()
    {
        WaitForDisk();
        _values = null;
        _changed = _refused = _keepsCopy = Damaged = false;
    }
}

namespace Duskfable.Game;

/// <summary>
/// Entries of three types: text, number and flag. A write is seen at once, reaches the disk within a second and the cloud with the next
/// synchronisation. A read takes this device's value first and else the cloud's, which then stays here.
/// </summary>
public partial class CloudSaving
{
    private const char Text = 's';
    private const char Number = 'i';
    private const char Flag = 'b';
    private const float NoFlush = -1;

    /// <summary>The cloud copy has been compared with ours: writes go there too.</summary>
    private static bool cloudReady;
    /// <summary>There were writes since the last step of the revision.</summary>
    private static bool dirty;
    private static EntryRegistry? keyRegistry;
    private static float localFlushDueTime = NoFlush;

    private static EntryRegistry KeyRegistry => keyRegistry ??= new EntryRegistry();

    public static bool IsCloudReady() => cloudReady;

    // ---- write ----

    /// <summary>Stores a text; null deletes the entry.</summary>
    public static void SetString(string key, string? value)
    {
        if (value == null)
            Preferences.Delete(key);
        else
            Preferences.SetString(key, value);
        MarkWrite(key, Text);

        if (!cloudReady)
            return;
        if (value == null)
            Online.Cloud.Remove(key);
        else
            Online.Cloud.SetString(key, value);
    }

    public static void SetInt(string key, int value)
    {
        if (NumberRanges.Bring(key, value) is var readable && readable != value)
            Log.Error($"[CloudSaving] \"{key}\" is saved as {value}, but will be read as {readable}. If it can be {value}, give it a range in NumberRanges.");
        Preferences.SetInt(key, value);
        MarkWrite(key, Number);
        if (cloudReady)
            Online.Cloud.SetInt(key, value);
    }

    public static void SetBool(string key, bool value)
    {
        Preferences.SetInt(key, value ? 1 : 0);
        MarkWrite(key, Flag);
        if (cloudReady)
            Online.Cloud.SetBool(key, value);
    }

    // ---- read ----

    /// <summary>Null when the entry is nowhere. An empty text counts as absent here.</summary>
    public static string? GetString(string key)
    {
        if (Preferences.Has(key))
        {
            Register(key, Text);
            if (Preferences.GetString(key) is { Length: > 0 } value)
                return value;
        }

        var fromCloud = Online.Cloud.GetString(key);
        if (cloudReady && fromCloud != null)
        {
            Preferences.SetString(key, fromCloud);
            Adopt(key, Text);
        }
        return fromCloud;
    }

    /// <summary>The number, or the nearest one that this entry can have.</summary>
    public static int GetInt(string key) => NumberRanges.Bring(key, ReadInt(key));

    private static int ReadInt(string key)
    {
        if (Preferences.Has(key))
        {
            Register(key, Number);
            return Preferences.GetInt(key);
        }

        var fromCloud = Online.Cloud.GetInt(key);
        if (cloudReady && Online.Cloud.Has(key))
        {
            Preferences.SetInt(key, fromCloud);
            Adopt(key, Number);
        }
        return fromCloud;
    }

    public static bool GetBool(string key)
    {
        if (Preferences.Has(key))
        {
            Register(key, Flag);
            return IsSet(key);
        }

        var fromCloud = Online.Cloud.GetBool(key);
        if (cloudReady && Online.Cloud.Has(key))
        {
            Preferences.SetInt(key, fromCloud ? 1 : 0);
            Adopt(key, Flag);
        }
        return fromCloud;
    }

    private static bool IsSet(string flag) => Preferences.GetInt(flag) == 1;

    /// <summary>Asking for a number or a flag must not turn it into a text: its next upload would be empty.</summary>
    public static bool HasKey(string key) =>
        KeyRegistry.Types.TryGetValue(key, out var type) && type != Text ? HasRecord(key) : GetString(key) != null;

    /// <summary>The entry exists, whatever its type.</summary>
    private static bool HasRecord(string key) => Preferences.Has(key) || Online.Cloud.Has(key);

    public static void DeleteLocalKey(string key)
    {
        Preferences.Delete(key);
        Preferences.Delete(SIG_PREFIX + key);
    }

    // ---- disk ----

    /// <summary>Brings everything to the disk and waits for it.</summary>
    public static void FlushLocal()
    {
        FlushLocalLater();
        Preferences.Flush();
    }

    /// <summary>
    /// The player is about to see what he has got. Within a second would be too late: who doesn't like it would end the game, and draw again.
    /// It waits for the next frame, so that the gift and the note that it was taken go together.
    /// </summary>
    public static void FlushNextFrame() => localFlushDueTime = Time.RealNow;

    private static void FlushLocalLater()
    {
        localFlushDueTime = NoFlush;
        if (dirty && reconciled)
        {
            var revision = Preferences.GetInt(SAVE_REVISION) + 1;
            Preferences.SetInt(SAVE_REVISION, revision);
            if (cloudReady)
                Online.Cloud.SetInt(SAVE_REVISION, revision);
            dirty = false;
        }

        SigningKey.Keep();
        Preferences.FlushLater();
    }

    public static void MarkWrite(string key, char type)
    {
        Register(key, type);
        SignKey(key);
        dirty = true;
        if (cloudReady)
            schedule.cloudChanged = true;
        if (localFlushDueTime < 0 && App.GameIsRunning)
            localFlushDueTime = Time.RealNow + LOCAL_FLUSH_DELAY_SECONDS;
    }

    /// <summary>A value that came from the cloud is now ours.</summary>
    private static void Adopt(string key, char type)
    {
        Register(key, type);
        SignKey(key);
    }

    // ---- what belongs to the save ----

    public static void Register(string key, char type) => KeyRegistry.Add(key, type);
    public static void EnsureRegistry() => _ = KeyRegistry;
    public static void SaveRegistry() => keyRegistry?.Save();
}

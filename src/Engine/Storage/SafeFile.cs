using System.Collections.Concurrent;
using System.Text;

namespace Duskfable.Engine.Storage;

/// <summary>Files of which there is always a whole one: the old or the new, whenever the process ends.</summary>
public static class SafeFile
{
    private static readonly UTF8Encoding Utf8 = new(encoderShouldEmitUTF8Identifier: false);

    /// <summary>How Windows (twice) and all other systems number the failure.</summary>
    private static readonly int[] DiskFull = [39, 112, 28];

    /// <summary>
    /// Files that could neither be read nor put aside. What they hold may be all the player has, so nothing writes over them.
    /// </summary>
    private static readonly ConcurrentDictionary<string, bool> Locked = [];

    /// <summary>Writes beside the file, waits for the disk, then takes the file's place.</summary>
    public static void Write(string path, string text) => Write(path, Utf8.GetBytes(text));

    private static void Write(string path, byte[] content)
    {
        if (Locked.ContainsKey(path))
            throw new IOException("It could not be read, so it is left as it is.");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var fresh = path + ".new";
        using (var stream = new FileStream(fresh, FileMode.Create, FileAccess.Write))
        {
            stream.Write(content);
            stream.Flush(flushToDisk: true);
        }
        File.Move(fresh, path, overwrite: true);
    }

    /// <summary>What the player can do about a file that the disk doesn't take.</summary>
    public static string Advice(Exception refusal) =>
        Array.IndexOf(DiskFull, refusal.HResult & 0xFFFF) >= 0 ? "Free some space on the disk." : "Allow the game to write there.";

    /// <summary>
    /// The record in a file; null when there is none. A broken file is put aside, with an error line that names it, and
    /// <paramref name="salvage"/> may make a record of what can still be read.
    /// </summary>
    public static T? Read<T>(string path, Func<string, T>? salvage = null) where T : class
    {
        Locked.TryRemove(path, out _);
        if (!File.Exists(path))
            return null;
        var text = "";
        try
        {
            text = File.ReadAllText(path, Utf8);
            return Json.Read<T>(text);
        }
        catch (UnauthorizedAccessException e)
        {
            // Nothing says that it is broken.
            Lock(path, e.Message);
            return salvage?.Invoke(text);
        }
        catch (Exception e) when (e is FormatException or IOException)
        {
            PutAside(path, e.Message);
            return salvage?.Invoke(text);
        }
    }

    /// <summary>Copies a file, if there is one, under a name of its own beside it. It is there only when it can be read back.</summary>
    public static void Copy(string path)
    {
        if (!File.Exists(path))
            return;
        var copy = FreeName(path, "old");
        var content = File.ReadAllBytes(path);
        Write(copy, content);
        if (!File.ReadAllBytes(copy).AsSpan().SequenceEqual(content))
            throw new IOException($"{copy} is not what was written.");
        Log.Warn($"{path} begins anew. What it held was kept as {copy}; to use it again, give it its old name.");
    }

    private static string FreeName(string path, string kind)
    {
        var number = 1;
        while (File.Exists($"{path}.{kind}{number}"))
            number++;
        return $"{path}.{kind}{number}";
    }

    private static void PutAside(string path, string reason)
    {
        var aside = FreeName(path, "broken");
        try
        {
            File.Move(path, aside);
            Log.Error($"{path} can't be read and was kept as {aside}. To use it again, mend it and give it its old name. {reason}");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Lock(path, reason);
        }
    }

    private static void Lock(string path, string reason)
    {
        Locked[path] = true;
        Log.Error($"{path} can't be read, and nothing is saved to it. Allow the game to use it and start again. {reason}");
    }
}

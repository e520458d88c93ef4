using System.Text;

namespace Duskfable.Engine.Storage;

/// <summary>Files of which there is always a whole one: the old or the new, whenever the process ends.</summary>
public static class SafeFile
{
    private static readonly UTF8Encoding Utf8 = new(encoderShouldEmitUTF8Identifier: false);

    /// <summary>Writes beside the file, waits for the disk, then takes the file's place.</summary>
    public static void Write(string path, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        string fresh = path + ".new";
        using (var stream = new FileStream(fresh, FileMode.Create, FileAccess.Write))
        {
            stream.Write(Utf8.GetBytes(text));
            stream.Flush(flushToDisk: true);
        }
        File.Move(fresh, path, overwrite: true);
    }

    /// <summary>The record in a file; null when there is none. A broken file is put aside, with an error line that names it.</summary>
    public static T? Read<T>(string path) where T : class
    {
        if (!File.Exists(path)) return null;
        try
        {
            return Json.Read<T>(File.ReadAllText(path, Utf8));
        }
        catch (FormatException e)
        {
            string aside = PutAside(path);
            Log.Error($"{path} can't be read and was kept as {aside}. To use it again, mend it and give it its old name. {e.Message}");
            return null;
        }
    }

    private static string PutAside(string path)
    {
        int number = 1;
        while (File.Exists($"{path}.broken{number}")) number++;
        string aside = $"{path}.broken{number}";
        File.Move(path, aside);
        return aside;
    }
}

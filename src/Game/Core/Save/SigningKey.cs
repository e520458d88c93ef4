using System.Security.Cryptography;

namespace Duskfable.Game;

/// <summary>
/// The secret of this install by which it knows its own save: random, made at the first start, in a file that only the player may read.
/// </summary>
public static class SigningKey
{
    private const int Length = 32;
    private const string FileName = "signing.key";

    /// <summary>
    /// The key; a new one when there is none. Then no signature fits any more, and the cloud copy of the save wins. Null when there is one that
    /// cannot be read just now: it stays, because the next start may read it.
    /// </summary>
    public static byte[]? Read()
    {
        var path = Path.Combine(App.SaveFolder, FileName);
        try
        {
            if (File.Exists(path) && File.ReadAllBytes(path) is { Length: Length } key)
                return key;
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"{path} cannot be read, so edits of the save are not noticed in this run. {problem.Message}");
            return null;
        }
        return Make(path);
    }

    private static byte[] Make(string path)
    {
        var key = RandomNumberGenerator.GetBytes(Length);
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;

        try
        {
            File.Delete(path);
            using var file = new FileStream(path, options);
            file.Write(key);
            file.Flush(flushToDisk: true);
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"{path} cannot be written; the next start will not know this save's signatures. {problem.Message}");
        }
        return key;
    }
}

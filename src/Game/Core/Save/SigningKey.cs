using System.Security.Cryptography;

namespace Duskfable.Game;

/// <summary>
/// The secret of this install by which it knows its own save: random, made at the first start, in a file that only the player may read.
/// </summary>
public static class SigningKey
{
    private const int Length = 32;
    private const string FileName = "signing.key";

    /// <summary>A new key that the disk has not taken yet. Without it the next start would take the save for edited.</summary>
    private static byte[]? _unwritten;

    private static string FilePath => Path.Combine(App.SaveFolder, FileName);

    /// <summary>
    /// The key; a new one when there is none. Then no signature fits any more, and the cloud copy of the save wins. Null when there is one that
    /// cannot be read just now: it stays, because the next start may read it.
    /// </summary>
    public static byte[]? Read()
    {
        _unwritten = null;
        try
        {
            if (File.Exists(FilePath) && File.ReadAllBytes(FilePath) is { Length: Length } key)
                return key;
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"{FilePath} cannot be read, so edits of the save are not noticed in this run. {problem.Message}");
            return null;
        }

        var made = _unwritten = RandomNumberGenerator.GetBytes(Length);
        if (!Keep(out var refusal))
            Log.Warn($"{FilePath} cannot be written now; every save tries again. {refusal}");
        return made;
    }

    /// <summary>Goes before each save: a disk that was full may have room again.</summary>
    public static void Keep()
    {
        if (_unwritten != null)
            Keep(out _);
    }

    private static bool Keep(out string refusal)
    {
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;

        refusal = "";
        try
        {
            File.Delete(FilePath);
            using var file = new FileStream(FilePath, options);
            file.Write(_unwritten!);
            file.Flush(flushToDisk: true);
            _unwritten = null;
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            refusal = problem.Message;
        }
        return _unwritten == null;
    }
}

namespace Duskfable.Desktop;

/// <summary>Holds a save folder while a game runs in it. The system lets go of it when the process ends, in whatever way.</summary>
internal sealed class SaveLock : IDisposable
{
    private readonly FileStream? _file;

    public SaveLock(string folder)
    {
        var path = Path.Combine(folder, "open.lock");
        try
        {
            Directory.CreateDirectory(folder);
            _file = new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException)
        {
            // On a full disk the file isn't even there.
            IsTaken = File.Exists(path);
        }
        catch (UnauthorizedAccessException)
        {
            // Where nothing can be written, nothing can be overwritten.
        }
    }

    /// <summary>Another game runs in this folder.</summary>
    public bool IsTaken { get; }

    public void Dispose() => _file?.Dispose();
}

using System.Text;

namespace Duskfable.Desktop;

/// <summary>Everything that is logged, in a file beside the save. The run before keeps its own, for whoever starts again after a fault.</summary>
internal sealed class LogFile : IDisposable
{
    /// <summary>A fault that comes again in each frame must not fill the disk on which the save lies.</summary>
    private const long MostBytes = 20_000_000;

    private readonly Lock _gate = new();
    private StreamWriter? _file;

    public LogFile(string folder)
    {
        var path = Path.Combine(folder, "log.txt");
        try
        {
            if (File.Exists(path))
                File.Move(path, Path.Combine(folder, "log-before.txt"), overwrite: true);
            _file = new StreamWriter(path, append: false, new UTF8Encoding(false)) { AutoFlush = true };
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // A folder that takes no log takes no save either, and of that the game itself tells.
        }
    }

    /// <summary>Adds a line, from any thread. A disk that has become full ends the log, not the game.</summary>
    public void Write(LogLine line)
    {
        lock (_gate)
        {
            try
            {
                if (_file?.BaseStream.Length < MostBytes)
                    _file.WriteLine(line);
            }
            catch (IOException)
            {
                _file = null;
            }
        }
    }

    public void Dispose()
    {
        lock (_gate)
        {
            try
            {
                _file?.Dispose();
            }
            catch (IOException)
            {
                // What is missing at its end could not be written before either.
            }
            _file = null;
        }
    }
}

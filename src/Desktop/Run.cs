namespace Duskfable.Desktop;

/// <summary>One game from its start to its exit code: by the clock, or by count of frames with the input of a file.</summary>
internal sealed class Run(Options options) : IDisposable
{
    private readonly InputScript? _input = options.Input is { } file ? InputScript.Read(file) : null;
    private readonly List<LogLine> _errors = [];
    private Host? _host;
    private int _frame;

    public Options Options => options;
    public Host Host => _host ?? throw new InvalidOperationException("The game has not started yet.");
    public bool Over => Host.Ended || options.Frames > 0 && _frame >= options.Frames;

    /// <summary>The pictures to save of the frame that has just been.</summary>
    public IEnumerable<Shot> Shots => options.Shots.Where(shot => shot.Frame == _frame || shot.Frame == 0 && Over);

    /// <summary>Builds the first scene. With a window, its graphics are there by now.</summary>
    public void Start()
    {
        Log.Listener = Tell;
        _host = new Host(new HostOptions
        {
            Scene = options.Scene,
            // A scripted run starts from nothing, so that it can be repeated; the player's own files stay as they are.
            SaveFolder = options.Save ?? (options.Scripted ? null : PlayersFolder()),
            Seed = options.Seed ?? (options.Scripted ? 1 : Environment.TickCount),
            WindowSize = new(options.Width, options.Height),
        });
    }

    /// <summary>The next frame of a scripted run.</summary>
    public void Step()
    {
        _frame++;
        Display.Draws = _frame % options.DrawEvery == 0 || _frame == options.Frames || options.Shots.Exists(shot => shot.Frame == _frame);
        _input?.Play(Host, _frame);
        Host.Step();
    }

    /// <summary>Ends the game, lists what went wrong and gives the program's exit code.</summary>
    public int End()
    {
        Host.Dispose();
        if (!options.Strict || _errors.Count == 0) return 0;
        Console.Error.WriteLine($"{_errors.Count} logged as errors:");
        foreach (var error in _errors) Console.Error.WriteLine($"  {error}");
        return 1;
    }

    public void Dispose() => _host?.Dispose();

    private void Tell(LogLine line)
    {
        (line.Level == LogLevel.Info ? Console.Out : Console.Error).WriteLine(line);
        if (line.Level != LogLevel.Error) return;
        lock (_errors) _errors.Add(line);
    }

    private static string PlayersFolder() =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Duskfable");
}

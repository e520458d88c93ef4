using System.ComponentModel;
using System.Diagnostics;
using System.Text;
using Duskfable.Game;

namespace Duskfable.Desktop;

/// <summary>One game from its start to its exit code: by the clock, or by count of frames with the input of a file.</summary>
internal sealed class Run(Options options) : IDisposable
{
    /// <summary>What the device's clock says at the start of every scripted run.</summary>
    private static readonly DateTimeOffset ScriptedStart = new(2026, 1, 5, 12, 0, 0, TimeSpan.Zero);

    private readonly InputScript? _input = options.Input is { } file ? InputScript.Read(file) : null;
    private readonly Stats? _stats = options.Stats ? new Stats() : null;
    private string? _saveFolder;
    private SaveLock? _lock;
    private LogFile? _log;
    private Host? _host;
    private int _frame, _errors;

    public Options Options => options;
    public Pilot? Pilot { get; private set; }
    public Host Host => _host ?? throw new InvalidOperationException("The game has not started yet.");
    public bool Over => Host.Ended || options.Frames > 0 && _frame >= options.Frames || Pilot is { HasSeenTheBoard: true };

    /// <summary>The pictures to save of the frame that has just been.</summary>
    public IEnumerable<Shot> Shots => options.Shots.Where(shot => shot.Frame == _frame || shot.Frame == 0 && Over);

    /// <summary>Makes the folders that the run writes to, before it begins, and takes the one of the save for itself.</summary>
    public void MakeFolders()
    {
        if (options.Save is { } save)
            Write("--save", save, static folder => Directory.CreateDirectory(folder));
        // A scripted run starts from nothing, so that it can be repeated; the player's own files stay as they are.
        _saveFolder = options.Save ?? (options.Scripted ? null : PlayersFolder(options.Scene));
        if (_saveFolder != null)
            TakeSaveFolder(_saveFolder);
        foreach (var shot in options.Shots)
            Write("--shot", shot.File, TryFile);
    }

    /// <summary>Does something with a file or folder that the command line names, or says why it can't be done.</summary>
    internal static void Write(string word, string path, Action<string> write)
    {
        try
        {
            write(path);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            throw new WrongUse($"{word}: cannot write to \"{path}\": {e.Message}");
        }
    }

    /// <summary>Nobody should wait for a picture that can't be saved. What is there stays as it is.</summary>
    private static void TryFile(string file)
    {
        if (Directory.Exists(file) || Path.EndsInDirectorySeparator(file))
            throw new IOException("It is a folder: add the name of the picture.");
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        var isNew = !File.Exists(file);
        File.OpenWrite(file).Dispose();
        if (isNew)
            File.Delete(file);
    }

    private void TakeSaveFolder(string folder)
    {
        _lock = new SaveLock(folder);
        if (!_lock.IsTaken)
        {
            if (options.Save is null && options.Scene == SceneLoader.Names[0])
                _saveFolder = folder = FormerSave.BringBack(folder, Directory.Move);
            _log = new LogFile(folder);
            return;
        }
        if (options.Scripted)
            throw new WrongUse($"--save: another game runs in \"{folder}\"");
        Console.Error.WriteLine($"The game is open already: another one runs in \"{folder}\".");
        _saveFolder = null;
        options.Scene = AlreadyOpenScene.Name;
    }

    /// <summary>Builds the first scene. With a window, its graphics are there by now.</summary>
    public void Start()
    {
        Console.OutputEncoding = Encoding.UTF8;
        Log.Listener = Tell;
        if (!options.Scripted)
            App.PageOpener = ShowInBrowser;
        if (options.Scripted)
            Clock.Source = () => ScriptedStart.AddHours(options.Hours).AddSeconds(Time.RealNowExact);
        Display.Smooths = !options.Scripted;
        try
        {
            _host = Begin(options.Scene);
        }
        catch (Exception damage)
        {
            _host = Begin(DamagedScene.Because(damage));
            Log.Error($"The scene {options.Scene} could not be built: {damage}");
            return;
        }
        if (options.Strength is var (attack, health))
        {
            CharacterStats.Instance.playerDMG = attack;
            CharacterStats.Instance.playerHP = health;
        }
        if (options.Pilot)
            Pilot = new Pilot(_host, options.PlayStyle);
    }

    private Host Begin(string scene) => new(new HostOptions
    {
        Scene = scene,
        SaveFolder = _saveFolder,
        Seed = options.Seed ?? (options.Scripted ? 1 : Environment.TickCount),
        WindowSize = new(options.Width, options.Height),
    });

    /// <summary>The next frame of a scripted run: always 0.02 s of game time.</summary>
    public void Step()
    {
        _frame++;
        Display.Draws = _frame % options.DrawEvery == 0 || _frame == options.Frames || Pilot is not null && Pilot.Done
            || options.Shots.Exists(shot => shot.Frame == _frame);
        _input?.Play(Host, _frame);
        Pilot?.Steer();
        _stats?.BeginFrame();
        Host.Step();
        _stats?.EndFrame(Host.Times);
    }

    /// <summary>The next frame of free play: as much game time as has passed for the player.</summary>
    public void Frame(double seconds)
    {
        _frame++;
        _stats?.BeginFrame();
        Host.Frame(seconds);
        _stats?.EndFrame(Host.Times);
    }

    /// <summary>The picture of the last frame took so long to reach the screen.</summary>
    public void Shown(TimeSpan time) => _stats?.EndShowing(time);

    /// <summary>Ends the game, tells what was asked for and gives the program's exit code.</summary>
    public int End()
    {
        if (Pilot is not null && !Pilot.Done)
            Log.Error($"The pilot has not reached the gate in {_frame} frames. {Pilot.Whereabouts}");
        if (_input?.WaitsInVain(_frame) is { } line)
            Log.Warn($"{options.Input} still waits at \"{line}\": the hero is at {InputMoment.Place:0.#}, and lines for a place wait until he passes it.");
        if (_stats is not null)
            Console.WriteLine(_stats.ToJson(Host.EntityCount, Host.BodyCount));
        if (_stats is not null && Pilot is not null)
            Console.WriteLine(Pilot.Tally);
        Host.Dispose();
        if (!options.Strict || _errors == 0)
            return 0;
        Console.Error.WriteLine($"Logged as errors: {_errors}");
        return 1;
    }

    public void Dispose()
    {
        _host?.Dispose();
        _log?.Dispose();
        _lock?.Dispose();
    }

    /// <summary>Shows a line of the log, if it matters to a player; it may come from any thread.</summary>
    private void Tell(LogLine line)
    {
        _log?.Write(line);
        try
        {
            if (options.Log || line.Level != LogLevel.Info)
                (line.Level == LogLevel.Info ? Console.Out : Console.Error).WriteLine(line);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // The terminal is gone, or what it writes to is full. The game goes on.
        }
        if (line.Level == LogLevel.Error)
            Interlocked.Increment(ref _errors);
    }

    private static void ShowInBrowser(Uri page)
    {
        try
        {
            Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true })?.Dispose();
        }
        catch (Win32Exception e)
        {
            Log.Warn($"{page} can't be shown: {e.Message}");
        }
    }

    /// <summary>Whoever tries a scene spends and earns in a save of its own, and not in the player's.</summary>
    internal static string PlayersFolder(string scene) => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        "Duskfable", scene == SceneLoader.Names[0] ? "" : "tried");
}

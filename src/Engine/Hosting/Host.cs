using System.Collections.Concurrent;

namespace Duskfable.Engine.Hosting;

/// <summary>
/// Runs one game, with a window or without. Time, chance and input come from outside, so the same start and input give the same run.
/// </summary>
public sealed partial class Host : IDisposable
{
    private readonly ConcurrentQueue<Action> _posted = new();
    private readonly bool _ownsSaveFolder;
    private bool _paused, _quitting;

    /// <summary>
    /// Starts the game with its first scene; a game that still runs in this process ends before. Content that the scene can't be built of
    /// is an exception.
    /// </summary>
    public Host(HostOptions options)
    {
        Current?.Dispose();
        Current = this;
        Options = options;
        _ownsSaveFolder = options.SaveFolder is null;
        SaveFolder = options.SaveFolder ?? Directory.CreateTempSubdirectory("duskfable-").FullName;
        Log.Reset();
        MakeSaveFolder();
        ResetEngine();
        if (Display.Device is null)
            Display.Fit((int)options.WindowSize.X, (int)options.WindowSize.Y);
        Online.Start(SaveFolder);
        App.Reset();
        if (options.Scene.Length == 0)
            return;
        try
        {
            SceneWorld.Start(options.Scene);
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    public static Host? Current { get; private set; }

    public HostOptions Options { get; }

    /// <summary>The folder of all saved state.</summary>
    public string SaveFolder { get; }

    /// <summary>True once the game has asked to end: no more frames come, and the window may close.</summary>
    public bool Ended { get; private set; }

    /// <summary>How many things there are in the scene, switched off ones included.</summary>
    public int EntityCount
    {
        get
        {
            var count = 0;
            foreach (var root in SceneWorld.Roots)
                Count(root);
            return count;

            void Count(Entity entity)
            {
                count++;
                foreach (var child in entity.Children)
                    Count(child);
            }
        }
    }

    /// <summary>How many bodies take part in physics.</summary>
    public int BodyCount => BodyWorld.Moving.Count;

    /// <summary>So many frames of 0.02 s, each with one physics step.</summary>
    public void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
            RunFrame(Time.TicksPerStep);
    }

    /// <summary>As many frames of 0.02 s as it takes for this time to pass.</summary>
    public void Advance(float seconds) => Step((int)((Time.Ticks(seconds) + Time.TicksPerStep - 1) / Time.TicksPerStep));

    /// <summary>
    /// One frame of real time, as the window's clock tells it. A long one runs in parts no longer than a physics step and is drawn once: what a
    /// frame ends, as a dash, would otherwise be carried on by too many steps.
    /// </summary>
    public void Frame(double realSeconds)
    {
        var ticks = (long)Math.Round(realSeconds * Time.TicksPerSecond);
        var parts = Time.PartsOf(ticks);
        var part = Math.Min(ticks / parts, Time.TicksPerStep);
        for (var i = 1; i < parts; i++)
            RunFrame(part, begins: i == 1, ends: false);
        RunFrame(ticks - part * (parts - 1), begins: parts == 1);
    }

    /// <summary>Runs an action on the game's thread at the head of the next frame. Safe from any thread.</summary>
    public void Post(Action action) => _posted.Enqueue(action);

    /// <summary>Suspends the game: only real time goes on until it is taken back.</summary>
    public void Pause(bool paused)
    {
        if (_paused == paused || Ended)
            return;
        _paused = paused;
        SceneWorld.Pause(paused);
        if (paused)
            Audio.Hush();
    }

    /// <summary>Ends the game in order: it hears of it, saves, and its scene is taken down.</summary>
    public void Dispose()
    {
        if (Current != this)
            return;
        Quit();
        SceneWorld.End();
        Preferences.Flush();
        Online.Finish();
        ResetEngine();
        Current = null;
        if (_ownsSaveFolder)
            Directory.Delete(SaveFolder, recursive: true);
    }

    internal void QuitAfterFrame() => _quitting = true;

    private void Quit()
    {
        if (Ended)
            return;
        Ended = true;
        SceneWorld.TellQuitting();
        Preferences.Flush();
    }

    /// <summary>Without one the game goes on, and says that nothing can be saved.</summary>
    private void MakeSaveFolder()
    {
        try
        {
            Directory.CreateDirectory(SaveFolder);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"{SaveFolder} can't be made. {e.Message}");
        }
    }

    /// <summary>A new game finds the engine as a new process would.</summary>
    private void ResetEngine()
    {
        Time.Reset();
        Rng.Seed(Options.Seed);
        Input.Reset();
        Touches.Reset();
        Routines.Reset();
        DelayedCalls.Reset();
        Preferences.Reset();
        Assets.Reset();
        Audio.Reset();
        BodyWorld.Reset();
    }
}

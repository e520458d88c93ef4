using System.Diagnostics;
using Duskfable.Game;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using GameTime = Microsoft.Xna.Framework.GameTime;

namespace Duskfable.Desktop;

/// <summary>The native window: hands the game the time that passes and what the player does, and shows the picture.</summary>
internal sealed partial class Window : Microsoft.Xna.Framework.Game
{
    /// <summary>So many frames in a row that come faster than this, in seconds, mean that the driver doesn't wait for the screen.</summary>
    private const double HastyFrame = 1 / 250.0;
    private const int ManyFrames = 30;
    /// <summary>After a frame longer than this, in seconds, the device has slept, and whoever wakes it isn't ready to fight.</summary>
    private const double Sleep = 30;
    /// <summary>So high is the title above a window, in pixels, where the system doesn't say it.</summary>
    private const int UsualTitle = 32;

    private readonly Run _run;
    private readonly GraphicsDeviceManager _graphics;
    private RenderTarget2D? _sheet;
    private SpriteBatch? _print;
    private double _lastFrame;
    /// <summary>When the picture of a scripted run was done and only had to be shown.</summary>
    private long _finished;
    private int _hastyFrames;
    private bool _keepsPace;

    private Window(Run run, bool smoothEdges)
    {
        _run = run;
        _graphics = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = run.Options.Width,
            PreferredBackBufferHeight = run.Options.Height,
            GraphicsProfile = GraphicsProfile.HiDef,
            PreferMultiSampling = smoothEdges,
            SynchronizeWithVerticalRetrace = !run.Options.Scripted,
        };
        IsFixedTimeStep = false;
        IsMouseVisible = true;
        InactiveSleepTime = TimeSpan.Zero;
        Window.Title = "Duskfable";
        Window.AllowUserResizing = true;
        if (run.Options.Scripted)
            return;
        if (!HasScreen)
            throw new NoSuitableGraphicsDeviceException("There is no screen.");
        Window.KeyDown += KeyDown;
        Window.KeyUp += KeyUp;
        Window.TextInput += (_, e) => _run.Host.Type(e.Character);
        AddEventWatch(Watch, 0);
        KeepTouchesApart();
    }

    /// <summary>Shows the game until it ends. A driver without multisampling gets a plain window.</summary>
    public static void Show(Run run)
    {
        try
        {
            using var window = new Window(run, smoothEdges: true);
            window.Run();
        }
        catch (NoSuitableGraphicsDeviceException)
        {
            using var window = new Window(run, smoothEdges: false);
            window.Run();
        }
    }

    protected override void Initialize()
    {
        base.Initialize();
        if (_run.Options.IsPlayersOwn)
            FitToScreen();
        if (_run.Options.Shots.Count > 0)
            MakeSheet();
        Display.Open(GraphicsDevice, _sheet);
        if (!_run.Options.Mute && !_run.Options.Scripted)
            Audio.Open();
        _run.Start();
        if (_run.Options.IsPlayersOwn && Preferences.GetInt(SettingManager.FullScreen) == 1)
            SwitchFullScreen();
        _lastFrame = SteadyClock.Now;
    }

    /// <summary>Only now is it known on which screen the window opens, and what its title and the bars of the desktop leave of that.</summary>
    private void FitToScreen()
    {
        if (GetUsableBounds(GetDisplayIndex(Window.Handle), out var free) != 0)
            return;
        // Where it isn't known yet, the window will be put there together with its title.
        _ = GetBorders(Window.Handle, out var title, out _, out _, out _);
        (free.Y, free.Height) = (free.Y + title, free.Height - Math.Max(title, UsualTitle));
        var options = _run.Options;
        options.FitToScreen(free.Width, free.Height);
        (_graphics.PreferredBackBufferWidth, _graphics.PreferredBackBufferHeight) = (options.Width, options.Height);
        _graphics.ApplyChanges();
        Window.Position = new Point(free.X + (free.Width - options.Width) / 2, free.Y + (free.Height - options.Height) / 2);
    }

    /// <summary>
    /// A run that takes pictures draws on a sheet of its own, of the size that was asked for: what a window holds depends on its first frames
    /// and on what lies over it.
    /// </summary>
    private void MakeSheet()
    {
        var smoothness = GraphicsDevice.PresentationParameters.MultiSampleCount;
        _sheet = new RenderTarget2D(GraphicsDevice, _run.Options.Width, _run.Options.Height, false, SurfaceFormat.Color, DepthFormat.None, smoothness, RenderTargetUsage.DiscardContents);
        _print = new SpriteBatch(GraphicsDevice);
    }

    /// <summary>One frame of the game. It draws itself on the way.</summary>
    protected override void Draw(GameTime gameTime)
    {
        if (_run.Options.Scripted)
        {
            do
                _run.Step();
            while (!Display.Draws && !_run.Over);
            foreach (var shot in _run.Shots)
                Save(_sheet!, shot);
            _finished = Stopwatch.GetTimestamp();
            if (_sheet is not null)
                ShowSheet(_sheet, _print!);
        }
        else
        {
            var minimised = Minimised;
            FillWindow();
            PassInput();
            var seconds = TakeTime();
            if (!IsActive || seconds > Sleep)
                _run.Host.LookAway();
            _run.Host.Pause(minimised);
            _run.Frame(seconds);
            MakeWords(_run.Host.ReadsText);
            KeepPace(minimised);
        }
        if (_run.Over)
            Exit();
    }

    protected override void EndDraw()
    {
        base.EndDraw();
        // In free play this is mostly the wait for the screen.
        if (_run.Options.Scripted)
            _run.Shown(Stopwatch.GetElapsedTime(_finished));
    }

    private double TakeTime()
    {
        var now = SteadyClock.Now;
        var seconds = now - _lastFrame;
        _lastFrame = now;
        _hastyFrames = seconds < HastyFrame ? _hastyFrames + 1 : 0;
        return seconds;
    }

    /// <summary>The screen sets the pace. Where the driver doesn't wait for it, and while nothing is seen, the game keeps its own.</summary>
    private void KeepPace(bool minimised)
    {
        _keepsPace |= !minimised && _hastyFrames > ManyFrames;
        IsFixedTimeStep = minimised || _keepsPace;
        var pace = TimeSpan.FromSeconds(1.0 / App.TargetFrameRate);
        if (TargetElapsedTime != pace)
            TargetElapsedTime = pace;
    }

    private void ShowSheet(RenderTarget2D sheet, SpriteBatch print)
    {
        print.Begin(blendState: BlendState.Opaque, samplerState: SamplerState.PointClamp);
        print.Draw(sheet, GraphicsDevice.Viewport.Bounds, Color.White);
        print.End();
    }

    private static void Save(RenderTarget2D sheet, Shot shot)
    {
        var pixels = new Color[sheet.Width * sheet.Height];
        sheet.GetData(pixels);
        if (IsEmpty(pixels))
            Log.Error($"{shot.File} shows nothing: nearly all of it has one colour.");
        Desktop.Run.Write("--shot", shot.File, path =>
        {
            using var file = File.Create(path);
            sheet.SaveAsPng(file, sheet.Width, sheet.Height);
        });
    }

    private static bool IsEmpty(Color[] pixels)
    {
        const float least = 0.01f;
        var others = 0;
        foreach (var pixel in pixels)
        {
            if (pixel != pixels[0])
                others++;
        }
        return others < pixels.Length * least;
    }
}

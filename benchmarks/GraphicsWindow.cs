using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Duskfable.Benchmarks;

/// <summary>A window for benchmarks that draw: it measures once with its graphics and closes.</summary>
internal sealed class GraphicsWindow : Microsoft.Xna.Framework.Game
{
    private readonly Func<GraphicsDevice, double> _measure;
    private double _result;

    private GraphicsWindow(Func<GraphicsDevice, double> measure)
    {
        _measure = measure;
        _ = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = 1280,
            PreferredBackBufferHeight = 720,
            GraphicsProfile = GraphicsProfile.HiDef,
            SynchronizeWithVerticalRetrace = false,
        };
    }

    public static double Measure(Func<GraphicsDevice, double> measure)
    {
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DISPLAY") is null && Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is null)
        {
            // The window would open all the same and draw nothing.
            Console.Error.WriteLine("This measures pictures, and there is no display here: put \"xvfb-run -a\" before the command.");
            Environment.Exit(2);
        }
        using var window = new GraphicsWindow(measure);
        window.RunOneFrame();
        return window._result;
    }

    protected override void Draw(GameTime gameTime) => _result = _measure(GraphicsDevice);
}

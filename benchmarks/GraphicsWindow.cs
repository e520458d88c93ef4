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
        using var window = new GraphicsWindow(measure);
        window.RunOneFrame();
        return window._result;
    }

    protected override void Draw(GameTime gameTime) => _result = _measure(GraphicsDevice);
}

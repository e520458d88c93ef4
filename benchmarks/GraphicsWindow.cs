using Microsoft.Xna.Framework;

namespace Duskfable.Benchmarks;

/// <summary>A window for benchmarks that draw: it runs one piece of work with its graphics and closes.</summary>
internal sealed class GraphicsWindow : Game
{
    private readonly Action<GraphicsWindow> _work;

    private GraphicsWindow(Action<GraphicsWindow> work)
    {
        _work = work;
        _ = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = 1280,
            PreferredBackBufferHeight = 720,
            GraphicsProfile = Microsoft.Xna.Framework.Graphics.GraphicsProfile.HiDef,
            SynchronizeWithVerticalRetrace = false,
        };
    }

    public static void Run(Action<GraphicsWindow> work)
    {
        using var window = new GraphicsWindow(work);
        window.RunOneFrame();
    }

    protected override void Draw(GameTime gameTime) => _work(this);
}

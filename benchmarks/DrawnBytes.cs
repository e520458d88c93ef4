using Microsoft.Xna.Framework.Graphics;

namespace Duskfable.Benchmarks;

internal sealed class DrawnBytes : Benchmark
{
    private const int Frames = 300;

    public override string What => "bytes allocated in a steady frame with moving sprites, lines and a mesh";
    public override double Limit => 0;

    public override double Measure() => GraphicsWindow.Measure(Measure);

    private static double Measure(GraphicsDevice device)
    {
        using var page = new Texture2D(device, 64, 64);
        Display.Open(device);
        SceneLoader.Register("drawn", () =>
        {
            Scene.Add(new Entity().With(new Camera()));
            var sprite = new Sprite { Size = Vector2.One, Page = page, Source = page.Bounds };
            for (var i = 0; i < 100; i++)
                Place(new SpriteRenderer { Sprite = sprite });
            foreach (var mode in Enum.GetValues<LineMode>())
                Place(new LineRenderer { Mode = mode, Amplitude = 1, Points = { new Vector3(-5, 0, 0), new Vector3(5, 1, 0) } });
            var mesh = new MeshRenderer();
            mesh.Resize(3, 1);
            mesh.SetTriangle(0, 0, 1, 2);
            Place(mesh);
        });
        using var host = new Host(new HostOptions { Scene = "drawn" });
        host.Step(Frames);
        var before = GC.GetAllocatedBytesForCurrentThread();
        host.Step(Frames);
        return (double)(GC.GetAllocatedBytesForCurrentThread() - before) / Frames;
    }

    private static void Place(Renderer renderer) => Scene.Add(new Entity().With(renderer, new Drifter()));

    private sealed class Drifter : Component
    {
        protected internal override void Frame() => Transform.Position = new Vector3(MathF.Sin(Time.Now) * 5, 0, 0);
    }
}

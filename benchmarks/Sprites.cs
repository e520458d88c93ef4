using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Duskfable.Benchmarks;

internal sealed class Sprites : Benchmark
{
    private const int Count = 5000, Side = 8;

    public override string What => "drawing 5,000 sprites through the engine, over a bare SpriteBatch loop";
    public override double Limit => 1.2;

    public override double Measure() => GraphicsWindow.Measure(Measure);

    private static double Measure(GraphicsDevice device)
    {
        using var page = new Texture2D(device, 64, 64);
        page.SetData(Enumerable.Repeat(Color.White, 64 * 64).ToArray());
        var source = new Rectangle(8, 8, Side, Side);
        var places = new Vector2[Count];
        for (var i = 0; i < Count; i++)
            places[i] = new Vector2(i % 100 * 0.29f - 14.5f, i / 100 * 0.32f - 8);

        Display.Open(device);
        SceneLoader.Register("sprites", () =>
        {
            var sprite = new Sprite { Size = new Vector2(0.2f), Page = page, Source = source };
            foreach (var place in places)
                Scene.Add(new Entity { Transform = { Position = place.Deep() } }.With(new SpriteRenderer { Sprite = sprite }));
        });
        using var host = new Host(new HostOptions { Scene = "sprites" });
        using var batch = new SpriteBatch(device);
        var pixels = device.Viewport.Height / 17f;
        var middle = new Vector2(device.Viewport.Width, device.Viewport.Height) / 2;

        return Compare.Times(Display.Draw, () =>
        {
            device.Clear(Color.Black);
            batch.Begin();
            foreach (var place in places)
            {
                batch.Draw(page, middle + new Vector2(place.X, -place.Y) * pixels,
                    source, Color.White, 0, new Vector2(Side / 2f), 0.2f * pixels / Side, SpriteEffects.None, 0);
            }
            batch.End();
        }, rounds: 1000);
    }
}

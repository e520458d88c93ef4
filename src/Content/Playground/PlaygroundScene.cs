namespace Duskfable.Content.Playground;

/// <summary>One screen on which the engine shows all it can do, and where new things are tried.</summary>
public static class PlaygroundScene
{
    public const string Name = "playground";

    public static void Build()
    {
        Scene.Add(new Entity("Camera") { Transform = { Position = new Vector3(0, 8.5f, -10) } }.With(new Camera()));
        for (int i = 0; i < 12; i++) Place("stage/lantern", i * 2.5f - 14, 2 + i % 3, 0);
        Place("stage/gate", 0, 5, 3);
        Scene.Add(new Entity("Wave").With(new LineRenderer { Mode = LineMode.Wave, Amplitude = 0.5f, WaveSpeed = 9, Width = 0.12f, Colour = new Color(255, 200, 97), Points = { new Vector3(-12, 12, 0), new Vector3(-4, 14, 0) } }));
        Scene.Add(new Entity("Beam").With(new LineRenderer { Mode = LineMode.Beam, Width = 0.1f, Points = { new Vector3(2, 12, 0), new Vector3(10, 14, 0) } }));
        Scene.Add(new Entity("Bent").With(new LineRenderer { Width = 0.4f, EndWidth = 0.02f, Colour = new Color(232, 67, 58), Points = { new Vector3(-12, 9, 0), new Vector3(-9, 11, 0), new Vector3(-7, 9, 0), new Vector3(-4, 11, 0) } }));
        Scene.Add(new Entity("Text") { Transform = { Position = new Vector3(0, 15, 0) } }.With(new TextRenderer { Text = "Chạy, <color=#FFD54A>nhảy</color> và bay\nThe wide world", Size = 0.8f }));
        var burn = new Material();
        burn.Set("_Cutoff", 0.45f);
        var flash = new Material();
        flash.Set("_EmissionColor", new Color(255, 255, 255));
        Place("stage/jar", -8, 6, 0).Get<SpriteRenderer>()!.Material = burn;
        Place("stage/gate", 8, 6, 0).Get<SpriteRenderer>()!.Material = burn;
        Place("stage/jar", -6, 6, 0).Get<SpriteRenderer>()!.Material = flash;
        Place("stage/jar", -4, 6, 0);
    }

    private static Entity Place(string sprite, float x, float y, float z) =>
        Scene.Add(new Entity(sprite) { Transform = { Position = new Vector3(x, y, z) } }.With(new SpriteRenderer { Sprite = Pictures.Find(sprite) }));
}

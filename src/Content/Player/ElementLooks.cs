namespace Duskfable.Content;

/// <summary>What fire, ice, lightning, poison and darkness are made of.</summary>
internal static class ElementLooks
{
    private static readonly Color Clear = new(255, 255, 255, 0);
    private static readonly Color Ice = new(0xBF, 0xE6, 0xF7), Venom = new(0x7E, 0xD6, 0x7A), DeepVenom = new(0x1F, 0x9A, 0x5A);
    private static readonly Color Night = new(0x4A, 0x1F, 0x6E), Orchid = new(0xC4, 0x6A, 0xD0), Pink = new(0xFF, 0xD9, 0xF2);

    /// <summary>So far from a blast of fire or ice enemies are struck: its ring goes there.</summary>
    public const float BlastRadius = 6;

    // ---- fire ----

    public static readonly ParticleLook Flames = new()
    {
        Shapes = ["effects/flame"], Tints = [StageColours.Orange, StageColours.Vermilion, StageColours.Gold],
        Colours = [Color.White, Color.White, Clear], Size = (0.45f, 0.85f), Growth = [0.5f, 1, 0.3f],
        Life = (0.3f, 0.55f), Speed = (1, 2.4f), Spread = 24, Area = new Vector2(0.9f, 1.3f), Spin = (-30, 30),
    };

    public static readonly ParticleLook FireFlash = ParticleLooks.Flash with { Tints = [StageColours.Amber], Size = 6, Life = 0.24f };
    public static readonly ParticleLook FireRing = ParticleLooks.Ring with { Tints = [StageColours.Gold], Size = 2 * BlastRadius };
    public static readonly ParticleLook FlyingFlames =
        Flames with { Speed = (6, 22), Spread = 360, Drag = 4, Size = (0.6f, 1.2f), Life = (0.35f, 0.6f), Area = default };

    // ---- ice ----

    public static readonly ParticleLook IceFlash = ParticleLooks.Flash with { Tints = [Ice], Size = 6, Life = 0.24f };
    public static readonly ParticleLook IceRing = ParticleLooks.Ring with { Tints = [Ice], Size = 2 * BlastRadius };
    public static readonly ParticleLook IceShards = ParticleLooks.Crystal with
    {
        Tints = [Ice, StageColours.Sky, Color.White], Size = (0.3f, 0.62f), Speed = (5, 11), Spread = 360,
        Gravity = 9, Drag = 3, Life = (0.45f, 0.8f), Touches = 0,
    };
    public static readonly ParticleLook Frost = ParticleLooks.Snow with { Speed = (2, 5), Spread = 360, Area = new Vector2(0.8f, 1.2f) };

    /// <summary>How somebody looks who is frozen.</summary>
    public static Material Frozen()
    {
        var ice = new Material { Name = "ice" };
        ice.Set("_EmissionColor", new System.Numerics.Vector4(0.15f, 0.95f, 1.8f, 1));
        return ice;
    }

    // ---- lightning ----

    public static readonly ParticleLook BoltFlash = ParticleLooks.Flash with { Tints = [StageColours.Gold], Size = 2.8f, Life = 0.14f };
    public static readonly ParticleLook BoltSparks =
        ParticleLooks.Sparks with { Tints = [Color.White, StageColours.Gold], Spread = 360, Speed = (7, 15), Gravity = 0, Drag = 5 };

    // ---- poison ----

    public static readonly ParticleLook Bubbles = new()
    {
        Shapes = ["effects/bubble"], Tints = [Venom, DeepVenom], Colours = [Color.White, Color.White, Clear],
        Size = (0.16f, 0.36f), Growth = [0.3f, 1, 1.15f], Life = (0.6f, 1.1f), Speed = (0.6f, 1.5f), Spread = 30, Flutter = 0.5f,
        Area = new Vector2(0.9f, 1),
    };

    // ---- darkness ----

    public static readonly ParticleLook DarkWisps = new()
    {
        Shapes = ["effects/smoke"], Tints = [Night, StageColours.Ink], Colours = [Clear, Color.White, Clear],
        Size = (0.35f, 0.8f), Growth = [1, 0.7f, 0.2f], Life = (0.4f, 0.7f), Speed = (0.5f, 1.4f), Spin = (-90, 90), Angle = (0, 360),
        Area = new Vector2(1, 1.2f),
    };
    public static readonly ParticleLook DarkMark = new()
    {
        Shapes = ["effects/dark-mark"], Colours = [Clear, Color.White, Color.White, Color.White, Clear],
        Size = 1.7f, Growth = [1.5f, 1, 0.95f, 0.9f, 0.5f], Life = 1, Speed = 0, Spin = 200,
    };
    public static readonly ParticleLook DarkFlash = ParticleLooks.Flash with { Tints = [Orchid], Size = 5, Life = 0.22f };
    public static readonly ParticleLook DarkRing = ParticleLooks.Ring with { Tints = [Pink], Size = 6 };
    public static readonly ParticleLook DarkShards = ParticleLooks.Crystal with
    {
        Tints = [Night, Orchid, StageColours.Ink], Speed = (4, 10), Spread = 360, Gravity = 0, Drag = 4, Life = (0.35f, 0.6f), Touches = 0,
    };
}

namespace Duskfable.Content;

/// <summary>The ready looks of small flying things. What is hit sheds its own matter: ink, wood, stone, porcelain.</summary>
public static class ParticleLooks
{
    /// <summary>White without weight: a glow that goes out must not darken first.</summary>
    private static readonly Color Clear = new(255, 255, 255, 0);

    // Paper does not fade: it stays solid and gets small at its end.
    private static readonly Color[] Solid = [Color.White];
    private static readonly float[] Shrinks = [1, 1, 1, 0];

    // ---- paper, leaves, wind ----

    public static readonly ParticleLook Scraps = new()
    {
        Shapes = ["effects/scrap-1", "effects/scrap-2", "effects/scrap-3"],
        Tints = [StageColours.Cream, StageColours.Gold, StageColours.Vermilion, StageColours.Jade, StageColours.Dusk],
        Size = (0.18f, 0.34f), Life = (0.9f, 1.8f), Speed = (4, 10), Direction = 90, Spread = 150,
        Gravity = 9, Drag = 2.4f, Flutter = 1.4f, Spin = (-260, 260), Tumble = 1.6f, Angle = (0, 360), Colours = Solid, Growth = Shrinks,
    };

    public static readonly ParticleLook Petals = new()
    {
        Shapes = ["effects/petal"], Tints = [StageColours.Halo, StageColours.Cream, new Color(0xF7, 0xB4, 0xA6)],
        Size = (0.14f, 0.24f), Life = (2.5f, 4), Speed = (0.5f, 2.5f), Spread = 360,
        Gravity = 1.1f, Drag = 1.5f, Wind = new Vector2(-1.8f, 0), Flutter = 1.2f, Spin = (-60, 60), Tumble = 0.7f, Angle = (0, 360),
        Colours = Solid, Growth = Shrinks,
    };

    public static readonly ParticleLook Leaves = new()
    {
        Shapes = ["effects/leaf"], Tints = [StageColours.Moss, StageColours.Jade, new Color(0x22, 0x65, 0x6B)],
        Size = (0.14f, 0.22f), Life = (1, 2), Speed = (2, 6), Spread = 180,
        Gravity = 5, Drag = 2.5f, Wind = new Vector2(-1.2f, 0), Flutter = 1.6f, Spin = (-160, 160), Tumble = 1, Angle = (0, 360),
        Colours = Solid, Growth = Shrinks,
    };

    // ---- fire and light ----

    public static readonly ParticleLook Embers = new()
    {
        Shapes = ["effects/ember"], Tints = [StageColours.Gold, StageColours.Orange, StageColours.Amber], Glows = true,
        Colours = [Clear, Color.White, Color.White, Clear], Size = (0.2f, 0.42f), Growth = [0.6f, 1, 0.4f],
        Life = (1, 2.2f), Speed = (0.4f, 1.6f), Spread = 70, Gravity = -1.4f, Drag = 0.8f, Wind = new Vector2(-0.5f, 0), Flutter = 0.9f,
    };

    /// <summary>The hot heart of an explosion: paper flames that cool from cream to red.</summary>
    public static readonly ParticleLook Fire = new()
    {
        Shapes = ["effects/smoke", "effects/puff-1"], Tints = [StageColours.Cream, StageColours.Halo],
        Colours = [Color.White, StageColours.Gold, StageColours.Orange, StageColours.Vermilion, StageColours.DarkRed],
        Size = (0.6f, 1.25f), Growth = [0.5f, 1.1f, 1, 0.55f, 0], Life = (0.22f, 0.46f), Speed = (2, 8), Drag = 5, Gravity = -3,
        Spin = (-120, 120), Angle = (0, 360), Area = new Vector2(0.4f, 0.4f),
    };

    public static readonly ParticleLook Sparks = new()
    {
        Shapes = ["effects/spark"], Tints = [StageColours.Cream, StageColours.Gold, StageColours.Amber], Glows = true,
        Size = (0.05f, 0.1f), Life = (0.15f, 0.4f), Speed = (8, 20), Spread = 140, Gravity = 16, Drag = 3, Stretch = 0.05f,
    };

    public static readonly ParticleLook Flash = new()
    {
        Shapes = ["effects/glow"], Tints = [StageColours.Halo], Glows = true,
        Colours = [Color.White, Clear], Size = 3.5f, Growth = [0.7f, 1], Life = 0.18f, Speed = 0,
    };

    public static readonly ParticleLook Star = new()
    {
        Shapes = ["effects/burst"], Tints = [StageColours.Cream], Colours = [Color.White, Color.White, Clear],
        Size = (1.5f, 1.9f), Growth = [0.35f, 1, 0.9f], Life = 0.14f, Speed = 0, Angle = (0, 360),
    };

    public static readonly ParticleLook Sparkles = new()
    {
        Shapes = ["effects/sparkle"], Tints = [StageColours.Cream, StageColours.Gold],
        Size = (0.2f, 0.5f), Growth = [0, 1, 0.2f, 0.7f, 0], Life = (0.4f, 0.8f),
        Speed = (0.5f, 2.6f), Drag = 2, Gravity = -0.6f, Area = new Vector2(0.7f, 0.7f),
    };

    public static readonly ParticleLook Ring = new()
    {
        Shapes = ["effects/ring"], Tints = [StageColours.Cream], Colours = [Color.White, new Color(255, 255, 255, 170), Clear],
        Size = 3.1f, Growth = [0.15f, 0.8f, 1], Life = 0.32f, Speed = 0, Angle = (0, 360),
    };

    public static readonly ParticleLook Slash = new()
    {
        Shapes = ["effects/slash"], Tints = [StageColours.Cream], Colours = [Color.White, Color.White, Clear],
        Size = 2.1f, Growth = [0.7f, 1, 1.08f], Life = 0.16f, Speed = 2.5f, Direction = 0, Spread = 0,
    };

    // ---- ink and water ----

    public static readonly ParticleLook Ink = new()
    {
        Shapes = ["effects/ink-1", "effects/ink-2", "effects/ink-3"], Tints = [StageColours.DarkRed, StageColours.Ink],
        Colours = Solid, Size = (0.7f, 1.4f), Growth = [0.3f, 1, 1.05f, 1, 0],
        Life = (0.25f, 0.45f), Speed = (0, 1), Angle = (0, 360), Area = new Vector2(0.4f, 0.4f),
    };

    public static readonly ParticleLook Drops = new()
    {
        Shapes = ["effects/drop"], Tints = [StageColours.DarkRed, StageColours.Vermilion, StageColours.Ink],
        Size = (0.07f, 0.16f), Life = (0.35f, 0.7f), Speed = (4, 11), Spread = 160, Gravity = 24, Drag = 0.8f, Stretch = 0.06f,
        Colours = Solid, Growth = Shrinks,
    };

    public static readonly ParticleLook Water = new()
    {
        Shapes = ["effects/drop"], Tints = [StageColours.Sky, StageColours.Cream],
        Size = (0.07f, 0.15f), Life = (0.5f, 0.9f), Speed = (4, 9), Spread = 90, Gravity = 20, Drag = 0.4f, Stretch = 0.05f, Area = new Vector2(1, 0),
        Colours = Solid, Growth = Shrinks,
    };

    // ---- dust, smoke, snow ----

    public static readonly ParticleLook Dust = new()
    {
        Shapes = ["effects/puff-1", "effects/puff-2"], Tints = [StageColours.Haze, StageColours.Halo],
        Colours = Solid, Size = (0.35f, 0.7f), Growth = [0.4f, 1, 0.8f, 0],
        Life = (0.35f, 0.65f), Speed = (0.8f, 2.6f), Spread = 180, Gravity = -0.8f, Drag = 3, Spin = (-50, 50), Area = new Vector2(0.8f, 0.1f),
    };

    public static readonly ParticleLook Smoke = new()
    {
        Shapes = ["effects/smoke"], Tints = [StageColours.Ink, new Color(0x3A, 0x27, 0x63), StageColours.Violet],
        Colours = Solid, Size = (0.8f, 1.5f), Growth = [0.4f, 1, 1.1f, 0.75f, 0],
        Life = (0.45f, 0.95f), Speed = (1, 4), Gravity = -1.6f, Drag = 3, Spin = (-70, 70), Angle = (0, 360), Area = new Vector2(0.6f, 0.5f),
    };

    public static readonly ParticleLook Snow = new()
    {
        Shapes = ["effects/flake", "effects/flake-round"], Size = (0.1f, 0.28f), Life = (0.7f, 1.4f), Speed = (2, 6), Spread = 170,
        Gravity = 5, Drag = 2.5f, Flutter = 0.8f, Spin = (-120, 120), Angle = (0, 60),
        Colours = Solid, Growth = Shrinks,
    };

    // ---- what breaks ----

    public static readonly ParticleLook Stones = Debris(["effects/stone-1", "effects/stone-2"], [StageColours.Soil, new Color(0x7B, 0x62, 0x9A)]);
    public static readonly ParticleLook WoodChips = Debris(["effects/chip"], [StageColours.Wood, new Color(0x8A, 0x56, 0x44)]) with { Size = (0.1f, 0.24f) };
    public static readonly ParticleLook Porcelain =
        Debris(["effects/shard", "effects/scrap-1"], [new Color(0xC9, 0x64, 0x42), new Color(0x8E, 0x3B, 0x45), StageColours.Cream]);
    public static readonly ParticleLook Crystal = Debris(["effects/shard"], [StageColours.Sky, StageColours.Jade, StageColours.Cream]);
    public static readonly ParticleLook Bones = Debris(["effects/bone"], [StageColours.Cream, StageColours.Halo]) with { Size = (0.11f, 0.21f) };

    private static ParticleLook Debris(string[] shapes, Color[] tints) => new()
    {
        Shapes = shapes, Tints = tints, Colours = Solid, Growth = Shrinks,
        Size = (0.18f, 0.42f), Life = (0.9f, 1.5f), Speed = (3, 9), Spread = 150, Gravity = 26, Spin = (-540, 540), Angle = (0, 360),
        Touches = 1 << Layers.Default, Bounce = 0.35f,
    };
}

namespace Duskfable.Content;

/// <summary>Kin of the ready looks that only the stage's effects need: the same matter, flying another way.</summary>
internal static class StageParticleLooks
{
    private static readonly Color Green = new(0x5F, 0xC4, 0x6B), DarkGreen = new(0x1F, 0x7A, 0x4A);

    // ---- the way the hero strikes: to the right, and turned with the effect ----

    public static readonly ParticleLook DropsAhead = ParticleLooks.Drops with { Direction = 24, Spread = 64, Speed = (6, 15) };
    public static readonly ParticleLook SparksAhead = ParticleLooks.Sparks with { Direction = 12, Spread = 60 };
    /// <summary>Hangs for a moment along the way that a bullet has taken; its middle is as far from the muzzle as the smoke is played.</summary>
    public static readonly ParticleLook BulletSmoke = ParticleLooks.Dust with
    {
        Size = (0.15f, 0.4f), Life = (0.3f, 0.7f), Speed = (0.1f, 0.4f), Area = new Vector2(13, 0.1f),
    };

    /// <summary>Ink and drops of a hit: small, and soon away from the fighters.</summary>
    public static readonly ParticleLook Splash = ParticleLooks.Ink with
    {
        Size = (0.3f, 0.65f), Speed = (4, 9), Direction = 18, Spread = 50, Drag = 6, Life = (0.2f, 0.34f), Area = new Vector2(0.2f, 0.4f),
    };
    public static readonly ParticleLook Spray = ParticleLooks.Drops with { Direction = 22, Spread = 58, Speed = (7, 16), Size = (0.06f, 0.13f) };

    /// <summary>A light in the dark of the ink: one sees at once that it was a hit.</summary>
    public static readonly ParticleLook HitStar = ParticleLooks.Star with { Size = (0.9f, 1.2f), Life = 0.11f };

    // ---- marks of single moments ----

    /// <summary>The way of a dash through somebody, drawn with one stroke.</summary>
    public static readonly ParticleLook CutLine = ParticleLooks.Sparks with
    {
        Tints = [StageColours.Cream], Size = 0.2f, Life = 0.2f, Speed = 12, Direction = 6, Spread = 0, Gravity = 0, Drag = 0, Stretch = 0.3f,
    };
    public static readonly ParticleLook SmallRing = ParticleLooks.Ring with { Size = 1.8f, Life = 0.2f };
    public static readonly ParticleLook CrownStar = ParticleLooks.Star with { Tints = [StageColours.Vermilion], Size = 3.4f, Life = 0.22f };
    public static readonly ParticleLook CrownRing = ParticleLooks.Ring with { Tints = [StageColours.Gold], Size = 5, Life = 0.4f };
    public static readonly ParticleLook WallPuffs = ParticleLooks.Dust with { Direction = 0, Spread = 150, Speed = (1.5f, 4), Size = (0.25f, 0.5f), Area = new Vector2(0.1f, 1.2f) };
    public static readonly ParticleLook WallChips = ParticleLooks.Stones with { Direction = 40, Spread = 80, Speed = (2, 5), Size = (0.07f, 0.14f), Life = (0.4f, 0.7f) };

    /// <summary>On a weapon before it strikes.</summary>
    public static readonly ParticleLook Glint = ParticleLooks.Sparkles with
    {
        Tints = [StageColours.Cream], Size = 1, Growth = [0, 1, 0.6f, 0], Life = 0.2f, Speed = 0, Gravity = 0, Area = default, Spin = 120,
    };
    public static readonly ParticleLook HeavyGlint = Glint with { Tints = [StageColours.Vermilion], Size = 1.7f, Life = 0.26f };
    public static readonly ParticleLook HeavyGlow = ParticleLooks.Flash with { Tints = [StageColours.Orange], Size = 2.4f, Life = 0.24f };

    // ---- ink of other colours ----

    public static readonly ParticleLook GreenInk = ParticleLooks.Ink with { Tints = [DarkGreen, StageColours.Ink] };
    public static readonly ParticleLook GreenDrops = ParticleLooks.Drops with { Tints = [Green, DarkGreen, StageColours.Jade] };
    public static readonly ParticleLook PoisonMist = ParticleLooks.Smoke with { Tints = [DarkGreen, Green, StageColours.Jade], Speed = (1.5f, 5), Life = (0.6f, 1.3f) };
    /// <summary>At once as far as its poison, which the mist reaches later.</summary>
    public static readonly ParticleLook PoisonRing = ParticleLooks.Ring with { Size = 5, Life = 0.2f };
    public static readonly ParticleLook Spurt = ParticleLooks.Drops with { Speed = (3, 7), Spread = 70, Size = (0.05f, 0.11f) };
    public static readonly ParticleLook DarkScraps =
        ParticleLooks.Scraps with { Tints = [StageColours.DarkRed, StageColours.Ink, StageColours.Vermilion], Size = (0.14f, 0.26f), Life = (0.6f, 1.1f) };

    // ---- bones ----

    public static readonly ParticleLook BoneChips = ParticleLooks.Bones with { Size = (0.05f, 0.1f), Speed = (4, 11) };
    public static readonly ParticleLook FallingBones =
        ParticleLooks.Bones with { Speed = (0.5f, 2.5f), Area = new Vector2(0.7f, 1.5f), Spin = (-200, 200), Life = (1.4f, 2.4f) };
    public static readonly ParticleLook FlyingBones = ParticleLooks.Bones with { Direction = 48, Spread = 80, Speed = (6, 13), Life = (1.2f, 2) };
    public static readonly ParticleLook FallingSkull =
        ParticleLooks.Bones with { Shapes = ["effects/skull"], Size = 0.62f, Direction = 60, Spread = 30, Speed = (1.5f, 3), Spin = (-160, 160), Life = 2.6f };
    public static readonly ParticleLook FlyingSkull =
        ParticleLooks.Bones with { Shapes = ["effects/skull"], Size = 0.62f, Direction = 62, Spread = 30, Speed = (8, 11), Life = 2.4f };

    // ---- small joys ----

    public static readonly ParticleLook JadeSparkles = ParticleLooks.Sparkles with { Tints = [StageColours.Jade, StageColours.Cream] };
    public static readonly ParticleLook RisingSparkles =
        ParticleLooks.Sparkles with { Direction = 90, Spread = 24, Speed = (2, 7), Life = (0.7f, 1.3f), Area = new Vector2(1.3f, 0.4f) };
    public static readonly ParticleLook CoinFlash = ParticleLooks.Flash with { Size = 1.5f };
}

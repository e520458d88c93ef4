namespace Duskfable.Content;

/// <summary>The bamboo hills: the first chapter.</summary>
public static partial class Themes
{
    private static SceneryLayer[] Hills =>
    [
        new("sky", 0),
        new("layer-1-mountains", 0.08f),
        new("layer-2-terraces", 0.2f),
        new("layer-3-bamboo-back", 0.35f),
        new("layer-4-bamboo-front", 0.55f),
    ];

    /// <summary>The bamboo road at dusk.</summary>
    public static readonly StageTheme Bamboo = new()
    {
        Art = "stage", Behind = Hills, Weather = Petals, Late = new(0x98, 0x90, 0xD6),
    };

    /// <summary>The moon is up.</summary>
    public static readonly StageTheme BambooEvening = new()
    {
        Art = "stage", Backdrop = "evening", Behind = Hills, Weather = Fireflies, Haze = new(0xD2, 0xBE, 0xE6, 118), Late = new(0x94, 0xA6, 0xE2),
    };

    /// <summary>Flooded fields like a staircase, where herons stand before the last sun.</summary>
    public static readonly StageTheme HeronSteps = new()
    {
        Art = "stage", Place = "shore", Backdrop = "steps", Weather = Petals, Haze = new(0xF4, 0xD2, 0x98, 84), Late = new(0xF4, 0xD0, 0xC8),
    };

    /// <summary>The blue hour, and a single light on a hill.</summary>
    public static readonly StageTheme LanternHill = new()
    {
        Art = "stage", Place = "fields", Backdrop = "hill", Weather = Fireflies, Haze = new(0x8C, 0xB4, 0xD0, 84), Late = new(0xFF, 0xDC, 0xCC),
    };

    /// <summary>Gardens on pillars of rock, before the last sun.</summary>
    public static readonly StageTheme HerbCliff = new()
    {
        Art = "stage", Place = "crag", Backdrop = "cliff", Weather = Petals, Haze = new(0xFB, 0xD2, 0xAE, 84), Late = new(0xC8, 0xB6, 0xE4),
    };

    /// <summary>Down a well, with the moon in its mouth, and candles where somebody lives.</summary>
    public static readonly StageTheme DryWell = new()
    {
        Art = "stage", Place = "shaft", Backdrop = "well", Weather = () => Dust(StageColours.Halo), Haze = new(0xB4, 0xDA, 0xC4, 84), Late = new(0xD4, 0xDE, 0xF0),
    };

    /// <summary>Inside a nest that somebody has chewed old tales into.</summary>
    public static readonly StageTheme PulpNest = new()
    {
        Art = "indoors-grey", Place = "wax", Backdrop = "nest", Weather = () => Dust(StageColours.Gold), Haze = new(0xFF, 0xE4, 0xB4, 84), Late = new(0xF0, 0xD0, 0xD8),
    };

    /// <summary>A hundred fires on the terraces.</summary>
    public static readonly StageTheme LoudCamp = new()
    {
        Art = "stage", Place = "tents", Backdrop = "camp", Weather = () => Sparks(22, 0.6f), Haze = new(0xC2, 0x86, 0x86, 84), Late = new(0xFF, 0xD8, 0xD0),
    };

    /// <summary>The moon, as near as it comes.</summary>
    public static readonly StageTheme CakeMoon = new()
    {
        Art = "stage", Place = "fields", Backdrop = "moonfield", Weather = Fireflies, Haze = new(0xC8, 0xD0, 0xDC, 84), Late = new(0xB4, 0xB8, 0xE4),
    };

    /// <summary>A theatre stands in the water, and its audience sits in boats.</summary>
    public static readonly StageTheme PuppetPond = new()
    {
        Art = "stage", Place = "playhouse", Backdrop = "pond", Weather = Rain, ClearsUp = true, Haze = new(0x7E, 0xA4, 0xAC, 84), Late = new(0xFF, 0xDE, 0xCC),
    };

    /// <summary>The place where a bridge is woven anew every day, in the last red.</summary>
    public static readonly StageTheme WovenBridge = new()
    {
        Art = "stage", Place = "playhouse", Backdrop = "weave", Weather = Petals, Haze = new(0xFA, 0xA8, 0x88, 120), Late = new(0xCC, 0xB0, 0xDC),
    };

    /// <summary>The bamboo road in the morning mist.</summary>
    public static readonly StageTheme BambooMist = new() { Art = "stage", Place = "shore", Backdrop = "mist", Weather = Dew, Haze = new(0xF4, 0xEE, 0xDC, 96), Late = new(0xFF, 0xF4, 0xD8) };

    /// <summary>Old pines on the ridge, and small gates on the way to the great one.</summary>
    public static readonly StageTheme GateRidge = new() { Art = "stage", Place = "crag", Backdrop = "first-gate", Weather = Petals, Haze = new(0xF0, 0xC4, 0xB4, 124), Late = new(0xC8, 0xB4, 0xE4) };

    private static Drift Petals() => new()
    {
        Shapes = ["effects/petal", "effects/petal", "effects/leaf"],
        Tints = [StageColours.Halo, StageColours.Cream, StageColours.Jade],
        Count = 26,
    };

    private static Drift Fireflies() => new()
    {
        Shapes = ["effects/glow"],
        Tints = [new(StageColours.Gold, 150), new(StageColours.Jade, 130), new(StageColours.Halo, 150)],
        Count = 30, Size = (0.14f, 0.42f), Wind = new(-0.35f, 0.12f), Sway = 1.1f, Tumble = 0,
    };

    private static Drift Dew() => new()
    {
        Shapes = ["effects/leaf", "effects/flake-round", "effects/flake-round"],
        Tints = [StageColours.Jade, new(0xFF, 0xFC, 0xEE, 150), new(0xFF, 0xFC, 0xEE, 190)],
        Count = 22, Size = (0.06f, 0.2f), Wind = new(-0.6f, -0.1f),
    };

    private static Drift Rain() => new()
    {
        Shapes = ["rain/drop"],
        Tints = [new(0xD6, 0xE0, 0xEC, 120), new(0xD6, 0xE0, 0xEC, 170)],
        Count = 130, Size = (0.45f, 1.1f), Wind = new(-4.6f, -19), Sway = 0, Tumble = 0, Rock = 0,
    };
}

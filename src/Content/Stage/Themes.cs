namespace Duskfable.Content;

/// <summary>How the chapters look. The speeds of the sheets are those for which they were drawn.</summary>
public static class Themes
{
    private static readonly SceneryLayer[] BambooHills =
    [
        new("sky", 0),
        new("layer-1-mountains", 0.08f),
        new("layer-2-terraces", 0.2f),
        new("layer-3-bamboo-back", 0.35f),
        new("layer-4-bamboo-front", 0.55f),
    ];
    private static readonly SceneryLayer[] Twigs = [new("layer-5-near", 1.25f)];

    /// <summary>Bamboo hills at dusk: the first chapter.</summary>
    public static readonly StageTheme Bamboo = new()
    {
        Art = "stage", Behind = BambooHills, Before = Twigs,
        Weather = () => new Drift
        {
            Shapes = ["effects/petal", "effects/petal", "effects/leaf"],
            Tints = [StageColours.Halo, StageColours.Cream, StageColours.Jade],
            Count = 26, Order = Engine.Maps.Stage.NearOrder - 1,
        },
    };

    /// <summary>The same hills when the moon is up: fireflies in place of petals.</summary>
    public static readonly StageTheme BambooEvening = new()
    {
        Art = "stage", Backdrop = "evening", Behind = BambooHills, Before = Twigs,
        Weather = () => new Drift
        {
            Shapes = ["effects/glow"],
            Tints = [new Color(StageColours.Gold, 150), new Color(StageColours.Jade, 130), new Color(StageColours.Halo, 150)],
            Count = 30, Size = (0.14f, 0.42f), Wind = new Vector2(-0.35f, 0.12f), Sway = 1.1f, Tumble = 0,
            Order = Engine.Maps.Stage.NearOrder - 1,
        },
    };
}

using Duskfable.Engine.Maps;

namespace Duskfable.Content;

/// <summary>How the chapters look. The speeds of the sheets are those for which they were drawn.</summary>
public static class Themes
{
    /// <summary>Bamboo hills at dusk: the first chapter.</summary>
    public static readonly StageTheme Bamboo = new()
    {
        Art = "stage",
        Behind =
        [
            new("sky", 0),
            new("layer-1-mountains", 0.08f),
            new("layer-2-terraces", 0.2f),
            new("layer-3-bamboo-back", 0.35f),
            new("layer-4-bamboo-front", 0.55f),
        ],
        Before = [new("layer-5-near", 1.25f)],
        Weather = () => new Drift
        {
            Shapes = ["effects/petal", "effects/petal", "effects/leaf"],
            Tints = [StageColours.Halo, StageColours.Cream, StageColours.Jade],
            Count = 26, Order = Engine.Maps.Stage.NearOrder - 1,
        },
    };
}

namespace Duskfable.Content;

/// <summary>Streets of lanterns and paper roofs: the night market, and the village at the end.</summary>
public static partial class Themes
{
    /// <summary>Canals on a still night.</summary>
    public static readonly StageTheme Capital = new() { Art = "capital", Weather = () => Confetti(20), Haze = new(0xB4, 0xBC, 0xD2, 96), Late = new(0xBC, 0xB0, 0xE0) };

    /// <summary>The night of the feast, with fireworks.</summary>
    public static readonly StageTheme CapitalFeast = Capital with { Backdrop = "capital-feast", Weather = () => Confetti(52) };

    private static Drift Confetti(int count) => new()
    {
        Shapes = ["effects/scrap-1", "effects/scrap-2", "effects/petal"],
        Tints = [new(0xE3, 0xA9, 0xB0), StageColours.Cream, new(0xD9, 0xA0, 0x66), new(0x7B, 0xA0, 0xB2)],
        Count = count, Size = (0.08f, 0.2f), Wind = new(-0.8f, -0.7f),
    };
}

namespace Duskfable.Content;

/// <summary>Rooms of all chapters, in four tints. Their windows are holes, behind which stands the sky of the chapter.</summary>
public static partial class Themes
{
    private static readonly Color Moonlight = new(0xD6, 0xE2, 0xF6), Ash = new(0xF0, 0xB0, 0x84);

    /// <summary>The paper mill, on a moonlit night.</summary>
    public static readonly StageTheme Mill = Room("indoors", StageColours.Halo, "evening/sky", "evening/layer-1-mountains");

    /// <summary>The kiln, the mask store and the court of the last chapter.</summary>
    public static readonly StageTheme Kiln = Room("indoors-red", Ash, "ember/sky", "ember/layer-1") with { Haze = new(0xFF, 0xD8, 0xB0, 134) };

    /// <summary>The Toad's Vault: the same gold, in the tint of each chapter's rooms.</summary>
    public static readonly StageTheme[] Vaults = [.. new[] { "indoors", "indoors-dark", "indoors-grey", "indoors-red" }.Select(art => new StageTheme
    {
        Art = art, Backdrop = "vault", Weather = () => Dust(StageColours.Halo), Haze = new(StageColours.Halo, 60),
        Behind = [new("sky", 0), new("layer-1", 0.08f), new("layer-2", 0.2f), new("layer-3", 0.35f)],
    })];

    /// <summary>Outside are the sky and the far hills, by their paths.</summary>
    private static StageTheme Room(string art, Color light, params string[] outside) => new()
    {
        Art = art, Weather = () => Dust(light), Haze = new(light, 84),
        Behind =
        [
            .. outside.Select((sheet, i) => new SceneryLayer(sheet, i * 0.08f)),
            new("layer-2", 0.2f), new("layer-3", 0.35f), new("layer-4", 0.55f),
        ],
    };

    private static Drift Dust(Color light) => new()
    {
        Shapes = ["effects/flake-round", "effects/glow"],
        Tints = [new(light, 150), new(light, 90)],
        Count = 26, Size = (0.05f, 0.15f), Wind = new(-0.16f, -0.1f), Sway = 0.5f, Tumble = 0,
    };
}

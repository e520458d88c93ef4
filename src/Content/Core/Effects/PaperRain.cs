namespace Duskfable.Content;

/// <summary>Coloured scraps and petals that rain from the rigging when a stage is won.</summary>
internal static class PaperRain
{
    /// <summary>The paper falls between the dark and the board of a popup.</summary>
    private const int BehindBoard = 1;

    private static readonly (string Scrap, Color Colour)[] Papers =
    [
        ("scrap-1", StageColours.Gold), ("scrap-2", StageColours.Vermilion), ("scrap-3", StageColours.Jade), ("scrap-1", StageColours.Cream),
        ("petal", StageColours.Halo),
    ];

    /// <summary>It falls as long as the popup is shown.</summary>
    public static void Behind(Entity popup)
    {
        var rain = Kit.Box("paper rain").Filling().Holding([.. Papers.Select(paper => Fall(paper.Scrap, paper.Colour))]);
        popup.Holding(rain);
        rain.Place = BehindBoard;
    }

    private static Entity Fall(string scrap, Color colour) => Kit.Box(scrap, 1, 1).At(Spot.Top, 0, -40).With(new UIParticles
    {
        texture = Kit.Sprite("effects/" + scrap),
        Colour = colour,
        shape = EmitShape.Box,
        shapeSize = new Vector2(1900, 60),
        size = (18, 38),
        sizeOverLifetime = static life => life < 0.9f ? 1 : (1 - life) * 10,
        fadeOutFrom = 1,
        speed = (0, 120),
        drag = 0.4f,
        constantVelocity = new Vector2(-20, -230),
        lifetime = (3.5f, 5.5f),
        ratePerSecond = 5,
        Emitting = true,
    });
}

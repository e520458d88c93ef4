namespace Duskfable.Content;

/// <summary>A small complete stage to try the hero in: flat ground, slopes, walls, a low ceiling, ledges and a pit.</summary>
public static class DojoScene
{
    public const string Name = "dojo";

    private const float Floor = 2.6f;

    private static readonly Vector2[] Ground =
    [
        new(-2, -2), new(-2, 20), new(0, 20), new(0, Floor),
        new(18, Floor), new(22, Floor + 2.3f), new(26, Floor + 2.3f), new(28, Floor + 0.3f),
        new(34, Floor + 0.3f), new(34, Floor + 7), new(36, Floor + 7), new(36, Floor),
        new(42, Floor), new(42, Floor - 1), new(45, Floor - 1), new(45, Floor),
        new(58, Floor), new(58, 20), new(60, 20), new(60, -2),
    ];

    public static void Build()
    {
        var bounds = new Bounds(Vector2.Zero, new Vector2(58, 17));
        Engine.Maps.Stage.PlaceScenery(Themes.Bamboo);
        Engine.Maps.Stage.PlaceWings(Themes.Bamboo, bounds);
        Engine.Maps.Stage.PlaceGround([[.. Ground]], Themes.Bamboo, new Bounds(new Vector2(-2, -2), new Vector2(60, 20)));
        StageKit.Place(1, new Vector2(3, Floor + 1.2f), bounds).Entity.With(new DojoKeys()).Need<AbilityManager>().developerKeys = true;
    }
}

using Duskfable.Engine.Maps;

namespace Duskfable.Content.Playground;

/// <summary>Who fights beside the hero: his clones and pets, against straw men.</summary>
public static class CompanionsScene
{
    public const string Name = "companions";

    private const float Floor = 2.6f;

    private static readonly Vector2[] Ground = [new(-4, -2), new(-4, Floor), new(36, Floor), new(36, -2)];

    public static void Build()
    {
        Engine.Maps.Stage.PlaceScenery(Themes.Bamboo);
        Engine.Maps.Stage.PlaceGround([[.. Ground]], Themes.Bamboo, new Bounds(new(-4, -2), new(36, 17)));
        StageKit.Place(1, new Vector2(3, Floor + 1.2f), new Bounds(Vector2.Zero, new Vector2(32, 17)));
        Scene.Add(ThrowsScene.StrawMan(new Vector2(20, Floor)));
        Scene.Add(ThrowsScene.StrawMan(new Vector2(25, Floor)));
        Scene.Add(new Entity("Show").With(new CompanionsShow()));
    }
}

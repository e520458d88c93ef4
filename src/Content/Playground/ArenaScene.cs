using Duskfable.Engine.Maps;

namespace Duskfable.Content.Playground;

/// <summary>One fight after another, each against another kind of enemy.</summary>
public static class ArenaScene
{
    public const string Name = "arena";

    private const float Floor = 2.6f, Width = 60;

    public static void Build()
    {
        var bounds = new Bounds(Vector2.Zero, new Vector2(Width, 17));
        Engine.Maps.Stage.PlaceScenery(Themes.Bamboo);
        Engine.Maps.Stage.PlaceGround([[new(-2, -2), new(-2, 20), new(0, 20), new(0, Floor), new(Width, Floor), new(Width, 20), new(Width + 2, 20), new(Width + 2, -2)]],
            Themes.Bamboo, new Bounds(new Vector2(-2, -2), new Vector2(Width + 2, 20)));
        StageKit.Place(1, new Vector2(6, Floor + 1.2f), bounds);
        float x = 22;
        foreach (var name in (string[])["soldier", "archer", "hammerer"])
        {
            var point = new AvatarPooling { prfabPool = Prefabs.Get($"enemies/{name}"), prefabXuatHien = Prefabs.Get("enemies/spawn"), spawnDistance = 14 };
            Scene.Add(new Entity("spawn") { Transform = { Position = new Vector3(x, Floor + 1.5f, 0) } }.With(point));
            x += 8;
        }
    }
}

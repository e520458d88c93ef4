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
        PlaceWaves();
    }

    private static readonly string[][] Waves =
    [
        ["soldier", "soldier"], ["archer", "soldier", "bat"], ["hammerer"], ["knifer", "knifer"], ["poisoner", "soldier"],
        ["swordsman"], ["goat", "spitting-bat"], ["centaur"], ["mage", "mage"], ["kite", "soldier"], ["golem"],
    ];

    /// <summary>One area whose waves follow each other.</summary>
    private static void PlaceWaves()
    {
        var stats = new MapStats { abilityEXP = [8, 14, 22] };
        var area = new Entity("Area 1") { Layer = GameLayers.Area, Transform = { Position = new Vector3(Width / 2, 8, 0) } }
            .With(new BoxCollider { Size = new Vector2(Width - 24, 16), Trigger = true }, new AreaTrigger());
        for (var i = 0; i < Waves.Length; i++)
        {
            var wave = new Entity($"Wave {i + 1}");
            for (var j = 0; j < Waves[i].Length; j++)
                wave.Holding(Point(Waves[i][j], 26 + 5 * j));
            area.Holding(wave);
        }
        var map = new Entity("MapStats").With(stats).Holding(area);
        stats.SaveMap();
        Scene.Add(map);
        Scene.Add(new Entity("Arena").With(new GameManager()));
    }

    private static Entity Point(string enemy, float x) =>
        new Entity("spawn") { Transform = { LocalPosition = new Vector3(x - Width / 2, (enemy is "bat" or "spitting-bat" or "kite" ? 7 : Floor + 1.4f) - 8, 0) } }
            .With(new AvatarPooling { prfabPool = Prefabs.Get($"enemies/{enemy}"), prefabXuatHien = Prefabs.Get("enemies/spawn"), spawnDistance = 60, maxRange = 60 });
}

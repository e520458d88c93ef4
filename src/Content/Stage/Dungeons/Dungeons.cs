namespace Duskfable.Content;

/// <summary>
/// The two dungeons: a court that fills with golden enemies until its clock runs out, and a run over pieces of road in a new order each
/// time.
/// </summary>
internal static class Dungeons
{
    public const string GoldName = "gold-dungeon";
    public const string RunName = "runner-dungeon";

    /// <summary>Who comes to the court, and where.</summary>
    private static readonly string[] Guests = ["soldier", "soldier", "archer", "knifer", "bat", "hammerer"];
    private static readonly Vector2[] Doors =
        [new(8, 6), new(15, 6), new(21, 6), new(28, 6), new(35, 6), new(41, 6), new(48, 6)];

    /// <summary>The run goes over the roofs, on the night of a feast.</summary>
    private static readonly StageTheme Roofs = Themes.CapitalFeast;

    private const int RunPieces = 10;
    private const float RunStart = 36;
    private const float PieceWidth = 60;
    private const float RunPiecesOnRoad = 8;

    public static void Register()
    {
        SceneLoader.Register(GoldName, BuildCourt);
        SceneLoader.Register(RunName, BuildRun);
    }

    private static void BuildCourt()
    {
        var gold = new Material { Name = "gold" };
        gold.Set("_EmissionColor", new System.Numerics.Vector4(1.7f, 1.15f, 0, 1));
        var court = new GoldDungeonManager { goldMateria = gold, monsterPrefab = [.. Guests.Select(Guest)] };

        // It takes its colours from the chapter in which the player is.
        var theme = Themes.Vaults[Math.Min(CloudSaving.GetInt(CloudSaving.CHAPTER_PROGRESS), Themes.Vaults.Length - 1)];
        Skin.Wear(theme);
        var bounds = Engine.Maps.Stage.Place(theme, "gold-court");
        StageKit.Place(1, new Vector2(5, 5.2f), bounds, stage => stage.Hero.isGoldDungeon = true);
        var wall = ThingKit.Place("wall", 1.2f, 9).With(new BoxCollider { Size = new Vector2(1, 18), Friction = 0 });
        wall.Active = false;
        wall.Layer = GameLayers.Wall;
        court.wall = Scene.Add(wall);
        court.spawnPosition = [.. Doors.Select(door => Scene.Add(new Entity("door") { Transform = { Position = door.Deep() } }).Transform)];
        Scene.Add(new Entity("Court").With(court));
        // Walkers see that far here by themselves; a flyer that waited at its door would keep others from coming.
        foreach (var name in Guests)
            if (Prefabs.Get($"enemies/{name}").Get<EnemyFlying>() is { } flyer)
                flyer.visionDistance = court.tamNhinRange;
        Scene.Add(DungeonScreens.Clock(court));
        Explain(GoldName, "Every enemy you beat drops gold. Get as much as you can before the time is up.");
    }

    private static Entity Guest(string name) =>
        new Entity("guest").With(new AvatarPooling
        {
            prfabPool = Prefabs.Get($"enemies/{name}"), prefabXuatHien = Prefabs.Get("enemies/spawn"), maxRange = 500, roomForHero = EnemyKit.RoomForHero,
        });

    private static void BuildRun()
    {
        Skin.Wear(Roofs);
        var run = new InfiniteRunManager { startPositionX = RunStart, distanceModules = PieceWidth };
        for (var i = 1; i <= RunPieces; i++)
            run.modules.Add(Scene.Add(Engine.Maps.Stage.Piece(Roofs, $"run-{i}")));
        var goal = RunStart + PieceWidth * RunPiecesOnRoad;
        Place("run-start", 0);
        Place("run-goal", goal);

        var bounds = new Bounds(Vector2.Zero, new Vector2(goal + RunStart, 22));
        Engine.Maps.Stage.PlaceScenery(Roofs);
        Engine.Maps.Stage.PlaceWings(Roofs, bounds);
        StageKit.Place(1, new Vector2(4, 7.2f), bounds, stage => stage.Hero.IsRunInfinite = true);
        Scene.Add(new Entity("Run").With(run));
        Scene.Add(DungeonScreens.SecondLife(run));
        Explain(RunName, "Your feet run by themselves, and a single blow ends it. Every lamp you pass is worth materials.");
    }

    /// <summary>Explains a dungeon as soon as the curtain is open.</summary>
    private static void Explain(string dungeon, string words)
    {
        var guide = Prefabs.Build("guides/dungeon")!;
        var instruction = guide.Need<DungeonInstruction>();
        instruction.instructionSaveId = dungeon;
        instruction.delayTime = 1.1f;
        guide.Need<MapWords>().words = words;
        Scene.Add(guide);
    }

    private static void Place(string piece, float x)
    {
        var entity = Scene.Add(Engine.Maps.Stage.Piece(Roofs, piece));
        entity.Transform.Position = new Vector3(x, 0, 0);
        entity.Active = true;
    }
}

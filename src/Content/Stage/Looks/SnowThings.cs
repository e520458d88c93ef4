namespace Duskfable.Content;

/// <summary>
/// What only the road through the snow has: things that behave as those of the first chapter and are made of ice, stone and paper; people
/// who carry something; and the views of its last fights.
/// </summary>
internal static class SnowThings
{
    private const string Art = "frost";
    /// <summary>What stands in a room of a stage with snow.</summary>
    private const string RoomArt = "indoors-dark";

    /// <summary>The views of last fights by their names, and the folders that hold them.</summary>
    private static readonly (string Name, string Place)[] Views =
    [
        ("new-year", "halves"), ("herb-cellar", "herbs"), ("great-bell", "closed"), ("valley", "tenant"), ("forty-chairs", "chairs"),
        ("stalls", "indoors-dark"),
    ];

    public static void Register()
    {
        foreach (var (name, place) in Views)
            Prefabs.Register($"views/{name}", () => FightView.Build(place));

        Add("floe", Floe);
        Add("grave-lid", GraveLid);
        Add("turf", () => Shuttle("turf", 5).Holding(ThingKit.Rope(-2, 0), ThingKit.Rope(2, 0)));
        Add("ferry", () => Shuttle("ferry", 6));
        Add("leaf", Leaf);
        Add("grater", () => Dressed("traps/saw", ("saw", "grater")));
        Add("ice-wall", () => Tunnels.Boards("ice-wall", Art));
        Add("gong", () => Tunnels.Boards("gong", Art));
        Add("yard-bell", () => Tunnels.Boards("yard-bell", Art));
        Add("runaway-bell", RunawayBell);
        Add("knock-door", () => Dressed("doors/kick", ("door", "knock-door")));
        Add("hut", () => Dressed("scripts/hut", ("hut-back", "hut-back"), ("front", "hut"), ("hut-roof", "hut-roof")));
        Add("seat-bank", SeatBank);
        Add("name-stone", NameStone);
        Add("stroke", () => new Entity("stroke").With(PropKit.Heard("shrine-bell")));
        Add("grille", () => Before("grille"));
        Add("heap", () => Before("heap"));
        Add("ice-room", () => new Entity("room").With(new RoomWall { wall = "ice" }));
        Add("house-room", () => new Entity("room").With(new RoomWall { wall = "house" }));

        Add("indoors", () => new Entity("indoors").With(new Indoors()));
        Add("room-lantern", RoomLantern);
        Add("room-shelf", RoomShelf);
        Add("great-lamp", () => new Roadside.Piece("winter-road/great-lamp").Build().Holding(ThingKit.Rope(0, 0)));
        Add("lion-front", () => HalfLion("lion-front", 7.35f, -1.05f, 0.09f));
        Add("lion-back", () => HalfLion("lion-back", 6.5f, -0.66f, 0.78f));

        Prefabs.Register("enemies/mover-trunk", () => Carrying("bone-swordsman", "torso", "load-trunk"));
        Prefabs.Register("enemies/mover-chair", () => Carrying("bone-swordsman", "torso", "load-chair"));
        Prefabs.Register("enemies/novice", () => Carrying("spearman", "torso", "load-broom", lean: 34));
    }

    private static void Add(string name, Func<Entity> build) => Prefabs.Register($"{Art}/{name}", build);

    internal static Entity Picture(string name, float x = 0, float y = 0, int order = WorldOrder.Middle) => ThingKit.Picture(name, x, y, order, Art);

    internal static Entity Dressed(string prefab, params ReadOnlySpan<(string Part, string Picture)> parts) => ThingKit.Dressed(prefab, Art, parts);

    private static Entity Floe()
    {
        var floe = Dressed("platforms/sliding-ground", ("sliding-ground", "floe"));
        floe.Need<SlideNoise>().begins = "ice-hit";
        return floe;
    }

    /// <summary>Gives way a moment after somebody has stepped on it, and stays down.</summary>
    private static Entity GraveLid()
    {
        var lid = Dressed("platforms/sinking-stone", ("stone", "grave-lid"));
        lid.Need<DaTut>().staysDown = true;
        return lid;
    }

    /// <summary>Goes to and fro with whoever stands on it.</summary>
    internal static Entity Shuttle(string picture, float width)
    {
        var end = ThingKit.Place("end", width);
        return ThingKit.ToStandOn(picture, Art, new Vector2(width, 0.5f)).With(new MovingPlatform { MovePosition = end.Transform }).Holding(end);
    }

    /// <summary>Its stalk comes out of the ground.</summary>
    private static Entity Leaf()
    {
        var leaf = Shuttle("leaf", 4);
        leaf.Find("leaf")!.Need<SpriteRenderer>().Order = WorldOrder.Stuck;
        return leaf;
    }

    /// <summary>Rolls to the left and grows on its way; there it lies for a while, and rings once more before it is gone.</summary>
    private static Entity RunawayBell()
    {
        const float radius = 0.9f;
        const float rolls = 6;
        const float lies = 2.5f;
        var picture = BossKit.Picture("abbot-rolling-bell").With(new AutoRotator { RotationSpeed = 240 });
        picture.Transform.LocalPosition = new Vector3(0, radius, 0);
        var bell = ThingKit.Place("bell").Holding(picture, ThingKit.Harm(GameTags.Trap, new CircleCollider { Radius = radius }, 0, radius));
        var last = new Entity("last stroke").With(EffectPrefabs.Burst(ParticleLooks.Stones, 10), PropKit.Heard("bell-strike")).Hidden();
        return new Entity("runaway bell").Holding(bell, last).With(new AutoPooling { ExistTime = rolls + lies }, PropKit.Heard("bell-fall"), new DanBell
        {
            isBayNgang = true, isAttack = false, speed = 4.5f, direction = -Vector2.UnitX, isScale = true, scaleSpeed = 0.16f, chuongScale = bell.Transform,
            isExplode = true, explodeTime = rolls, explodeParticle = last,
        });
    }

    /// <summary>Rows of seats, on the last of which one stands.</summary>
    private static Entity SeatBank()
    {
        var top = ThingKit.Place("top", 0, 2.75f).With(new BoxCollider { Size = new Vector2(6, 0.5f) });
        top.Layer = GameLayers.Platform;
        return Picture("seat-bank", order: WorldOrder.Things).Holding(top);
    }

    /// <summary>Stops arrows and hides the hero; nobody is in his way.</summary>
    private static Entity NameStone()
    {
        var stone = Picture("name-stone", order: WorldOrder.Things);
        stone.Layer = GameLayers.Check;
        return stone.With(new BoxCollider { Size = new Vector2(1, 2.1f), Offset = new Vector2(0, 1.05f), Trigger = true });
    }

    private static Entity RoomLantern()
    {
        var lantern = Prefabs.Build("scenery/lantern")!;
        lantern.Need<SpriteRenderer>().Sprite = ThingKit.Sprite("lantern", RoomArt);
        return lantern;
    }

    /// <summary>A plank that is fixed to the wall, where no snow falls on it.</summary>
    private static Entity RoomShelf()
    {
        var shelf = Prefabs.Build("plank")!;
        (shelf.Need<PictureRow>().folder, shelf.Need<PictureRow>().threads) = (RoomArt, false);
        return shelf;
    }

    /// <summary>The strings of its picture go on from their upper ends, out of sight.</summary>
    private static Entity HalfLion(string name, float top, params ReadOnlySpan<float> strings)
    {
        var lion = new Roadside.Piece($"snow-road/{name}").Build();
        foreach (var x in strings)
            lion.Holding(ThingKit.Cord(x, top, lion.Need<SpriteRenderer>().Order));
        return lion;
    }

    /// <summary>Hangs or lies before whoever is behind it.</summary>
    private static Entity Before(string picture) => Picture(picture, order: WorldOrder.Front);

    /// <summary>An enemy with something on his back, which falls with him.</summary>
    internal static Entity Carrying(string enemy, string limb, string load, float lean = 0)
    {
        var carrier = Prefabs.Build($"enemies/{enemy}")!;
        var puppet = carrier.GetDown<Puppet>(withInactive: true)!;
        puppet.Entity.Holding(Picture(load, order: WorldOrder.Enemies - 1).With(new PuppetLink { Limb = limb }, new Load { lean = lean }));
        return carrier;
    }
}

namespace Duskfable.Content;

/// <summary>Plants that spray seeds and throw bombs. Two halves of a bud turn about its stalk.</summary>
internal static class Plants
{
    // How wide the halves of a bud stand, in degrees: shut, gathering for a throw, open, and at the throw.
    private const float Shut = 0;
    private const float Gathered = 16;
    private const float Wide = 46;
    private const float Widest = 62;

    private static readonly AnimatorController
        Ground = Moves("ground plant", "Attack", nameof(CayDuoiDatAnim.BanHat)),
        Wall = Moves("wall plant", "Nem", nameof(CayTrenTuongAnim.BanHat));

    public static void Register()
    {
        Prefabs.Register("plants/seed", Seed);
        // Bombs are as heavy as the plant of each side reckons when it aims.
        Prefabs.Register("plants/bomb", () => Bomb(1 / 3.5f));
        Prefabs.Register("plants/bomb-heavy", () => Bomb(1 / 2.5f));
        Prefabs.Register("plants/ground", GroundPlant);
        Prefabs.Register("plants/wall-left", () => WallPlant(looksLeft: true));
        Prefabs.Register("plants/wall-right", () => WallPlant(looksLeft: false));
    }

    // ---- how they move: each clip begins where the last one ends ----

    private static AnimatorController Moves(string name, string attack, string release)
    {
        var bulge = ClipTrack.Resize("", new(0, Vector2.One), new(0.3f, new Vector2(1.1f, 0.88f), Ease.InOut),
            new(0.4f, new Vector2(0.94f, 1.12f)), new(0.8f, Vector2.One, Ease.InOut));
        return new AnimatorController(name)
        {
            Clips =
            [
                new Clip("closed", 1.8f, Halves(new(0, Shut), new(0.9f, 3, Ease.InOut), new(1.8f, Shut, Ease.InOut))) { Loop = true },
                new Clip("open", 0.45f, [.. Halves(new(0, Shut), new(0.45f, Wide, Ease.OutBack)), Sound("open voice", 0)]),
                new Clip("close", 0.35f, Halves(new(0, Wide), new(0.35f, Shut, Ease.In))),
                new Clip("attack", 0.8f,
                [
                    .. Halves(new(0, Wide), new(0.3f, Gathered, Ease.InOut), new(0.4f, Widest, Ease.Out), new(0.8f, Wide, Ease.InOut)),
                    Sound("spit voice", 0.38f), bulge,
                ]) { Events = [new(0.4f, release)] },
            ],
        }.Hold("Dong", "close").Hold("Mo", "open").Hold(attack, "attack").Loop("closed");
    }

    private static ClipTrack[] Halves(params ClipKey<float>[] keys) =>
        [ClipTrack.Turn("left", keys), ClipTrack.Turn("right", [.. keys.Select(key => key with { Value = -key.Value })])];

    private static ClipTrack Sound(string path, float at) => ClipTrack.Active(path, new(0, false), new(at + 0.01f, true));

    // ---- what they are made of ----

    /// <summary>The closed bud points up from where it stands.</summary>
    private static Entity[] Bud(float x, float y, float angle)
    {
        const float size = 0.85f;
        Entity Half(string name, float side)
        {
            var leaf = new Entity("leaf") { Transform = { Scale = new Vector3(side * size, size, 1), LocalAngles = new Vector3(0, 0, angle) } };
            return ThingKit.Place(name, x, y).Holding(leaf.Holding(PropKit.Picture("bud")));
        }
        return
        [
            PropKit.Picture("throat", x, y, WorldOrder.Middle - 1), Half("left", -1), Half("right", 1),
            new Entity("open voice") { Active = false }.With(PropKit.Heard("plant-open")),
            new Entity("spit voice") { Active = false }.With(PropKit.Heard("plant-spit")),
        ];
    }

    private static Entity Bomb(float gravity) => new Entity("bomb") { Layer = GameLayers.EnemyShot }
        .With(new Body { GravityFactor = gravity }, new CircleCollider { Radius = 0.3f }, new HatCayDo())
        .Holding(PropKit.Picture("bomb", order: WorldOrder.Front));

    private static Entity Seed() => new Entity("seed") { Tag = GameTags.TrapDoc, Layer = GameLayers.HeroZone }
        .With(new Body { Mass = 1, GravityFactor = 1 }, new CircleCollider { Radius = 0.2f, Trigger = true })
        .Holding(PropKit.Picture("seed", order: WorldOrder.Front));

    private static Entity GroundPlant()
    {
        var anim = new Animator(Ground);
        var mouth = ThingKit.Place("mouth", 0, 1.5f);
        var plant = new CayDuoiDat { anim = anim, hatDoc = Prefabs.Get("plants/seed"), firePoint = mouth.Transform };
        var figure = new Entity("figure").With(anim, new CayDuoiDatAnim { cayScript = plant })
            .Holding(Bud(0, 0.5f, 0)).Holding(PropKit.Picture("rosette"));
        return new Entity("ground plant") { Tag = GameTags.Enemy, Layer = GameLayers.EnemyXuyen }
            .With(new BoxCollider { Size = new Vector2(1, 1.7f), Offset = new Vector2(0, 0.85f) }, plant).Holding(figure, mouth);
    }

    /// <summary>A plant whose place is the wall it grows on.</summary>
    private static Entity WallPlant(bool looksLeft)
    {
        const float reach = 1.15f;
        const float watched = 16;
        var side = looksLeft ? -1 : 1;
        var mouth = ThingKit.Place("mouth", side * (reach + 0.9f), 0.9f);
        var far = ThingKit.Place("far", side * watched);
        var anim = new Animator(Wall);
        var plant = new CayTrenTuong
        {
            anim = anim, nhinTrai = looksLeft, startPoint = mouth.Transform, outL = far.Transform,
            quaBom = Prefabs.Get(looksLeft ? "plants/bomb" : "plants/bomb-heavy"),
        };
        var figure = new Entity("figure").With(anim, new CayTrenTuongAnim { cayScript = plant })
            .Holding(PropKit.Picture("vine")).Holding(Bud(reach, 0.1f, -45));
        return new Entity("wall plant") { Tag = GameTags.Enemy, Layer = GameLayers.EnemyXuyen }
            .With(new BoxCollider { Size = new Vector2(1.5f, 1.6f), Offset = new Vector2(side * 1.1f, 0.4f) }, plant)
            .Holding(new Entity("side") { Transform = { Scale = new Vector3(side, 1, 1) } }.Holding(figure), mouth, far);
    }
}

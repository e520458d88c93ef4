namespace Duskfable.Content;

/// <summary>Plants that spray seeds and throw bombs. Two halves of a bud turn about its stalk.</summary>
internal static class Plants
{
    private static readonly Vector2 Small = new(0.85f, 0.85f);

    private static readonly AnimatorController Ground = Moves("ground plant", "Attack", nameof(CayDuoiDatAnim.BanHat));
    private static readonly AnimatorController Wall = Moves("wall plant", "Nem", nameof(CayTrenTuongAnim.BanHat));

    public static void Register()
    {
        Prefabs.Register("plants/seed", Seed);
        // As heavy as the plant of each side reckons when it aims.
        Prefabs.Register("plants/bomb", () => Bomb(1 / 3.5f));
        Prefabs.Register("plants/bomb-heavy", () => Bomb(1 / 2.5f));
        Prefabs.Register("plants/ground", GroundPlant);
        Prefabs.Register("plants/wall-left", () => WallPlant(looksLeft: true));
        Prefabs.Register("plants/wall-right", () => WallPlant(looksLeft: false));
    }

    /// <summary>Opens, bursts out and closes; each begins where the last one ends.</summary>
    private static AnimatorController Moves(string name, string attack, string release)
    {
        const float closed = 0, open = 46, wide = 62;
        return new AnimatorController(name)
        {
            Clips =
            [
                new Clip("closed", 1.8f, Half("left", 1, new(0, closed), new(0.9f, 3, Ease.InOut), new(1.8f, closed, Ease.InOut)), Half("right", -1, new(0, closed), new(0.9f, 3, Ease.InOut), new(1.8f, closed, Ease.InOut))) { Loop = true },
                new Clip("open", 0.45f, Half("left", 1, new(0, closed), new(0.45f, open, Ease.OutBack)), Half("right", -1, new(0, closed), new(0.45f, open, Ease.OutBack)), Sound("open voice", 0)),
                new Clip("close", 0.35f, Half("left", 1, new(0, open), new(0.35f, closed, Ease.In)), Half("right", -1, new(0, open), new(0.35f, closed, Ease.In))),
                new Clip("attack", 0.8f,
                    Half("left", 1, new(0, open), new(0.3f, 16, Ease.InOut), new(0.4f, wide, Ease.Out), new(0.8f, open, Ease.InOut)),
                    Half("right", -1, new(0, open), new(0.3f, 16, Ease.InOut), new(0.4f, wide, Ease.Out), new(0.8f, open, Ease.InOut)),
                    Sound("spit voice", 0.38f),
                    ClipTrack.Resize("", new(0, Vector2.One), new(0.3f, new Vector2(1.1f, 0.88f), Ease.InOut), new(0.4f, new Vector2(0.94f, 1.12f)), new(0.8f, Vector2.One, Ease.InOut)))
                    { Events = [new(0.4f, release)] },
            ],
        }.Hold("Dong", "close").Hold("Mo", "open").Hold(attack, "attack").Loop("closed");
    }

    /// <summary>Heard as soon as it is switched on.</summary>
    private static ClipTrack Sound(string path, float at) => ClipTrack.Active(path, new(0, false), new(at + 0.01f, true));

    private static Entity[] Voices() =>
    [
        new Entity("open voice") { Active = false }.With(Things.Heard("plant-open")),
        new Entity("spit voice") { Active = false }.With(Things.Heard("plant-spit")),
    ];

    private static ClipTrack Half(string path, float side, params ClipKey<float>[] keys) => ClipTrack.Turn(path, [.. keys.Select(key => key with { Value = key.Value * side })]);

    /// <summary>The closed bud points up from where it stands.</summary>
    private static Entity[] Bud(float x, float y, float angle)
    {
        Entity Side(string name, float side)
        {
            var half = Pieces.Place(name, x, y);
            return half.Holding(new Entity("half") { Transform = { Scale = new Vector3(side * Small.X, Small.Y, 1), LocalAngles = new Vector3(0, 0, angle) } }.Holding(Things.Picture("bud")));
        }
        return [Things.Picture("throat", x, y, Pieces.Middle - 1), Side("left", -1), Side("right", 1)];
    }

    private static Entity Bomb(float gravity) => new Entity("bomb") { Layer = GameLayers.EnemyShot }
        .With(new Body { GravityFactor = gravity }, new CircleCollider { Radius = 0.3f }, new HatCayDo()).Holding(Things.Picture("bomb", order: Pieces.Front));

    private static Entity Seed() => new Entity("seed") { Tag = GameTags.TrapDoc, Layer = GameLayers.HeroZone }
        .With(new Body { Mass = 1, GravityFactor = 1 }, new CircleCollider { Radius = 0.2f, Trigger = true }, new AutoDestruct()).Holding(Things.Picture("seed", order: Pieces.Front));

    private static Entity GroundPlant()
    {
        var (anim, relay, mouth) = (new Animator(Ground), new CayDuoiDatAnim(), Pieces.Place("mouth", 0, 1.5f));
        var plant = new CayDuoiDat { anim = anim, hatDoc = Prefabs.Get("plants/seed"), firePoint = mouth.Transform };
        relay.cayScript = plant;
        return new Entity("ground plant") { Tag = GameTags.Enemy, Layer = GameLayers.EnemyXuyen }.With(new BoxCollider { Size = new Vector2(1, 1.7f), Offset = new Vector2(0, 0.85f) }, plant)
            .Holding(new Entity("figure").With(anim, relay).Holding(Bud(0, 0.5f, 0)).Holding(Voices()).Holding(Things.Picture("rosette")), mouth);
    }

    /// <summary>Its place is the wall it grows on.</summary>
    private static Entity WallPlant(bool looksLeft)
    {
        const float reach = 1.15f, watched = 16;
        var side = looksLeft ? -1 : 1;
        var (anim, relay) = (new Animator(Wall), new CayTrenTuongAnim());
        var (mouth, far) = (Pieces.Place("mouth", side * (reach + 0.9f), 0.9f), Pieces.Place("far", side * watched));
        var plant = new CayTrenTuong { anim = anim, startPoint = mouth.Transform, outL = far.Transform, nhinTrai = looksLeft, quaBom = Prefabs.Get(looksLeft ? "plants/bomb" : "plants/bomb-heavy") };
        relay.cayScript = plant;
        var figure = new Entity("figure").With(anim, relay).Holding(Things.Picture("vine")).Holding(Bud(reach, 0.1f, -45)).Holding(Voices());
        return new Entity("wall plant") { Tag = GameTags.Enemy, Layer = GameLayers.EnemyXuyen }
            .With(new BoxCollider { Size = new Vector2(1.5f, 1.6f), Offset = new Vector2(side * 1.1f, 0.4f) }, plant)
            .Holding(new Entity("side") { Transform = { Scale = new Vector3(side, 1, 1) } }.Holding(figure), mouth, far);
    }
}

namespace Duskfable.Content;

/// <summary>Gates that open for a push block, by themselves, or to a boss.</summary>
internal static class Gates
{
    private const float BlockSize = 1.4f;

    private static readonly Vector2 Raised = new(0, KeyDoors.Lift), Rebound = new(0, 0.14f);

    // ---- how they move ----

    private static readonly Clip Rises = new("open", 0.9f,
        ClipTrack.Move("bars", new(0, Vector2.Zero), new(0.9f, Raised, Ease.InOut)))
    {
        Events = [new(0, nameof(DoorAutoAnimation.MoCua)), new(0.88f, nameof(DoorAutoAnimation.MoXong))],
    };

    private static readonly Clip Falls = new("close", 0.45f,
        ClipTrack.Move("bars", new(0, Raised), new(0.3f, Vector2.Zero, Ease.InCubic), new(0.37f, Rebound), new(0.45f, Vector2.Zero)))
    {
        Events = [new(0.3f, nameof(DoorAutoAnimation.DongSap))],
    };

    private static readonly Clip Parts = new("open", 0.9f,
        Leaf("left", 1, 0.14f), Leaf("right", 1, 0.14f), ClipTrack.Solid("barrier", new(0, true), new(0.5f, false)))
    {
        Events = [new(0, nameof(Noises.Make), "gate")],
    };

    private static readonly Clip Meets = new("close", 0.9f,
        Leaf("left", 0.14f, 1), Leaf("right", 0.14f, 1), ClipTrack.Solid("barrier", new(0, false), new(0.45f, true)))
    {
        Events = [new(0.75f, nameof(Noises.Make), "door-slam"), new(0.88f, nameof(CongBoss.Closed))],
    };

    private static readonly AnimatorController
        Grille = new AnimatorController("gate") { Clips = [Rises, Falls] }.Hold("Open", "open").Hold("Close", "close"),
        Mask = new AnimatorController("boss gate") { Clips = [Parts, Meets] }.Hold("Open", "open").Hold("Close", "close");

    public static void Register()
    {
        Prefabs.Register("doors/plate-door", PlateDoor);
        Prefabs.Register("doors/plate", Plate);
        Prefabs.Register("doors/block", Block);
        Prefabs.Register("doors/gate", Gate);
        Prefabs.Register("doors/boss-gate", BossGate);
        Prefabs.Register("doors/pillar", () => new Entity("pillar").With(new Pillar()));
        Prefabs.Register("doors/frame", () => ThingKit.DoorPicture("doorway"));
    }

    private static Entity PlateDoor()
    {
        var end = ThingKit.Place("end", Raised.X, Raised.Y);
        return KeyDoors.Slab().Holding(end).With(new CuaDaDeCua { MovePosition = end.Transform }, new SlideNoise());
    }

    private static Entity Plate()
    {
        var plate = ThingKit.Picture("plate", order: WorldOrder.Middle);
        plate.Layer = GameLayers.Plate;
        return plate.With(ThingKit.Reach(0.9f, 0.4f), new CuaDaDeDaDe
        {
            NutRender = plate.Need<SpriteRenderer>(), cao = ThingKit.Sprite("plate"), thap = ThingKit.Sprite("plate-pressed"),
        });
    }

    private static Entity Block() => new Entity("block") { Tag = GameTags.PL, Layer = GameLayers.Obstacle }
        // Heavy, so that he walks behind it; what slows it down would also let it sink like a leaf.
        .With(new Body { Mass = 100, LinearDrag = 8, GravityFactor = 5, FreezeRotation = true })
        .With(new BoxCollider { Size = new Vector2(BlockSize, BlockSize), Friction = 0 })
        .With(new SlideNoise { begins = "scrape", goesOn = true, ends = "" })
        .Holding(ThingKit.Picture("block", 0, -BlockSize / 2, WorldOrder.Middle + 2));

    /// <summary>Opens for whoever comes from the left, and falls shut behind him.</summary>
    private static Entity Gate()
    {
        var anim = new Animator(Grille);
        var barrier = ThingKit.Barrier(1.2f, 3.1f);
        // Up to the bars: somebody may come back to life right before them.
        var before = ThingKit.Reach(3, 2.6f);
        var behind = ThingKit.Reach(1.2f, 2.6f);
        behind.Running = false;

        Entity Trigger(string name, float x, DoorAuto moves, Collider own, Collider other)
        {
            (moves.ThisKeyCol, moves.OtherKeyCol, moves.GateCol, moves.anim) = (own, other, barrier.Need<Collider>(), anim);
            var trigger = ThingKit.Place(name, x).With(own, moves);
            trigger.Layer = GameLayers.Zone;
            return trigger;
        }
        return new Entity("gate").With(anim, new DoorAutoAnimation()).Holding(
            ThingKit.DoorPicture("doorway"), ThingKit.DoorPicture("bars", WorldOrder.Behind + 1), barrier,
            Trigger("before", -2.1f, new DoorAuto { Key = DoorAuto.KieuTrigger.MoCua }, before, behind),
            Trigger("behind", 2.4f, new ArenaBars { Key = DoorAuto.KieuTrigger.DongCua, DelayAction = 0.1f }, behind, before));
    }

    private static Entity BossGate()
    {
        const float half = 1.36f;
        Entity Side(string name, int side)
        {
            var leaf = new Entity("side").Holding(ThingKit.Picture("mask-leaf", half, 0, WorldOrder.Behind + 1));
            leaf.Transform.Scale = new Vector3(side, 1, 1);
            return ThingKit.Place(name, -side * half).Holding(leaf);
        }
        return ThingKit.Zone("boss gate", 6, 3, new Animator(Mask), new Noises(), new CongBoss())
            .Holding(Side("left", 1), Side("right", -1), ThingKit.Barrier(2.2f, 3.6f));
    }

    private static ClipTrack Leaf(string name, float from, float to) =>
        ClipTrack.Resize(name, new(0, new Vector2(from, 1)), new(0.9f, new Vector2(to, 1), Ease.InOut));
}

namespace Duskfable.Content;

/// <summary>What the hero's foot works: doors of bamboo and levers; and what levers move.</summary>
internal static class Levers
{
    private static readonly Clip Falls = new("open", 0.5f,
        ClipTrack.Turn("door", new(0, 0), new(0.34f, -86, Ease.InCubic), new(0.42f, -80), new(0.5f, -88)),
        ClipTrack.Active("dust", new(0, false), new(0.32f, true)));

    private static readonly AnimatorController
        KickedDoor = new AnimatorController("kicked door") { Clips = [Falls] }.Hold("Open", "open"),
        Arm = new AnimatorController("lever") { Clips = [Leans("right", -1), Leans("left", 1)] }
            .Hold("TurnRight", "right").Hold("TurnLeft", "left");

    public static void Register()
    {
        Prefabs.Register("doors/kick", KickDoor);
        Prefabs.Register("doors/lever", () => Lever(new CuaDapCanGat()));
        Prefabs.Register("doors/lever-many", () => Lever(new CuaDapCanGatNhieuTarget()));
        Prefabs.Register("doors/lever-play", () => Lever(new DapActionTween()));
        Prefabs.Register("doors/bars", Bars);
        Prefabs.Register("doors/bridge", Bridge);
        Prefabs.Register("doors/notice", Notice);
    }

    private static Clip Leans(string name, int side) =>
        new(name, 0.35f, ClipTrack.Turn("arm", new(0, 0), new(0.2f, side * 58, Ease.InCubic), new(0.35f, side * 50, Ease.Out)));

    private static Entity KickDoor()
    {
        var anim = new Animator(KickedDoor);
        var barrier = ThingKit.Barrier(0.9f, 3.1f);
        var dust = PropKit.Burst("dust", 1.4f, 0.1f, (ParticleLooks.Dust with { Area = new Vector2(2.8f, 0.1f) }, 12), (ParticleLooks.WoodChips, 10));
        return ThingKit.Zone("kick door", 2.6f, 2.2f, anim, new CuaDap { Anim = anim, coll = barrier.Need<Collider>() })
            .Holding(ThingKit.DoorPicture("doorway"), ThingKit.Picture("kick-door", order: WorldOrder.Behind + 1).Named("door"), barrier, dust);
    }

    private static Entity Lever(Lever lever)
    {
        lever.animCanGat = new Animator(Arm);
        return ThingKit.Zone("lever", 1.8f, 1.6f, lever.animCanGat, lever).Holding(
            ThingKit.Picture("lever-arm", 0, 0.25f, WorldOrder.Middle).Named("arm"), ThingKit.Picture("lever-base", order: WorldOrder.Middle + 1));
    }

    /// <summary>A grille that a lever draws up.</summary>
    private static Entity Bars()
    {
        var end = ThingKit.Place("end", 0, KeyDoors.Lift);
        return ThingKit.DoorPicture("bars", WorldOrder.Behind + 1).Blocking(1.2f, 3.1f).Holding(end)
            .With(new CuaDapDiChuyen { MovePosition = end.Transform, speed = 3, delay = 0.2f }, new SlideNoise());
    }

    /// <summary>A bridge that swings in when a lever plays it: from below to where it is walked on.</summary>
    private static Entity Bridge()
    {
        var bridge = ThingKit.Picture("bridge", order: WorldOrder.Middle);
        bridge.Layer = GameLayers.Platform;
        return bridge.With(new BoxCollider { Size = new Vector2(4, 0.3f), Offset = new Vector2(2, -0.15f) }, new SlideNoise())
            .With(new Tween { kind = TweenKind.MoveBy, points = [new Vector3(0, 4, 0)], duration = 1.4f, ease = Ease.OutBack });
    }

    /// <summary>Paper that waits in the ceiling and comes down when a lever moves it, to tell what has opened out of sight.</summary>
    private static Entity Notice()
    {
        const float down = 5;
        const float cord = 0.08f;
        var size = new Vector2(5.7f, 1.2f);
        var end = ThingKit.Place("end", 0, -down);
        var paper = new SpriteRenderer { Sprite = Pictures.Find("screens/bubble"), Size = size, Order = WorldOrder.Behind + 1 };
        var words = new TextRenderer { Size = 0.42f, Colour = StageColours.Ink, Order = WorldOrder.Behind + 2 };
        return new Entity("notice")
            .With(new CuaDapDiChuyen { MovePosition = end.Transform, speed = 6 }, new SlideNoise(), new PaperSign { label = words, board = paper })
            .Holding(end, ThingKit.Cord(-size.X / 3, size.Y / 2, WorldOrder.Behind, cord), ThingKit.Cord(size.X / 3, size.Y / 2, WorldOrder.Behind, cord),
                new Entity("paper").With(paper), new Entity("words").With(words));
    }
}

namespace Duskfable.Content;

/// <summary>Doors with padlocks, and slabs of stone that want a key.</summary>
internal static class KeyDoors
{
    /// <summary>How high a slab is lifted.</summary>
    public const float Lift = 3.15f;

    private const float SlideSeconds = 1.4f;

    private static readonly ClipEvent[] Trembling = [new(0, nameof(CuaKeyRung.StartRung)), new(1.35f, nameof(CuaKeyRung.StopRung))];

    private static readonly Clip Opens = new("open", 0.75f,
        ClipTrack.Active("leaf/lock", new(0, true), new(0.3f, false)),
        ClipTrack.Resize("leaf", new(0.3f, Vector2.One), new(0.75f, new Vector2(0.1f, 1), Ease.Out)))
    {
        Events = [new(0.25f, nameof(Noises.Make), "door")],
    };

    private static readonly Clip Narrows = new("mid", SlideSeconds,
        ClipTrack.Resize("slab", new(0, Vector2.One), new(SlideSeconds, new Vector2(0.14f, 1), Ease.InOut)),
        ClipTrack.Solid("slab", new(0, true), new(1, false)))
    {
        Events = Trembling,
    };

    private static readonly AnimatorController
        Swing = new AnimatorController("door") { Clips = [Opens] }.Hold("Open", "open"),
        Slide = new AnimatorController("slab") { Clips = [Moving("up", Lift), Moving("down", -Lift), Narrows] }
            .Hold("Up", "up").Hold("Down", "down").Hold("Mid", "mid");

    public static void Register()
    {
        Prefabs.Register("doors/plain", () => Padlocked(Door.LockEnum.KoKhoa));
        Prefabs.Register("doors/green", () => Padlocked(Door.LockEnum.KhoaXanh, "green"));
        Prefabs.Register("doors/red", () => Padlocked(Door.LockEnum.KhoaDo, "red"));
        Prefabs.Register("doors/purple", () => Padlocked(Door.LockEnum.KhoaTim, "purple"));
        Prefabs.Register("doors/yellow", () => Padlocked(Door.LockEnum.KhoaVang, "yellow"));
        Prefabs.Register("doors/slab", () => Sliding(new CuaKeyNew()));
        Prefabs.Register("doors/slab-self", () => Sliding(new CuaKeyZeus { loaiCua = CuaKey.Loai.down }));
    }

    /// <summary>A slab of stone in the way.</summary>
    public static Entity Slab() => ThingKit.DoorPicture("slab", WorldOrder.Behind + 1).Blocking(1.3f, 3);

    private static Entity Padlocked(Door.LockEnum kind, string colour = "")
    {
        var anim = new Animator(Swing);
        var barrier = ThingKit.Barrier(1.5f, 3.1f);
        var lockPlace = ThingKit.Place("lock", 0.8f, 1.45f);
        var door = new Door { loaiKhoa = kind, Anim = anim, coll = barrier.Need<Collider>(), BungPos = lockPlace.Transform };
        if (colour.Length > 0)
        {
            lockPlace.Holding(ThingKit.Picture($"padlock-{colour}", order: WorldOrder.Behind + 2));
            door.KhoaBung = Burst(colour);
        }
        var zone = ThingKit.Zone("door", 4.4f, 2.6f, anim, new Noises(), door);
        if (kind != Door.LockEnum.KoKhoa)
            zone.With(new PatientZone());
        return zone.Holding(ThingKit.DoorPicture("doorway"), ThingKit.Picture("leaf", -0.83f, 0, WorldOrder.Behind + 1).Holding(lockPlace), barrier);
    }

    /// <summary>The lock springs off and falls to the ground.</summary>
    private static Entity Burst(string colour) => new Entity("lock").With(EffectPrefabs.Burst(new ParticleLook
    {
        Shapes = [$"doors/padlock-{colour}"], Colours = [Color.White, Color.White, Color.White, Color.White, Color.Transparent],
        Size = 1.1f, Life = 4, Speed = 5.5f, Direction = 120, Spread = 20, Gravity = 22, Spin = (-260, -160),
        Touches = 1 << GameLayers.Default, Bounce = 0.3f,
    }, 1)).Holding(new Entity("sparks").With(EffectPrefabs.Burst(ParticleLooks.Sparks, 8)));

    private static Entity Sliding(CuaKey door)
    {
        door.Anim = new Animator(Slide);
        door.loaiKhoa = CuaKey.LockEnum.CoKhoa;
        return ThingKit.Zone("slab door", 4.2f, 2.6f, door.Anim, new CuaKeyRung(), door, new PatientZone())
            .Holding(ThingKit.DoorPicture("doorway"), Slab().Holding(ThingKit.Picture("keyhole", 0, 0.92f, WorldOrder.Behind + 2)));
    }

    private static Clip Moving(string name, float way) =>
        new(name, SlideSeconds, ClipTrack.Move("slab", new(0, Vector2.Zero), new(SlideSeconds, new Vector2(0, way), Ease.InOut)))
        {
            Events = Trembling,
        };
}

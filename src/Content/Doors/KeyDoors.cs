/*
 * Builds two families of doors: Padlocked ones, whose leaf narrows out of the way, and Slab ones,
 * whose stone is lifted, lowered or narrowed. The caller picks the lock kind or hands over a ready
 * door component, and the builder adds animator, zone, pictures and colliders. The animator
 * controllers are shared by the doors of a family, while the Animator is new for each entity.
 * Clips find their parts by name, so "leaf/lock" and "slab" have to match the names and nesting
 * given in the builders.
 */
namespace Duskfable.Content;

/// <summary>Doors with padlocks, and slabs of stone that want a key.</summary>
internal static class KeyDoors
{
    /// <summary>How high a slab is lifted.</summary>
    public const float Lift = 3.15f;

    /// <summary>
    /// The lock disappears at 0.3 s, and from that moment the leaf shrinks to a tenth of its width
    /// until 0.75 s. The event at 0.25 s calls Make by name, which is why the door entity also
    /// carries Noises.
    /// </summary>
    private static readonly AnimatorController Swing = new AnimatorController("door")
    {
        Clips =
        [
            new Clip("open", 0.75f,
                ClipTrack.Active("leaf/lock", new(0, true), new(0.3f, false)),
                ClipTrack.Resize("leaf", new(0.3f, Vector2.One), new(0.75f, new Vector2(0.1f, 1), Ease.Out))) { Events = [new(0.25f, nameof(Noises.Make), "door")] },
        ],
    }.Hold("Open", "open");

    /// <summary>
    /// In "mid" the slab stops being solid at 1 s, while it is still narrowing until 1.4 s, so the
    /// way is free before the picture has settled.
    /// </summary>
    private static readonly AnimatorController Slide = new AnimatorController("slab")
    {
        Clips =
        [
            Moving("up", new Vector2(0, Lift)),
            Moving("down", new Vector2(0, -Lift)),
            new Clip("mid", 1.4f,
                ClipTrack.Resize("slab", new(0, Vector2.One), new(1.4f, new Vector2(0.14f, 1), Ease.InOut)),
                ClipTrack.Solid("slab", new(0, true), new(1, false))) { Events = Trembling },
        ],
    }.Hold("Up", "up").Hold("Down", "down").Hold("Mid", "mid");

    /// <summary>
    /// Shared by the three slab clips, which last 1.4 s. The stop comes at 1.35 s, so a clip made
    /// shorter than that would leave out the end of the trembling.
    /// </summary>
    private static ClipEvent[] Trembling => [new(0, nameof(CuaKeyRung.StartRung)), new(1.35f, nameof(CuaKeyRung.StopRung))];

    public static void Register()
    {
        Prefabs.Register("doors/plain", () => Padlocked(Door.LockEnum.KoKhoa));
        Prefabs.Register("doors/green", () => Padlocked(Door.LockEnum.KhoaXanh, "green"));
        Prefabs.Register("doors/red", () => Padlocked(Door.LockEnum.KhoaDo, "red"));
        Prefabs.Register("doors/purple", () => Padlocked(Door.LockEnum.KhoaTim, "purple"));
        Prefabs.Register("doors/yellow", () => Padlocked(Door.LockEnum.KhoaVang, "yellow"));
        Prefabs.Register("doors/slab", () => Slab(new CuaKeyNew { loaiKhoa = CuaKey.LockEnum.CoKhoa }));
        Prefabs.Register("doors/slab-self", () => Slab(new CuaKeyZeus { loaiKhoa = CuaKey.LockEnum.CoKhoa, loaiCua = CuaKey.Loai.down }));
    }

    /// <summary>
    /// An empty colour means no padlock picture and no KhoaBung. The lock place is made all the
    /// same, because the "open" clip addresses it and BungPos points to it.
    /// </summary>
    private static Entity Padlocked(Door.LockEnum kind, string colour = "")
    {
        var (anim, barrier, lockPlace) = (new Animator(Swing), Pieces.Barrier(1.5f, 3.1f), Pieces.Place("lock", 0.8f, 1.45f));
        var door = new Door { loaiKhoa = kind, Anim = anim, coll = barrier.Need<Collider>(), BungPos = lockPlace.Transform };
        if (colour.Length > 0)
        {
            lockPlace.Holding(Pieces.Picture($"padlock-{colour}", order: Pieces.Behind + 2));
            door.KhoaBung = Burst(colour);
        }
        // The lock hangs under the leaf, which gives the path "leaf/lock" and lets it shrink with
        // the leaf. Its 0.8 against the leaf's -0.83 puts it almost at the door's middle. No clip
        // touches the barrier; Door has its collider as coll.
        return new Entity("door") { Layer = GameLayers.Zone }.With(Pieces.Reach(4.4f, 2.6f), anim, new Noises(), door)
            .Holding(Pieces.Picture("doorway"), Pieces.Picture("leaf", -0.83f, 0, Pieces.Behind + 1).Holding(lockPlace), barrier);
    }

    /// <summary>The lock springs off and falls to the ground.</summary>
    private static Entity Burst(string colour) => new Entity("lock").With(Effects.Burst(new ParticleLook
    {
        Shapes = [$"doors/padlock-{colour}"], Colours = [Color.White, Color.White, Color.White, Color.White, Color.Transparent],
        Size = 1.1f, Life = 4, Speed = 5.5f, Direction = 120, Spread = 20, Gravity = 22, Spin = (-260, -160), Touches = 1 << GameLayers.Default, Bounce = 0.3f,
    }, 1)).Holding(new Entity("sparks").With(Effects.Burst(Looks.Sparks, 8)));

    private static Entity Slab(CuaKey door)
    {
        door.Anim = new Animator(Slide);
        var slab = Pieces.Picture("slab", order: Pieces.Behind + 1).Holding(Pieces.Picture("keyhole", 0, 0.92f, Pieces.Behind + 2));
        (slab.Tag, slab.Layer) = (GameTags.TuongReu, GameLayers.Obstacle);
        // The collider sits on the slab itself, so it travels with the picture when a clip moves
        // it. It reaches from 0 to 3, and Lift is 3.15, so a lifted slab clears its own height by
        // 0.15.
        slab.With(new BoxCollider { Size = new Vector2(1.3f, 3), Offset = new Vector2(0, 1.5f), Friction = 0 });
        return new Entity("slab door") { Layer = GameLayers.Zone }.With(Pieces.Reach(4.2f, 2.6f), door.Anim, new CuaKeyRung(), door)
            .Holding(Pieces.Picture("doorway"), slab);
    }

    private static Clip Moving(string name, Vector2 way) =>
        new(name, 1.4f, ClipTrack.Move("slab", new(0, Vector2.Zero), new(1.4f, way, Ease.InOut))) { Events = Trembling };
}

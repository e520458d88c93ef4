/*
 * Builds barriers that break open: clay with a coloured seal, and two kinds of boards. Tunnel
 * makes the solid body with its noises and its sleeping shards, and SealedClay and Boards put the
 * visible part on it. The controllers from Broken wake the shards and sound the break on "Hit" or
 * "Open". The clay has a second animator on its inner "door" entity, for the crack and the seal.
 */
namespace Duskfable.Content;

/// <summary>What bars a tunnel until it is broken by shots: clay with a seal, and boards.</summary>
internal static class Tunnels
{
    /// <summary>
    /// These are clip paths as well as entity names. The pictures would otherwise be called "clay"
    /// and "seal-green", so Named is needed for the clips to find them.
    /// </summary>
    private const string Wall = "wall", Seal = "seal";

    /// <summary>
    /// Blinking shows the seal for 0.18 s of every 0.3 s and may be left while it is hidden. That
    /// is why the clips made by Show first switch it on again.
    /// </summary>
    private static readonly AnimatorController Colours = new AnimatorController("sealed clay")
    {
        Clips =
        [
            new Clip("crack", 0.2f, ClipTrack.Picture(Wall, new ClipKey<string>(0, "doors/clay-cracked")), Shake(Wall)),
            new Clip("blink", 0.3f, ClipTrack.Active(Seal, new(0, true), new(0.18f, false))) { Loop = true },
            Show("green"), Show("red"),
        ],
    }.Once("Vo", "crack").Loop("blink", "NhapNhay").Loop("green", "Xanh").Loop("red");

    private static readonly AnimatorController Clay = Broken("jar-break"), Wood = Broken("crate-break");

    private static AnimatorController Broken(string sound) => new AnimatorController("broken tunnel")
    {
        Clips = [new Clip("break", 1, ClipTrack.Active("shards", new ClipKey<bool>(0, true))) { Events = [new(0, nameof(Noises.Make), sound)] }],
    }.Hold("Hit", "break").Hold("Open", "break");

    public static void Register()
    {
        Prefabs.Register("doors/clay", SealedClay);
        Prefabs.Register("doors/boards-old", () =>
        {
            var door = new HamMo { cuaHam1 = Pieces.Sprite("boards-cracked") };
            return Boards(picture => door.CuaHam = picture).With(new Animator(Wood), door);
        });
        Prefabs.Register("doors/boards", () =>
        {
            // The animator is kept in a variable because HamMo2 needs it as a field too, and it
            // must be the one that is put on the entity.
            var (door, anim) = (new HamMo2 { cuaHamVo = Pieces.Sprite("boards-cracked") }, new Animator(Wood));
            door.anim = anim;
            return Boards(picture => door.CuaHam = picture).With(anim, door);
        });
    }

    private static Entity SealedClay()
    {
        // The inner entity carries Colours because its paths, "wall" and "seal", start there,
        // while the outer animator looks for "shards" beside it.
        var door = new Entity("door").With(new Animator(Colours)).Holding(Pieces.Picture("clay", order: Pieces.Middle).Named(Wall), Pieces.Picture("seal-green", 0, 1.1f, Pieces.Middle + 1).Named(Seal));
        return Tunnel(Looks.Porcelain).With(new Animator(Clay), new HamLon { CuaHam = door }).Holding(door);
    }

    /// <summary>
    /// Hands the boards' renderer to the caller through use, before the door is attached, so that
    /// each door type can store it in its own CuaHam and one builder serves both.
    /// </summary>
    private static Entity Boards(Action<SpriteRenderer> use)
    {
        var boards = Pieces.Picture("boards", order: Pieces.Middle);
        use(boards.Need<SpriteRenderer>());
        return Tunnel(Looks.WoodChips).Holding(boards);
    }

    /// <summary>
    /// The shards start inactive and are switched on by the "break" clip; the dust is their child
    /// and comes with them. Noises is here because that clip calls Make. The box's offset is half
    /// its height, so it stands on the ground.
    /// </summary>
    private static Entity Tunnel(ParticleLook shards) => new Entity("tunnel") { Tag = GameTags.TuongReu, Layer = GameLayers.Obstacle }
        .With(new BoxCollider { Size = new Vector2(1.4f, 3.1f), Offset = new Vector2(0, 1.55f), Friction = 0 }, new Noises())
        .Holding(new Entity("shards") { Active = false, Transform = { LocalPosition = new Vector3(0, 1.5f, 0) } }
            .With(Effects.Burst(shards with { Area = new Vector2(1, 2.6f) }, 26)).Holding(new Entity("dust").With(Effects.Burst(Looks.Dust with { Area = new Vector2(1, 2.6f) }, 10))));

    /// <summary>The seal has turned round and shows its other side, at once: whoever throws goes by its colour.</summary>
    private static Clip Show(string colour) => new(colour, 0.3f, ClipTrack.Active(Seal, new ClipKey<bool>(0, true)),
        ClipTrack.Picture(Seal, new ClipKey<string>(0, $"doors/seal-{colour}")), ClipTrack.Resize(Seal, new(0, new Vector2(0.1f, 1)), new(0.3f, Vector2.One, Ease.OutBack)));

    /// <summary>
    /// The keys are places, not shifts, and begin and end at zero, where the wall stands. A wall
    /// built elsewhere would jump. The last key is at 0.2 s, the length of "crack".
    /// </summary>
    private static ClipTrack Shake(string path) =>
        ClipTrack.Move(path, new(0, Vector2.Zero), new(0.05f, new Vector2(0.08f, 0)), new(0.1f, new Vector2(-0.06f, 0)), new(0.2f, Vector2.Zero));
}

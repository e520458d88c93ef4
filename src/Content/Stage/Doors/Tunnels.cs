namespace Duskfable.Content;

/// <summary>What bars a tunnel until it is broken by shots: clay with a seal, and boards.</summary>
internal static class Tunnels
{
    private const string Wall = "wall";
    private const string Seal = "seal";

    private static readonly Vector2 Opening = new(1, 2.6f);

    // ---- how they move ----

    private static readonly Clip Cracks = new("crack", 0.2f,
        ClipTrack.Picture(Wall, new ClipKey<string>(0, "doors/clay-cracked")),
        ClipTrack.Move(Wall,
            new(0, Vector2.Zero), new(0.05f, new Vector2(0.08f, 0)), new(0.1f, new Vector2(-0.06f, 0)), new(0.2f, Vector2.Zero)));

    private static readonly Clip Blinks = new("blink", 0.3f, ClipTrack.Active(Seal, new(0, true), new(0.18f, false))) { Loop = true };

    private static readonly AnimatorController
        SealMoves = new AnimatorController("sealed clay") { Clips = [Cracks, Blinks, Shows("green"), Shows("red")] }
            .Once("Vo", "crack").Loop("blink", "NhapNhay").Loop("green", "Xanh").Loop("red"),
        Clay = Breaks("jar-break"), Wood = Breaks("crate-break");

    public static void Register()
    {
        Prefabs.Register("doors/clay", SealedClay);
        Prefabs.Register("doors/boards", () => Boards("boards"));
        Prefabs.Register("doors/boards-old", OldBoards);
    }

    /// <summary>The seal has turned round and shows its other side, at once: whoever throws goes by its colour.</summary>
    private static Clip Shows(string colour) => new(colour, 0.3f,
        ClipTrack.Active(Seal, new ClipKey<bool>(0, true)), ClipTrack.Picture(Seal, new ClipKey<string>(0, $"doors/seal-{colour}")),
        ClipTrack.Resize(Seal, new(0, new Vector2(0.1f, 1)), new(0.3f, Vector2.One, Ease.OutBack)));

    private static AnimatorController Breaks(string sound)
    {
        var breaks = new Clip("break", 1, ClipTrack.Active("shards", new ClipKey<bool>(0, true)))
        {
            Events = [new(0, nameof(Noises.Make), sound)],
        };
        return new AnimatorController("broken tunnel") { Clips = [breaks] }.Hold("Hit", "break").Hold("Open", "break");
    }

    private static Entity SealedClay()
    {
        var door = new Entity("door").With(new Animator(SealMoves)).Holding(
            ThingKit.Picture("clay", order: WorldOrder.Middle).Named(Wall), ThingKit.Picture("seal-green", 0, 1.1f, WorldOrder.Middle + 1).Named(Seal));
        return Tunnel(ParticleLooks.Porcelain).With(new Animator(Clay), new HamLon { CuaHam = door }).Holding(door);
    }

    /// <summary>What stands in a passage until it is broken; its second drawing, with "-cracked", shows that it will give way.</summary>
    public static Entity Boards(string picture, string folder = "doors")
    {
        var boards = ThingKit.Picture(picture, order: WorldOrder.Middle, folder: folder);
        var anim = new Animator(Wood);
        return Tunnel(ParticleLooks.WoodChips).Holding(boards)
            .With(anim, new HamMo2 { CuaHam = boards.Need<SpriteRenderer>(), cuaHamVo = ThingKit.Sprite(picture + "-cracked", folder), anim = anim });
    }

    private static Entity OldBoards()
    {
        var boards = ThingKit.Picture("boards", order: WorldOrder.Middle);
        return Tunnel(ParticleLooks.WoodChips).Holding(boards)
            .With(new Animator(Wood), new HamMo { CuaHam = boards.Need<SpriteRenderer>(), cuaHam1 = ThingKit.Sprite("boards-cracked") });
    }

    private static Entity Tunnel(ParticleLook shards) => new Entity("tunnel").Blocking(1.4f, 3.1f).With(new Noises())
        .Holding(PropKit.Burst("shards", 0, 1.5f, (shards with { Area = Opening }, 26), (ParticleLooks.Dust with { Area = Opening }, 10)));
}

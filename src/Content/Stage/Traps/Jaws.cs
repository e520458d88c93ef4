namespace Duskfable.Content;

/// <summary>Traps that catch the hero: bear traps and cages.</summary>
internal static class Jaws
{
    private const float Falls = 9;

    private static readonly Vector2 Above = new(0, Falls), Gone = new(0, Falls + 4);

    private static readonly ClipKey<float>[]
        Snap = [new(0, 0), new(0.09f, -74, Ease.In), new(0.16f, -66)],
        Burst = [new(0, -66), new(0.12f, 12, Ease.Out), new(0.3f, 0)];

    // ---- how they move ----

    private static readonly Clip Bites = new("hit", 0.16f, Jaw("left", Snap), Jaw("right", Snap));

    private static readonly Clip Breaks = new("break", 2.6f,
        Jaw("left", Burst), Jaw("right", Burst), Fade("left/jaw"), Fade("right/jaw"), Fade("base"));

    /// <summary>The cage lets go by itself after two seconds.</summary>
    private static readonly Clip Holds = new("hit", 2.1f, ClipTrack.Resize("plate", new(0, Vector2.One), new(0.1f, new Vector2(1, 0.5f))))
    {
        Events = [new(2, nameof(TrapLong.TrapBreak))],
    };

    private static readonly Clip Lifts = new("break", 2.6f,
        ClipTrack.Move("lift", new(0, Vector2.Zero), new(1.1f, new Vector2(0, Falls + 3), Ease.Out)), Fade("plate"));

    private static readonly Clip Pierces = new("pierce", 3,
        ClipTrack.Move("cage", new(0, Above), new(0.3f, Vector2.Zero, Ease.InCubic), new(2.2f, Vector2.Zero), new(3, Gone, Ease.In)),
        Wall("left wall"), Wall("right wall"),
        ClipTrack.Move("spear",
            new(0.3f, Above), new(0.75f, new Vector2(0, 1.3f), Ease.InCubic), new(2, new Vector2(0, 1.5f)), new(2.8f, Gone, Ease.In)))
    {
        Events = [new(0.75f, nameof(TrapLongLinh.Xien))],
    };

    private static readonly AnimatorController
        JawMoves = new AnimatorController("bear trap") { Clips = [Bites, Breaks] }.Hold("Hit", "hit").Hold("Break", "break"),
        CageMoves = new AnimatorController("cage trap") { Clips = [Holds, Lifts] }.Hold("Hit", "hit").Hold("Break", "break"),
        SpearMoves = new AnimatorController("spear cage") { Clips = [Pierces] }.Hold("Go", "pierce").Start("Go", 1);

    public static void Register()
    {
        Prefabs.Register("traps/bear", () => BearTrap(new TrapBayGauMoi()));
        Prefabs.Register("traps/bear-old", () => BearTrap(new TrapBayGau()));
        Prefabs.Register("traps/cage", CageTrap);
        Prefabs.Register("traps/spear-cage", SpearCage);
        Prefabs.Register("traps/hung-cage", HungCage);
        Prefabs.Register("traps/pack", () => new Entity("pack").With(new Pack()));
    }

    private static Entity BearTrap(HoldingTrap trap)
    {
        trap.anim = new Animator(JawMoves);
        Entity Side(string name, int side) =>
            new Entity(name) { Transform = { Scale = new Vector3(side, 1, 1) } }.Holding(ThingKit.Picture("jaw", order: WorldOrder.Front));
        return new Entity("bear trap") { Layer = GameLayers.Trap }.With(ThingKit.Reach(0.9f, 0.4f), trap.anim, trap)
            .Holding(ThingKit.Picture("jaw-base", order: WorldOrder.Front).Named("base"), Side("left", 1), Side("right", -1));
    }

    private static Entity CageTrap()
    {
        var cage = ThingKit.Place("cage", Above.X, Above.Y)
            .With(new Body { GravityFactor = 4, FreezeRotation = true, FreezeX = true })
            .With(new BoxCollider { Size = new Vector2(1.8f, 3), Offset = new Vector2(0, 1.5f) }, new TrapLongCaiLong())
            .Holding(ThingKit.Picture("cage", order: WorldOrder.Front));
        cage.Active = false;
        cage.Layer = GameLayers.Debris;

        var trap = new TrapLong { anim = new Animator(CageMoves), CaiLong = cage };
        return new Entity("cage trap") { Layer = GameLayers.Trap }.With(ThingKit.Reach(0.9f, 0.4f), trap.anim, trap)
            .Holding(ThingKit.Picture("plate-trap", order: WorldOrder.Middle).Named("plate"), ThingKit.Place("lift").Holding(cage));
    }

    /// <summary>Comes down as soon as it is switched on: it belongs to a release.</summary>
    private static Entity SpearCage()
    {
        var spear = ThingKit.Picture("spear", Above.X, Above.Y, WorldOrder.Front + 1);
        return new Entity("spear cage").With(new Animator(SpearMoves), new TrapLongLinh { dauGiao = spear.Transform })
            .Holding(ThingKit.Picture("cage", Above.X, Above.Y, WorldOrder.Front), spear, Bars("left wall", -1), Bars("right wall", 1));
    }

    /// <summary>Shows where a spear cage will fall, until that takes its place.</summary>
    private static Entity HungCage() => new Entity("hung cage").Holding(
        ThingKit.Rope(Above.X, Above.Y + 3), ThingKit.Picture("cage", Above.X, Above.Y, WorldOrder.Front),
        ThingKit.Picture("spear", Above.X, Above.Y, WorldOrder.Front + 1));

    /// <summary>Holds whoever is inside while the cage is down.</summary>
    private static Entity Bars(string name, int side)
    {
        var wall = ThingKit.Barrier(0.2f, 3, side).Named(name);
        wall.Need<Collider>().Running = false;
        return wall;
    }

    private static ClipTrack Wall(string name) => ClipTrack.Solid(name, new(0, false), new(0.3f, true), new(2.2f, false));
    private static ClipTrack Jaw(string side, ClipKey<float>[] angles) => ClipTrack.Turn(side + "/jaw", angles);
    private static ClipTrack Fade(string path) => ClipTrack.Colour(path, new(1.6f, Color.White), new(2.6f, Color.Transparent));
}

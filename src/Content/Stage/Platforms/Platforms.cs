namespace Duskfable.Content;

/// <summary>Ground that moves, gives way or lets through, and blocks that wake at a touch.</summary>
internal static class Platforms
{
    /// <summary>Who stands on the stone is more than 1.5 above its entity.</summary>
    private static readonly Vector2 Above = new(0, 1), Sunk = new(0, -2.2f);

    // ---- how they move ----

    private static readonly Clip
        Rests = new("rest", 1, ClipTrack.Move("stone", new ClipKey<Vector2>(0, Above))),
        Sinks = new("down", 0.6f, ClipTrack.Move("stone", new(0, Above), new(0.6f, Sunk, Ease.In))),
        Rises = new("up", 0.5f, ClipTrack.Move("stone", new(0, Sunk), new(0.5f, Above, Ease.OutBack)));

    private static readonly Clip Opens = new("open", 0.5f,
        ClipTrack.Resize("picture",
            new(0, Vector2.One), new(0.1f, new Vector2(1.2f, 0.75f)), new(0.25f, new Vector2(0.9f, 1.15f)), new(0.5f, Vector2.One)))
    {
        Events = [new(0.2f, nameof(TouchBlock.ShowGift))],
    };

    private static readonly Clip Turns = new("turn", 2.4f,
        ClipTrack.Turn("", new(0, -4), new(1.2f, 4, Ease.InOut), new(2.4f, -4, Ease.InOut)))
    {
        Loop = true, Events = [new(1.2f, nameof(StepFlip.Flip))],
    };

    private static readonly AnimatorController
        StoneMoves = new AnimatorController("sinking stone") { Clips = [Rests, Sinks, Rises] }
            .Hold("Down", "down").Hold("Up", "up").Loop("rest"),
        BlockMoves = new AnimatorController("block") { Clips = [Opens] }.Once("Open", "open").Start("Open", 1),
        VaneMoves = new AnimatorController("vane") { Clips = [Turns] }.Loop("turn");

    public static void Register()
    {
        Prefabs.Register("platforms/shuttle", Shuttle);
        Prefabs.Register("platforms/lamp", Lamp);
        Prefabs.Register("platforms/walker", Walker);
        Prefabs.Register("platforms/mat", Mat);
        Prefabs.Register("platforms/blind", Blind);
        Prefabs.Register("platforms/paper-moon", PaperMoon);
        Prefabs.Register("platforms/sinking-stone", SinkingStone);
        Prefabs.Register("platforms/sliding-ground", () => SlidingGround("sliding-ground"));
        Prefabs.Register("platforms/woven-ground", () => SlidingGround("woven-ground"));
        Prefabs.Register("platforms/health-block", () => Block(new CucMau(), "block-health", GameTags.CucMau, "gem"));
        Prefabs.Register("platforms/power-block", PowerBlock);
        Prefabs.Register("platforms/vane", () => ThingKit.Picture("kite").With(new Animator(VaneMoves), new StepFlip()));
    }

    private static Entity Shuttle()
    {
        var end = ThingKit.Place("end", 6);
        var deck = PictureRow.Deck(WorldOrder.Middle);
        return Ground("platform", deck.Size).With(deck, new MovingPlatform { MovePosition = end.Transform }).Holding(end);
    }

    /// <summary>A lantern at the edge of a raft, its "target": it rides along.</summary>
    private static Entity Lamp()
    {
        const float size = 0.6f;
        var lantern = Prefabs.Build("scenery/lantern")!;
        lantern.Transform.LocalPosition = new Vector3(1.15f, 0.2f, 0);
        lantern.Transform.Scale = new Vector3(size, size, 1);
        return new Entity("lamp").With(new FollowTarget()).Holding(lantern);
    }

    private static Entity Walker()
    {
        var end = ThingKit.Place("end", 6);
        return new Entity("walker").With(new EnemyOnGround { MovePosition = end.Transform, speed = 0.7f })
            .Holding(ThingKit.Picture("tortoise", order: WorldOrder.Middle), end);
    }

    private static Entity Mat() => Ground("mat", new Vector2(3, 0.3f)).With(new LonQua())
        .Holding(ThingKit.Picture("mat", -1.5f, 0.15f, WorldOrder.Middle), ThingKit.Thread(-1.15f, 0.2f), ThingKit.Thread(1.1f, 0.2f));

    /// <summary>The same, hung up in a passage: only a dash gets through.</summary>
    private static Entity Blind() => ThingKit.Picture("blind", order: WorldOrder.Middle).Blocking(0.5f, 3.2f).With(new LonQua());

    /// <summary>A moon on its nail, as high as a house, that bars the way up to the sky. Blades open it, and a dash goes through.</summary>
    private static Entity PaperMoon()
    {
        const float foot = -0.6f; // the ground hides its lower edge, so that the hole is where he walks
        var (whole, torn) = (Hung("paper-moon"), Hung("paper-moon-hole").Hidden());
        var scraps = EffectPrefabs.Burst(ParticleLooks.Scraps with { Tints = [StageColours.Cream, StageColours.Halo], Area = new Vector2(0.4f, 2) }, 14);
        scraps.PlayOnStart = false;
        var tears = ThingKit.Sound("shoji");
        return new Entity("paper moon").Blocking(0.5f, 30)
            .With(tears, new PaperWall { whole = whole, torn = torn, scraps = scraps, tears = tears }).Holding(whole, torn, ThingKit.Place("scraps", 0, 1.4f).With(scraps));

        static Entity Hung(string picture) => ThingKit.Picture(picture, 0, foot, WorldOrder.Behind, "ember-road");
    }

    private static Entity SinkingStone()
    {
        var anim = new Animator(StoneMoves);
        var collider = new BoxCollider { Size = new Vector2(1.9f, 0.6f), Offset = Above - new Vector2(0, 0.3f) };
        return new Entity("sinking stone") { Layer = GameLayers.Platform }.With(collider, anim, new DaTut { anim = anim, colli = collider })
            .Holding(ThingKit.Picture("sinking-stone", Above.X, Above.Y).Named("stone"));
    }

    private static Entity SlidingGround(string picture)
    {
        var end = ThingKit.Place("end", 0, -4);
        return Ground("sliding ground", new Vector2(4, 0.7f), -0.35f)
            .With(new DatTut { EndPos = end.Transform }, new SlideNoise { begins = "debris", ends = "" })
            .Holding(ThingKit.Picture(picture, order: WorldOrder.Middle), end);
    }

    private static Entity PowerBlock() => Block(new CucSpin(), "block-power", GameTags.CucSpin, "scroll");

    private static Entity Block(TouchBlock block, string picture, string tag, string gift)
    {
        var reward = ThingKit.Place("gift", 0, 1.5f)
            .With(new CircleCollider { Radius = 0.5f, Trigger = true }).Holding(Pickups.Shining(gift, "stage"));
        reward.Active = false;
        reward.Tag = tag;
        reward.Layer = GameLayers.Pickup;
        block.gift = reward;
        return Ground("block", new Vector2(0.84f, 0.84f), 0.42f).With(new Animator(BlockMoves) { Running = false }, block)
            .Holding(ThingKit.Picture(picture, order: WorldOrder.Middle + 1).Named("picture"), reward);
    }

    private static Entity Ground(string name, Vector2 size, float y = 0) =>
        new Entity(name) { Layer = GameLayers.Platform }.With(new BoxCollider { Size = size, Offset = new Vector2(0, y) });
}

namespace Duskfable.Content;

/// <summary>What gives way to blades, and what comes down by itself.</summary>
internal static class Breakables
{
    private const float Drop = 5.6f;
    /// <summary>So long after the beginning a head of stone or clay has come down.</summary>
    private const float Down = 1.95f;

    /// <summary>Where one stands on a head of clay, above its foot.</summary>
    private const float HatHeight = 1.9f;

    private static readonly Vector2 Pressed = new(1.12f, 0.8f), Up = new(0, Drop), Shiver = new(0.08f, 0);

    // ---- how they move ----

    private static readonly Clip Shaken = new("shake", 0.26f,
        ClipTrack.Move("rock",
            new(0, Vector2.Zero), new(0.05f, Shiver), new(0.11f, -Shiver), new(0.18f, Shiver / 2), new(0.26f, Vector2.Zero)),
        ClipTrack.Picture("rock", new ClipKey<string>(0, "things/rock-cracked")));

    private static readonly Clip Crumbles = new("crumble", 0.5f,
        ClipTrack.Active("burst", new ClipKey<bool>(0, true)),
        ClipTrack.Resize("rock", new(0, Vector2.One), new(0.3f, new Vector2(1.15f, 0.3f), Ease.In)),
        ClipTrack.Colour("rock", new(0.05f, Color.White), new(0.3f, Color.Transparent)));

    private static readonly Clip Gives = new("lean", 0.2f,
        ClipTrack.Resize("basket", new(0, Vector2.One), new(0.2f, Pressed, Ease.OutBack)),
        ClipTrack.Active("creak", new(0, false), new(0.01f, true)));

    private static readonly Clip Straightens = new("stand", 0.4f,
        ClipTrack.Resize("basket", new(0, Pressed), new(0.4f, Vector2.One, Ease.OutBack)));

    private static readonly Clip Falls = new("fall", 1.5f,
        ClipTrack.Turn("pillar",
            new(0, 0), new(0.25f, 3, Ease.Out), new(1.15f, -90, Ease.InCubic), new(1.25f, -86, Ease.Out), new(1.35f, -90, Ease.In)))
    {
        Events =
        [
            new(0, nameof(AudioParticleAndRung.SapNhaChayMau)),
            new(1.15f, nameof(AudioParticleAndRung.PlayAll)),
            new(1.4f, nameof(AudioParticleAndRung.SapXong)),
        ],
    };

    private static readonly AnimatorController
        Rock = new AnimatorController("rock") { Clips = [Shaken, Crumbles] }.Final("Die", "crumble").Once("Hit", "shake"),
        Basket = new AnimatorController("basket") { Clips = [Gives, Straightens] }.Loop("lean", "Hit").Loop("stand"),
        Pillar = new AnimatorController("pillar") { Clips = [Falls] }.Final("Action", "fall"),
        Head = new AnimatorController("stone head") { Clips = [Stamps(0.45f, 1)] }.Loop("stamp"),
        Hatted = new AnimatorController("clay head") { Clips = [Stamps(1.2f, 1.7f)] }.Loop("stamp");

    public static void Register()
    {
        Prefabs.Register("breakables/crate", Crate);
        Prefabs.Register("breakables/rock", SlashedRock);
        Prefabs.Register("breakables/rock-alive", FoughtRock);
        Prefabs.Register("breakables/basket", LeanedOn);
        Prefabs.Register("breakables/pillar", FallingPillar);
        Prefabs.Register("breakables/stone-head", () => StampingHead(PropKit.Sprite("stone-head"), Head));
        Prefabs.Register("breakables/clay-head", ClayHead);
    }

    /// <summary>Crates and jars are as high as a hand: what a standing hero throws must not fly over them.</summary>
    public static BoxCollider Reachable => new() { Size = new Vector2(0.95f, 1.6f), Offset = new Vector2(0, 0.8f) };

    private static Entity Crate() => new Entity("crate") { Tag = GameTags.ThungGo, Layer = GameLayers.Prop }
        .With(Reachable, new ThungGo()).Holding(PropKit.Picture("crate"));

    // ---- rocks that fill a passage ----

    private static Entity SlashedRock()
    {
        var anim = new Animator(Rock);
        return Boulder(GameTags.DaCanDuong, GameLayers.Obstacle, anim, new DaCanDuong { anim = anim });
    }

    /// <summary>Health and numbers as an enemy has them.</summary>
    private static Entity FoughtRock()
    {
        var anim = new Animator(Rock);
        return Boulder(GameTags.Enemy, GameLayers.EnemySolid, anim, new DaCanDuong2
        {
            animator = anim, healthBase = 30, isNotEXP = true, isNoHeadShot = true, crownMode = EnemyCrownMode.KhongBaoGio, yOffSetHudHP = 3.3f,
        });
    }

    private static Entity Boulder(string tag, int layer, Animator anim, Component rock)
    {
        var dust = ParticleLooks.Dust with { Area = new Vector2(1.8f, 2) };
        var remains = PropKit.Burst("burst", 0, 1.4f, (ParticleLooks.Stones, 16), (dust, 10), (ParticleLooks.Scraps, 6));
        return new Entity("rock") { Tag = tag, Layer = layer }
            .With(new BoxCollider { Size = new Vector2(1.9f, 3), Offset = new Vector2(0, 1.5f), Friction = 0 }, anim, rock)
            .Holding(PropKit.Picture("rock"), remains.With(PropKit.Heard("rumble")));
    }

    private static Entity LeanedOn()
    {
        var anim = new Animator(Basket);
        return new Entity("basket") { Layer = GameLayers.Zone }.With(ThingKit.Reach(1, 1), anim, new Thung { anim = anim })
            .Holding(PropKit.Picture("basket"), new Entity("creak").With(PropKit.Heard("step-wood")).Hidden());
    }

    // ---- what comes down ----

    /// <summary>Falls to the right when the hero comes, and strikes what stands there.</summary>
    private static Entity FallingPillar()
    {
        const float height = 3.8f;
        var blow = ThingKit.Place("blow", height / 2, 0.6f);
        var foot = ThingKit.Place("dust", height / 2, 0.1f);
        var end = ThingKit.Place("end", height, 0.3f);
        blow.Layer = GameLayers.Zone;
        var area = new BoxCollider { Size = new Vector2(height, 1.4f), Trigger = true, Running = false };
        var pillar = new Entity("pillar").With(new Animator(Pillar), new AudioParticleAndRung
        {
            styleAudio = AudioParticleAndRung.AudioStyle.Style3, rungStyle = AudioParticleAndRung.RungStyle.RungManh,
            ParStyle = AudioParticleAndRung.PartycleStyle.Particle2, target = end.Transform,
            PhutStyle = AudioParticleAndRung.PaticlePhut.ParticlePhut1, targetPhut = foot.Transform, targetChum = area,
        });
        return pillar.Holding(PropKit.Picture("pillar", order: WorldOrder.Behind), blow.With(area), end, foot, PropKit.Trigger(pillar));
    }

    /// <summary>It shakes, falls, lies for a while, and rises.</summary>
    private static Clip Stamps(float lies, float rises) => new("stamp", Down + lies + rises,
        ClipTrack.Move("head", new(0, Up), new(1.3f, Up), new(1.34f, Up + Shiver), new(1.5f, Up - Shiver), new(1.6f, Up),
            new(Down, Vector2.Zero, Ease.InCubic), new(Down + lies, Vector2.Zero), new(Down + lies + rises, Up, Ease.InOut))) { Loop = true };

    /// <summary>Stamps on the ground again and again; the ground answers.</summary>
    private static Entity StampingHead(Sprite picture, AnimatorController moves)
    {
        var teeth = ThingKit.Harm(GameTags.Trap, new BoxCollider { Size = new Vector2(1.7f, 1.5f) }, 0, 0.8f);
        var head = ThingKit.Place("head", 0, Drop).With(new SpriteRenderer { Sprite = picture, Order = WorldOrder.Middle }, new Body { Kind = BodyKind.Kinematic });
        var ground = new Entity("ground") { Layer = GameLayers.Zone }.With(ThingKit.Reach(1.6f, 0.4f), new CaiRung());
        return new Entity("stamping head").With(new Animator(moves)).Holding(head.Holding(teeth, ThingKit.Thread(0, 1.9f)), ground);
    }

    /// <summary>It lies longer, and wears a flat hat: who gets on that goes up with it. In a pit as deep as it is high one steps on from the road.</summary>
    private static Entity ClayHead()
    {
        var hat = new Vector2(2.8f, 0.3f);
        var thing = StampingHead(ThingKit.Sprite("clay-head", "gorge-road"), Hatted);
        thing.Find("head")!.Holding(new Entity("hat") { Layer = GameLayers.Platform }.With(new BoxCollider { Size = hat, Offset = new Vector2(0, HatHeight - hat.Y / 2) }));
        return thing;
    }
}

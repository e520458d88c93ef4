namespace Duskfable.Content;

/// <summary>
/// Older kinds without health and rewards. An arena doesn't hear of their death, so that they stand on the road; a map places them by their
/// feet.
/// </summary>
internal static class Strays
{
    /// <summary>Whoever only wounds gives him time to strike back.</summary>
    private const float FleeSeconds = 0.8f;

    public static readonly Dictionary<string, Func<Entity>> Kinds = new()
    {
        ["gunner"] = Gunner,
        ["sniper"] = Sniper,
        ["tower-archer"] = () => Watchman(new BanTen { damageBase = 10 }, "haystack", 1.35f, 1.5f, new Vector2(1.1f, 0.74f)),
        ["powder-man"] = PowderMan,
        ["gnat"] = () => Stinger(new Enemy_FlyA { damageBase = 6, speed = 4, fleeSeconds = FleeSeconds }, "gnat", new CircleCollider { Radius = 0.3f }),
        ["thorn-drum"] = () => Stinger(new Enemy_FlyingA { damageBase = 11, speed = 2.5f, fleeSeconds = FleeSeconds }, "thorn-drum", new BoxCollider { Size = new Vector2(0.85f, 0.6f) }),
        ["great-bee"] = GreatBee,
        ["bee"] = () => Stinger(new OngDan { speed = 4.5f, AwakeDistance = 11 }, "bell-bee", new CircleCollider { Radius = 0.4f, Trigger = true }),
    };

    private static Entity Gunner()
    {
        var gunner = new EnemyBoke { damageBase = 8, shotDamage = 8 };
        var moves = new AnimatorController("gunner").Final("Die", "death")
            .Once("Fire", "attack", strike: nameof(BokeAnim.FireOneShot)).On("Ready", nameof(BokeAnim.ReadyToFire)).Loop("idle");
        return Shooter(gunner, "gunner", moves, 0.95f, 1.6f, new Vector2(1.35f, 0.65f), new BokeAnim { main = gunner }, out gunner.animBody);
    }

    /// <summary>A sniper whose stool is as good a target as himself.</summary>
    private static Entity Sniper()
    {
        const float height = 2.7f;
        const float seat = 1.2f;
        var sniper = new Sniper { damageBase = 12 };
        var place = Watchman(sniper, "sniper", 0.6f, height, new Vector2(2.06f, 1.95f));
        sniper.Need<BoxCollider>().Size = new Vector2(0.6f, height - seat);
        sniper.Need<BoxCollider>().Offset = new Vector2(0, seat / 2);
        return place.Holding(new Entity("stool") { Tag = GameTags.Enemy, Layer = GameLayers.EnemyXuyen }
            .With(new BoxCollider { Size = new Vector2(0.6f, seat), Offset = new Vector2(0, seat / 2) }, new SniperMid { main = sniper }));
    }

    private static Entity Watchman(Sniper sniper, string figure, float width, float height, Vector2 muzzle)
    {
        var moves = new AnimatorController(figure).Final("die", "death")
            .Once("ban", "attack", strike: nameof(SniperAnimation.FireOneShot)).On("Ready", nameof(SniperAnimation.ReadyToFire)).Loop("idle");
        sniper.maufun = PropKit.Burst("blood", 0, 0, (ParticleLooks.Scraps, 14));
        return Shooter(sniper, figure, moves, width, height, muzzle, new SniperAnimation { main = sniper }, out sniper.anim, sniper.maufun);
    }

    /// <summary>A shooter who looks to the left, from where the hero comes, along a line through his muzzle.</summary>
    private static Entity Shooter(
        Marksman shooter, string figure, AnimatorController moves, float width, float height, Vector2 muzzle, Component relay, out Animator animator,
        params ReadOnlySpan<Entity> more)
    {
        var root = EnemyKit.Figure(figure, moves, width, height, relay, out _, out animator).With(shooter);
        var look = animator.Entity;
        look.Transform.Angles = new Vector3(0, 180, 0);
        shooter.startPoint = EnemyKit.Point(look, width / 2, muzzle.Y);
        shooter.endPoint = EnemyKit.Point(look, shooter.maxDistance, muzzle.Y);
        shooter.GunHead = EnemyKit.Point(look, muzzle.X, muzzle.Y);
        shooter.body = EnemyKit.Point(look, 0, height / 2);
        shooter.readyA = AudioClip.Get("gun-ready");
        shooter.fireA = AudioClip.Get("gun-shot");
        shooter.dieA = AudioClip.Get("enemy-death");
        shooter.audioS = new AudioSource();
        shooter.aim = Line(shooter, 0.05f, new Color(StageColours.Vermilion, 0.75f));
        shooter.flash = Line(shooter, 0.12f, StageColours.Cream).With(new EnemyColliderDamage { activeFalseTime = 0.1f }).Holding(EnemyKit.Picture("gun-flash"));
        shooter.GunHead.Entity.Holding(shooter.flash);
        return OnFeet(root.With(shooter.audioS).Holding(shooter.aim).Holding(more), height / 2);
    }

    private static Entity Line(Marksman shooter, float width, Color colour) => new Entity("line") { Active = false }.With(new LineRenderer
    {
        From = shooter.GunHead, To = shooter.endPoint, Width = width, Colour = colour, Order = WorldOrder.EnemyShots,
    });

    private static Entity PowderMan()
    {
        const float height = 2;
        var man = new QuatNo { burst = PropKit.Burst("crackers", 0, 0, (ParticleLooks.Fire, 8), (ParticleLooks.Scraps, 20), (ParticleLooks.Smoke, 6)) };
        man.burst.With(new AudioSource { Clip = AudioClip.Get("explosion-small"), PlayOnStart = true });
        var moves = new AnimatorController("powder man").Final("Die", "death").Loop("idle");
        return OnFeet(EnemyKit.Figure("cracker-man", moves, 0.6f, height, null, out _, out man.anim).With(man).Holding(man.burst), height / 2);
    }

    /// <summary>A great bee that has got stuck in the floor, and sleeps: only its back looks out. Whoever steps on that is thrown up.</summary>
    private static Entity GreatBee()
    {
        const float size = 2.6f;
        const float depth = 0.17f;
        var bee = Stinger(new Enemy_FlyingA { damageBase = 11, speed = 0, AwakeDistance = 0 }, "bell-bee", new CircleCollider { Radius = 0.4f });
        bee.GetDown<Puppet>()!.Order = WorldOrder.Behind;
        bee.GetDown<Body>()!.Kind = BodyKind.Static;
        bee.Child(0).Transform.LocalPosition = new Vector3(0, -depth, 0);
        bee.Transform.Scale = new Vector3(size, size, 1);
        return bee;
    }

    private static Entity OnFeet(Entity thing, float middle)
    {
        thing.Transform.LocalPosition = new Vector3(0, middle, 0);
        return new Entity(thing.Name).Holding(thing);
    }

    private static Entity Stinger(EnemyStinger stinger, string figure, Collider shape)
    {
        const float middle = 1.05f;
        const float height = 2.2f;
        var look = new Entity("figure") { Transform = { LocalPosition = new Vector3(0, -middle, 0) } }.With(
            new Puppet(figure) { Order = WorldOrder.Enemies },
            new Animator(new AnimatorController(figure).Loop("death", "Dead").Loop("run", "Awake").Loop("rest")));
        stinger.MySpriteOBJ = look;
        stinger.AnimatorController = look.Need<Animator>();
        stinger.EnemyDiesAudio = new AudioSource { Clip = AudioClip.Get("spider-burst") };
        stinger.ParticleTrail = new ParticleSystem { Look = ParticleLooks.Dust with { Size = (0.1f, 0.2f) }, Loop = true, Order = WorldOrder.Enemies - 1 };
        var root = new Entity(figure) { Tag = GameTags.Enemy, Layer = GameLayers.EnemySolid };
        root.With(new Body { GravityFactor = 0, FreezeRotation = true }, shape, stinger, stinger.EnemyDiesAudio, stinger.ParticleTrail).Holding(look);
        return OnFeet(root, height);
    }
}

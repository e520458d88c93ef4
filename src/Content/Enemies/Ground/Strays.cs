namespace Duskfable.Content;

/// <summary>
/// Older kinds without health and rewards. An arena doesn't hear of their death, so that they stand on the road; a map places them by their
/// feet.
/// </summary>
internal static class Strays
{
    public static readonly Dictionary<string, Func<Entity>> Kinds = new()
    {
        ["gunner"] = Gunner,
        ["gnat"] = () => Stinger(new Enemy_FlyA { speed = 4 }, "gnat", new CircleCollider { Radius = 0.3f }),
        ["thorn-drum"] = () => Stinger(new Enemy_FlyingA { speed = 2.5f }, "thorn-drum", new BoxCollider { Size = new Vector2(0.85f, 0.6f) }),
        ["great-bee"] = GreatBee,
        ["bee"] = () => Stinger(new OngDan { speed = 4.5f, AwakeDistance = 11 }, "bell-bee", new CircleCollider { Radius = 0.4f, Trigger = true }),
    };

    /// <summary>He looks to the left, from where the hero comes.</summary>
    private static Entity Gunner()
    {
        const float height = 1.6f, eye = 0.65f;
        var gunner = new EnemyBoke { damageBase = 8, readyA = AudioClip.Get("gun-ready"), fireA = AudioClip.Get("gun-shot"), dieA = AudioClip.Get("enemy-death") };
        var moves = new AnimatorController("gunner").Final("Die", "death")
            .Once("Fire", "attack", strike: nameof(BokeAnim.FireOneShot)).On("Ready", nameof(BokeAnim.ReadyToFire)).Loop("idle");
        var root = EnemyKit.Figure("gunner", moves, 0.95f, height, new BokeAnim { main = gunner }, out _, out gunner.animBody).With(gunner);
        var figure = gunner.animBody.Entity;
        figure.Transform.Angles = new Vector3(0, 180, 0);
        (gunner.startPoint, gunner.endPoint) = (EnemyKit.Point(figure, 0.5f, eye), EnemyKit.Point(figure, 2, eye));
        (gunner.GunHead, gunner.body) = (EnemyKit.Point(figure, 1.35f, eye), EnemyKit.Point(figure, 0, 1));
        gunner.audioS = new AudioSource();
        return OnFeet(root.With(gunner.audioS), height / 2);
    }

    /// <summary>It has got stuck in the floor, and sleeps: only its back looks out. Whoever steps on that is thrown up.</summary>
    private static Entity GreatBee()
    {
        const float size = 2.4f, depth = 0.4f;
        var bee = Stinger(new Enemy_FlyingA { speed = 0, AwakeDistance = 0 }, "bell-bee", new CircleCollider { Radius = 0.55f });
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
        const float middle = 1.05f, height = 2.2f;
        var look = new Entity("figure") { Transform = { LocalPosition = new Vector3(0, -middle, 0) } }.With(
            new Puppet(figure) { Order = WorldOrder.Enemies },
            new Animator(new AnimatorController(figure).Loop("death", "Dead").Loop("run", "Awake").Loop("rest")));
        (stinger.MySpriteOBJ, stinger.AnimatorController) = (look, look.Need<Animator>());
        stinger.EnemyDiesAudio = new AudioSource { Clip = AudioClip.Get("spider-burst") };
        stinger.ParticleTrail = new ParticleSystem { Look = ParticleLooks.Dust with { Size = (0.1f, 0.2f) }, Loop = true, Order = WorldOrder.Enemies - 1 };
        var root = new Entity(figure) { Tag = GameTags.Enemy, Layer = GameLayers.EnemySolid };
        root.With(new Body { GravityFactor = 0, FreezeRotation = true }, shape, stinger, stinger.EnemyDiesAudio, stinger.ParticleTrail).Holding(look);
        return OnFeet(root, height);
    }
}

namespace Duskfable.Content;

/// <summary>What enemies throw, shoot and call out of the ground, as prefabs "enemies/arrow" and so on.</summary>
internal static class EnemyShots
{
    /// <summary>The golem calls its spikes so far below the ground.</summary>
    private const float Depth = 1;

    private static readonly Color[] Venom = [new(0xA8, 0xD9, 0x6B), new(0x6B, 0x8F, 0x5A)];

    public static void Register()
    {
        Add("impact", () => new Entity("impact").With(new AutoPooling { ExistTime = 0.6f }, EffectPrefabs.Burst(ParticleLooks.Sparks, 8)));
        Add("rocks", () => new Entity("rocks").With(Heard("stomp"), new AutoPooling { ExistTime = 1.2f }, EffectPrefabs.Burst(ParticleLooks.Stones, 10))
            .Holding(new Entity("dust").With(EffectPrefabs.Burst(ParticleLooks.Dust, 6))));
        Add("burst", () => new Entity("burst").With(Heard("jar-break"), new AutoPooling { ExistTime = 1 }, EffectPrefabs.Burst(ParticleLooks.Smoke with { Tints = Venom }, 9))
            .Holding(new Entity("shards").With(EffectPrefabs.Burst(ParticleLooks.Porcelain, 6))));
        Add("arrow", () => EnemyKit.Arrow(new SpamDanMuiTen { speed = 15 }, "arrow", 0.5f));
        Add("knife", () => EnemyKit.Arrow(new SpamDanMuiTen { speed = 14 }, "knife", 0.3f));
        Add("bolt", () => EnemyKit.Arrow(new SpamDanMuiTen { speed = 9, danNo = true }, "bolt", 0.2f));
        Add("shell", () => EnemyKit.Arrow(new SpamDanMuiTen { speed = 8, danNo = true }, "shell", 0.2f));
        Add("spit", () => EnemyKit.Arrow(new SpamDanMuiTen { speed = 8, danNo = true, isDanQuaiBay = true }, "spit", 0.2f, 0.8f));
        Add("harpoon", () => EnemyKit.Arrow(new SpamDanMuiTen { speed = 13 }, "harpoon", 0.6f));
        Add("antler-arrow", () => EnemyKit.Arrow(new SpamDanMuiTen { speed = 15 }, "antler-arrow", 0.5f));
        Add("straw-bolt", () => EnemyKit.Arrow(new SpamDanMuiTenBuNhin { speed = 10 }, "arrow", 0.5f, 0.7f));
        Add("axe", () =>
        {
            var axe = EnemyKit.Shot(new RiuXoayBullet(), "axe", spin: -900);
            axe.Layer = GameLayers.EnemyHit;
            return axe.With(new Body { Kind = BodyKind.Kinematic }, new CircleCollider { Radius = 0.5f, Trigger = true });
        });
        Add("flask", () => Flask(new ParabolaBullet { impact = Prefabs.Get("enemies/burst") }));
        Add("large-burst", () => Prefabs.Build("enemies/burst")!.Holding(new Entity("ring").With(EffectPrefabs.Burst(ParticleLooks.Ring, 1))));
        Add("large-flask", () =>
        {
            const float reach = 2;
            var flask = Flask(new ParabolaBulletBomb { bombRadius = reach, impact = Prefabs.Get("enemies/large-burst") });
            flask.Child(0).Transform.Scale = new Vector3(1.6f, 1.6f, 1);
            var omen = BossKit.Omen("granny-flask", 1, onGround: true);
            omen.Transform.Scale = new Vector3(2 * reach, 1, 1); // the mark is as wide as a step
            return flask.Holding(omen);
        });
        Add("pool", () =>
        {
            var look = EnemyKit.Picture("betel-pool");
            look.Need<SpriteRenderer>().Order = WorldOrder.Enemies - 1;
            return new Entity("pool") { Layer = GameLayers.EnemyHit }.With(
                Heard("plant-spit"), new EnemyColliderDamage { attackTime = 0.8f, activeFalseTime = 3, isPooling = true },
                new BoxCollider { Size = new Vector2(0.9f, 0.3f), Offset = new Vector2(0, 0.15f), Trigger = true }).Holding(look);
        });
        Add("blast", () => new Entity("blast") { Layer = GameLayers.EnemyHit }.With(
                Heard("explosion-small"), new CircleCollider { Radius = 2.1f, Trigger = true },
                new EnemyColliderDamage { attackTime = EnemyKit.BetweenHits, disableTime = 0.15f, activeFalseTime = 0.8f, isPooling = true, isNgaNgua = true },
                EffectPrefabs.Burst(ParticleLooks.Fire, 10))
            .Holding(new Entity("ring").With(EffectPrefabs.Burst(ParticleLooks.Ring, 1)), new Entity("smoke").With(EffectPrefabs.Burst(ParticleLooks.Smoke, 6))));
        Add("red-burst", () => new Entity("burst").With(new AutoPooling { ExistTime = 0.8f }, EffectPrefabs.Burst(ParticleLooks.Fire, 9))
            .Holding(new Entity("ring").With(EffectPrefabs.Burst(ParticleLooks.Ring, 1))));
        Add("spikes", () =>
        {
            var box = new EnemyColliderDamage
            {
                attackTime = EnemyKit.BetweenHits, delay = 0.3f, disableTime = 0.65f, activeFalseTime = 1.3f, isPooling = true, rungDatTime = 0.2f,
            };
            return new Entity("spikes") { Layer = GameLayers.EnemyHit }
                .With(Heard("spikes"), box, new BoxCollider { Size = new Vector2(4.4f, 2.2f), Offset = new Vector2(-1.4f, 1.1f + Depth), Trigger = true })
                .Holding(Spike(-2.8f, 0.55f, 0), Spike(-1.5f, 0.75f, 0.1f), Spike(0, 1, 0.2f));
        });
    }

    private static Entity Flask(ParabolaBullet flask)
    {
        var entity = EnemyKit.Shot(flask, "flask").With(new Body(), new CircleCollider { Radius = 0.25f });
        (flask.isSpin, flask.spriteTransform) = (true, entity.Child(0).Transform);
        return entity;
    }

    /// <summary>One of a row that runs away from the golem.</summary>
    private static Entity Spike(float x, float size, float later)
    {
        var picture = EnemyKit.Picture("spike");
        return new Entity("spike") { Transform = { LocalPosition = new Vector3(x, Depth, 0), Scale = new Vector3(size, size, 1) } }
            .With(new Sprout { picture = picture.Transform, waitSeconds = later }).Holding(picture);
    }

    /// <summary>A sound that is heard each time the thing appears.</summary>
    private static AudioSource Heard(string sound) => new() { Clip = AudioClip.Get(sound), PlayOnStart = true };

    private static void Add(string name, Func<Entity> build) => Prefabs.Register($"enemies/{name}", build);
}

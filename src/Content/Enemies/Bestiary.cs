using Duskfable.Game.StealthGuard;

namespace Duskfable.Content;

/// <summary>
/// All enemies, as prefabs "enemies/archer" and so on. Each is a figure, the class of its kind, and its tuning; its movements start from
/// <see cref="Moves.Fighter"/>, whose lines it may replace.
/// </summary>
public static class Bestiary
{
    /// <summary>Every kind, for arenas and tests.</summary>
    public static IReadOnlyList<string> All { get; } =
        ["soldier", "archer", "hammerer", "swordsman", "golem", "centaur", "knifer", "poisoner", "goat", "mage", "dummy", "bat", "spitting-bat", "kite"];

    public static void Register()
    {
        RegisterShots();
        RegisterMarks();

        Add("soldier", () => EnemyKit.Ground(
            new Enemy_CamKiem { healthBase = 34, damageBase = 9, attackDistance = 2.6f, attackingTime = 1.4f, speed = 1.8f, speedCharge = 4.4f },
            "soldier", Moves.Fighter, 0.9f, 2.1f));

        Add("archer", () => EnemyKit.Ground(
            new Enemy_BanCung { healthBase = 22, damageBase = 8, attackDistance = 12, attackingTime = 2.2f, speed = 1.6f, speedCharge = 2.4f, muiTen = Prefabs.Get("enemies/arrow") },
            "archer", Shooter("archer"), 0.8f, 2.3f, archer => archer.GunHead = archer.Ahead(0.9f, 1.45f)));

        Add("hammerer", () => EnemyKit.Ground(
            new EnemyCamBua { healthBase = 90, damageBase = 16, attackDistance = 2.6f, speed = 1.2f, speedCharge = 3.2f, rockVFX = Prefabs.Get("enemies/rocks") },
            "brute", new AnimatorController("hammerer", Moves.Fighter).Once("Attack", "attack", strike: Strike, events: "26 QuaiDashSmall, 38 EnableCollider, 38 RungNhe"), 1.5f, 2.6f,
            brute => brute.attackPoint = brute.Ahead(0, 1.2f)));

        Add("swordsman", () => Heavy(
            new EnemyGolem { healthBase = 80, damageBase = 14, attackDistance = 3.6f, speed = 1.6f, speedCharge = 4, blockSkillDistance = 4, dashSpeed = 9, dashDurationSmall = 0.09f, dashDuration = 0.15f, attackDuration1 = 3 },
            "swordsman", new AnimatorController("swordsman", Moves.Fighter)
                .Once("Attack", "attack", strike: nameof(EnemyGolemEvent.AttackGolemSpecial), events: "24 GolemDashSmall, 25 BatAudio, 54 GolemDashSmall, 55 BatAudio, 90 GolemDash, 91 BatAudio")
                .Once("Attack2", "attack2", strike: nameof(EnemyGolemEvent.AttackGolem), events: "27 BatAudio"), 1, 2.6f,
            duellist =>
            {
                duellist.slash = [duellist.HitBox(1.7f, 1.2f, 2.8f, 2.2f, 0.15f), duellist.HitBox(1.7f, 1.4f, 2.8f, 2.4f, 0.15f), duellist.HitBox(1.9f, 1.1f, 3.2f, 2.2f, 0.15f)];
                duellist.angles = new Vector3[3];
                (duellist.audioSource, duellist.chemClip) = (duellist.Voice(), AudioClip.Takes("samurai-slash"));
            }));

        Add("golem", () => Heavy(
            new EnemyGolem { isGolem = true, healthBase = 150, damageBase = 18, attackDistance = 9.4f, speed = 1, speedCharge = 2, spikeRange = 4.4f, spikeDoc = Prefabs.Get("enemies/spikes"), spikeSkillDuration = 2.4f, attackDuration2 = 1.8f },
            "golem", new AnimatorController("golem", Moves.Fighter)
                .Once("Attack", "attack", strike: nameof(EnemyGolemEvent.AttackGolem), events: "28 BatAudio, 38 RungNhe")
                .Once("Attack2", "attack2", strike: nameof(EnemyGolemEvent.AttackGolemSpecial), events: "28 BatAudio, 38 RungManh"), 1.9f, 2.6f,
            golem => (golem.attackPoint, golem.audioSource, golem.chemClip) = (golem.Ahead(1.9f, 0.6f), golem.Voice(), AudioClip.Takes("heavy-swing"))));

        Add("centaur", () => EnemyKit.Ground(
            new Enemy_Centaur { healthBase = 110, damageBase = 15, attackDistance = 14, meleeDistance = 3.4f, speed = 2, speedCharge = 4.5f, attackingTime = 1.5f, ramAttackDistance = 6.5f, ramDuration = 2.2f },
            "centaur", new AnimatorController("centaur", Moves.Fighter)
                .Loop("run", "isRunning", events: "0 BatAudioWalk, 10 BatAudioWalk").Hold("RamRun", "rally").Once("Attack", "attack", strike: Strike), 2, 2.4f,
            centaur =>
            {
                centaur.isHumanoid = false;
                centaur.attackPoint = centaur.Ahead(0, 1.3f);
                centaur.colliderMelee = centaur.HitBox(1.2f, 1.3f, 2.4f, 2.2f);
                (centaur.colliderMelee.isNgaNgua, centaur.colliderMelee.attackTime) = (true, 1.2f);
                centaur.smoke = new Entity("smoke") { Active = false }.With(new ParticleSystem { Look = Looks.Dust, Rate = 22, Loop = true, Order = EnemyKit.Order - 1 });
                centaur.MySpriteOBJ.Holding(centaur.smoke);
                (centaur.AudioSource, centaur.nguaFootStep) = (centaur.Voice(), AudioClip.Takes("hoof"));
                (centaur.nguaHiAudioClip, centaur.nguaSnort) = (AudioClip.Get("horse-neigh"), AudioClip.Get("horse-snort"));
            }));

        Add("knifer", () => EnemyKit.Ground(
            new Enemy_NemDao { healthBase = 26, damageBase = 9, attackDistance = 10, speed = 2.2f, speedCharge = 3.6f, attackingTime = 1.9f, dashTime = 0.1f, currentSpeed = 3, muiTen = Prefabs.Get("enemies/knife") },
            "knifer", Shooter("knifer"), 0.8f, 2.1f, knifer => knifer.GunHead = knifer.Ahead(0.9f, 1.4f)));

        Add("poisoner", () => EnemyKit.Ground(
            new Enemy_NemDoc { healthBase = 30, damageBase = 10, attackDistance = 11, speed = 1.5f, speedCharge = 2, muiTen = Prefabs.Get("enemies/flask") },
            "poisoner", Thrower("poisoner"), 0.9f, 2.1f, poisoner => poisoner.GunHead = poisoner.Ahead(0.7f, 1.7f)));

        Add("goat", () => EnemyKit.Ground(
            new Enemy_DeNemRiu
            {
                healthBase = 60, damageBase = 12, attackDistance = 9, speed = 1.7f, speedCharge = 3, muiTen = Prefabs.Get("enemies/axe"),
                audioClipAttack = AudioClip.Takes("monster-attack"), audioClipGetHit = AudioClip.Takes("monster-shout"), audioClipDie = AudioClip.Takes("monster-death"),
            },
            "goat", Thrower("goat"), 1.1f, 2.3f, goat => (goat.GunHead, goat.attackPoint) = (goat.Ahead(0.9f, 1.6f), goat.Ahead(0, 1.3f))));

        Add("mage", () =>
        {
            var mage = new Enemy_PhapSuNguoi { healthBase = 40, damageBase = 8, attackDistance = 12, speed = 1.3f, speedCharge = 1.8f, muiTen = Prefabs.Get("enemies/bolt") };
            var root = EnemyKit.Ground(mage, "mage", new AnimatorController("mage", Moves.Fighter)
                .Once("Attack", "attack", strike: nameof(EnemyPhapSuAnimator.Ban1MuiTen)).Once("Attack2", "attack2", strike: nameof(EnemyPhapSuAnimator.PhapSuMelee)), 0.9f, 2.3f,
                mage => (mage.GunHead, mage.attackPoint, mage.audioSource, mage.danPhuThuy) = (mage.Ahead(1.1f, 1.6f), mage.Ahead(0, 1.3f), mage.Voice(), AudioClip.Takes("spell")), new EnemyPhapSuAnimator { enemyPhapSu = mage });
            return root;
        });

        Add("dummy", () => EnemyKit.Ground(
            new Enemy_BuNhin { healthBase = 120, damageBase = 4, attackDistance = 0, speed = 0, speedCharge = 0, resetPatrolPath = false, muiTen = Prefabs.Get("enemies/straw-bolt") },
            "dummy", Shooter("dummy"), 0.9f, 2.1f, dummy => dummy.GunHead = dummy.Ahead(0.7f, 1.3f)));

        Add("bat", () => EnemyKit.Flying(new EnemyGiantBat { healthBase = 20, damageBase = 8, flySpeed = 5, visionDistance = 12, kickDuration = 0.7f }, "bat",
            new AnimatorController("bat", Moves.Death).Loop("attack", "Kick").Loop("rest", "Idle").Loop("idle"), 1.3f, 1.5f,
            bat => (bat.audioSource, bat.cry) = (bat.Voice(), AudioClip.Get("bat-screech"))));

        Add("spitting-bat", () => EnemyKit.Flying(new EnemyDoiBanXa { healthBase = 18, damageBase = 8, flySpeed = 2.5f, visionDistance = 11, bullet = Prefabs.Get("enemies/spit") }, "spitter",
            new AnimatorController("spitting bat", Moves.Death).Once("Attack", "attack2", seconds: 1.6f).Loop("idle"), 1.3f, 1.5f,
            bat => (bat.spawnBulletPoint, bat.audioSource, bat.cry) = (bat.Ahead(0.3f, 0.7f), bat.Voice(), AudioClip.Get("plant-spit"))));

        Add("kite", () =>
        {
            var path = new Tween { kind = TweenKind.MoveBy, points = [new(6, 0.8f, 0)], duration = 4, ease = Ease.InOut, playOnStart = true, loop = true, backAndForth = true };
            return EnemyKit.Flying(new Enemy_SpamDan { healthBase = 45, damageBase = 9, danRed = Prefabs.Get("enemies/shell"), impactDead = Prefabs.Get("enemies/rocks"), moveTween = path }, "kite",
                new AnimatorController("kite", Moves.Death).Once("Attack", "attack", strike: nameof(EnemyAnimAttack.Ban1MuiTen)).Loop("idle"), 1.4f, 1.6f,
                kite =>
                {
                    (kite.gunHead, kite.audioSource) = (kite.Ahead(0, 0.5f), kite.Voice());
                    kite.audioSource.Clip = AudioClip.Get("launch-fire");
                }).With(path);
        });
    }

    private static readonly Color Ice = new(0.55f, 0.85f, 1);

    private const string Strike = nameof(EnemyAnimAttack.AttackOneHit), Shot = nameof(EnemyAnimAttack.Ban1MuiTen);

    private static AnimatorController Thrower(string name) => Shooter(name).Once("Attack2", "attack2", strike: Strike);

    /// <summary>Golem and duellist hear their movements' moments through a relay of their own.</summary>
    private static Entity Heavy(EnemyGolem enemy, string figure, AnimatorController moves, float width, float height, Action<EnemyGolem> arm) =>
        EnemyKit.Ground(enemy, figure, moves, width, height, golem =>
        {
            golem.wallPosition = golem.Ahead(0, 1);
            arm(golem);
        }, new EnemyGolemEvent { golem = enemy });

    private static AnimatorController Shooter(string name) =>
        new AnimatorController(name, Moves.Fighter).Once("Attack", "attack", strike: Shot);

    private static void Add(string name, Func<Entity> build) => Prefabs.Register($"enemies/{name}", build);

    // ---- what they throw ----

    /// <summary>Each time the thing appears.</summary>
    private static AudioSource Heard(string sound) => new() { Clip = AudioClip.Get(sound), PlayOnStart = true };

    private static void RegisterShots()
    {
        Add("impact", () => new Entity("impact").With(new PooledEffect { seconds = 0.6f }, Effects.Burst(Looks.Sparks, 8)));
        Add("rocks", () => new Entity("rocks").With(Heard("stomp"), new PooledEffect { seconds = 1.2f }, Effects.Burst(Looks.Stones, 10)).Holding(new Entity("dust").With(Effects.Burst(Looks.Dust, 6))));
        Add("burst", () => new Entity("burst").With(Heard("jar-break"), new PooledEffect { seconds = 1 }, Effects.Burst(Looks.Smoke with { Tints = [new Color(0xA8, 0xD9, 0x6B), new Color(0x6B, 0x8F, 0x5A)] }, 9))
            .Holding(new Entity("shards").With(Effects.Burst(Looks.Porcelain, 6))));
        Add("arrow", () => EnemyKit.Arrow(new SpamDanMuiTen { speed = 15 }, "arrow", 0.5f));
        Add("knife", () => EnemyKit.Arrow(new SpamDanMuiTen { speed = 14 }, "knife", 0.3f));
        Add("bolt", () => EnemyKit.Arrow(new SpamDanMuiTen { speed = 9, danNo = true }, "bolt", 0.2f));
        Add("shell", () => EnemyKit.Arrow(new SpamDanMuiTen { speed = 8, danNo = true }, "shell", 0.2f));
        Add("spit", () => EnemyKit.Arrow(new SpamDanMuiTen { speed = 8, danNo = true, isDanQuaiBay = true }, "spit", 0.2f, 0.8f));
        Add("straw-bolt", () => EnemyKit.Arrow(new SpamDanMuiTenBuNhin { speed = 10 }, "arrow", 0.5f, 0.7f));
        Add("axe", () =>
        {
            var axe = EnemyKit.Shot(new RiuXoayBullet(), "axe", spin: -900);
            axe.Layer = GameLayers.EnemyHit;
            return axe.With(new Body { Kind = BodyKind.Kinematic }, new CircleCollider { Radius = 0.5f, Trigger = true });
        });
        Add("flask", () =>
        {
            var flask = new ParabolaBullet { isSpin = true, impact = Prefabs.Get("enemies/burst") };
            var entity = EnemyKit.Shot(flask, "flask").With(new Body(), new CircleCollider { Radius = 0.25f });
            flask.spriteTransform = entity.Child(0).Transform;
            return entity;
        });
        Add("spikes", () =>
        {
            var box = new EnemyColliderDamage { delay = 0.3f, disableTime = 0.65f, activeFalseTime = 1.3f, isPooling = true, rungDatTime = 0.2f };
            return new Entity("spikes") { Layer = GameLayers.EnemyHit }
                .With(Heard("spikes"), box, new BoxCollider { Size = new Vector2(4.4f, 2.2f), Offset = new Vector2(-1.4f, 1.1f), Trigger = true })
                .Holding(Spike(-2.8f, 0.55f, 0), Spike(-1.5f, 0.75f, 0.1f), Spike(0, 1, 0.2f));
        });
    }

    /// <summary>One of a row that runs away from the golem.</summary>
    private static Entity Spike(float x, float size, float later)
    {
        var picture = EnemyKit.Picture("spike");
        return new Entity("spike") { Transform = { LocalPosition = new Vector3(x, 0, 0), Scale = new Vector3(size, size, 1) } }
            .With(new Sprout { picture = picture.Transform, waitSeconds = later }).Holding(picture);
    }

    // ---- crowns, watchers, feelings ----

    private static void RegisterMarks()
    {
        Add("crown", () => new Entity("crown").Holding(EnemyKit.Picture("crown", 1.1f)));
        Add("aura", () => new Entity("aura").With(new ParticleSystem { Look = Looks.Embers, Rate = 12, Loop = true, Order = EnemyKit.Order - 1 }));
        Add("crowning", () => new Entity("crowning").With(Effects.Burst(Looks.Ring, 1)).Holding(new Entity("sparkles").With(Effects.Burst(Looks.Sparkles, 12))));
        Add("spawn", () => new Entity("spawn").With(new PooledEffect { seconds = 1.2f }, Effects.Burst(Looks.Smoke, 8)).Holding(new Entity("ring").With(Effects.Burst(Looks.Ring, 1))));
        Add("watcher", Watcher);
        Prefabs.Register("BieuCam/Cham Hoi", () => new Entity("feeling").With(new TextRenderer { Text = "?", Size = 1, Font = FontFace.Display, Colour = StageColours.Gold, Order = 60 }));
        Prefabs.Register("Particle/BVParticle", () => new Entity("shield").With(new ParticleSystem { Look = Looks.Ring, Burst = 1, Loop = true, Duration = 0.6f, Order = EnemyKit.Order + 1 })
            .Holding(new Entity("sparkles").With(new ParticleSystem { Look = Looks.Sparkles, Rate = 16, Loop = true, Order = EnemyKit.Order + 1 })));
    }

    private static Entity Watcher()
    {
        var vision = new GuardVision { eyeOffset = new Vector2(0.3f, 0.6f) };
        var sign = new TextRenderer { Size = 0.7f, Font = FontFace.Display, Order = 61 };
        Entity meter = EnemyKit.Picture("meter", 0.65f), fill = EnemyKit.Picture("meter-fill");
        (meter.Transform.LocalPosition, fill.Transform.LocalPosition) = (new Vector3(0, -0.5f, 0), new Vector3(-0.63f, 0, 0));
        (meter.Need<SpriteRenderer>().Order, fill.Need<SpriteRenderer>().Order) = (60, 61);
        var icon = new GuardAlertIcon { symbol = sign, meterRoot = meter.Transform, meterFill = fill.Transform, meterFillRenderer = fill.Need<SpriteRenderer>() };
        var observer = new StealthObserver
        {
            vision = vision, icon = icon,
            calmCone = new Color(1, 0.95f, 0.6f, 0.5f), suspiciousCone = new Color(1, 0.6f, 0.15f, 0.6f), alertCone = new Color(1, 0.15f, 0.1f, 0.65f),
        };
        return new Entity("watcher").With(new CrownObserver { alarmClip = AudioClip.Get("enemy-alert") }).Holding(
            new Entity("observer").With(observer).Holding(
                new Entity("cone").With(new MeshRenderer { Order = EnemyKit.Order - 2 }, vision),
                new Entity("sign") { Transform = { LocalPosition = new Vector3(0, 2.2f, 0) } }.With(icon, sign).Holding(meter.Holding(fill))));
    }

    /// <summary>Gives a stage what its enemies wear.</summary>
    public static void Equip(MainEventsLog stage)
    {
        (stage.CrownObj, stage.BVPar, stage.CrownVfx, stage.ObserverObj) =
            (Prefabs.Get("enemies/crown"), Prefabs.Get("enemies/aura"), Prefabs.Get("enemies/crowning"), Prefabs.Get("enemies/watcher"));
        stage.iceMobile = new Material { Name = "ice" };
        stage.iceMobile.Set("_EmissionColor", Ice);
    }
}

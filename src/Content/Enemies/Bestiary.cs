using Duskfable.Game.StealthGuard;

namespace Duskfable.Content;

/// <summary>
/// All enemies, as prefabs "enemies/archer" and so on. Each is a figure, the class of its kind, and its tuning; its movements start from
/// <see cref="Moves.Fighter"/>, whose lines it may replace.
/// </summary>
internal static class Bestiary
{
    /// <summary>Those of the open, for arenas and tests.</summary>
    public static readonly string[] Walkers =
        ["soldier", "archer", "hammerer", "swordsman", "golem", "centaur", "knifer", "poisoner", "goat", "mage"];

    public static void Register()
    {
        RegisterShots();
        RegisterMarks();

        Add("soldier", () => EnemyKit.Ground(new Enemy_CamKiem { healthBase = 34, damageBase = 9, attackDistance = 2.6f, attackingTime = 1.4f, speed = 1.8f, speedCharge = 4.4f, lostTarget = true },
            "soldier", Moves.Fighter, 0.9f, 2.1f));

        Add("archer", () => EnemyKit.Ground(new Enemy_BanCung { healthBase = 22, damageBase = 8, attackDistance = 12, attackingTime = 2.2f, speed = 1.6f, speedCharge = 2.4f, lostTarget = true, muiTen = Prefabs.Get("enemies/arrow") },
            "archer", Shooter("archer"), 0.8f, 2.3f, archer => archer.GunHead = archer.Ahead(0.9f, 1.45f)));

        Add("hammerer", () => EnemyKit.Ground(new EnemyCamBua { healthBase = 90, damageBase = 16, attackDistance = 3, speed = 1.2f, speedCharge = 3.2f, rockVFX = Prefabs.Get("enemies/rocks") },
            "brute", new AnimatorController("hammerer", Moves.Fighter).Once("Attack", "attack", strike: nameof(EnemyAnimAttack.AttackOneHit), events: "8 QuaiDash"), 1.5f, 2.6f,
            brute => brute.attackPoint = brute.Ahead(0.4f, 1.2f)));
    }

    private static AnimatorController Shooter(string name) =>
        new AnimatorController(name, Moves.Fighter).Once("Attack", "attack", strike: nameof(EnemyAnimAttack.Ban1MuiTen));

    private static void Add(string name, Func<Entity> build) => Prefabs.Register($"enemies/{name}", build);

    // ---- what they throw ----

    private static void RegisterShots()
    {
        Add("impact", () => new Entity("impact").With(new PooledEffect { seconds = 0.6f }, Effects.Burst(Looks.Sparks, 8)));
        Add("rocks", () => new Entity("rocks").With(new PooledEffect { seconds = 1.2f }, Effects.Burst(Looks.Stones, 10)).Holding(new Entity("dust").With(Effects.Burst(Looks.Dust, 6))));
        Add("arrow", () => EnemyKit.Arrow(new SpamDanMuiTen { speed = 15 }, "arrow", 0.5f));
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
        Prefabs.Register("Particle/BVParticle", () => new Entity("shield").With(new ParticleSystem { Look = Looks.Sparkles, Rate = 16, Loop = true, Order = EnemyKit.Order + 1 }));
    }

    private static Entity Watcher()
    {
        var vision = new GuardVision();
        var sign = new TextRenderer { Size = 0.7f, Font = FontFace.Display, Order = 61 };
        var icon = new GuardAlertIcon { symbol = sign };
        var observer = new StealthObserver { vision = vision, icon = icon };
        return new Entity("watcher").With(new CrownObserver()).Holding(
            new Entity("observer").With(observer).Holding(
                new Entity("cone").With(new MeshRenderer { Order = EnemyKit.Order - 2 }, vision),
                new Entity("sign") { Transform = { LocalPosition = new Vector3(0, 2.2f, 0) } }.With(icon, sign)));
    }

    /// <summary>Gives a stage what its enemies wear.</summary>
    public static void Equip(MainEventsLog stage) =>
        (stage.CrownObj, stage.BVPar, stage.CrownVfx, stage.ObserverObj) =
        (Prefabs.Get("enemies/crown"), Prefabs.Get("enemies/aura"), Prefabs.Get("enemies/crowning"), Prefabs.Get("enemies/watcher"));
}

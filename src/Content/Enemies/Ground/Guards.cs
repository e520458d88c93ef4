namespace Duskfable.Content;

/// <summary>Enemies who protect themselves or others.</summary>
internal static class Guards
{
    private const string Strike = nameof(EnemyAnimAttack.AttackOneHit);

    /// <summary>Of smoke that hurts.</summary>
    private static readonly Color[] Bite = [StageColours.Vermilion, StageColours.DarkRed, StageColours.Orange];

    public static readonly Dictionary<string, Func<Entity>> Kinds = new()
    {
        ["shield-bearer"] = () => EnemyKit.Ground(
            new Enemy_LinhCamKhien { healthBase = 50, damageBase = 9, attackDistance = 2.6f, attackingTime = 1.6f, speed = 1.5f, speedCharge = 3.2f, lowersShield = true },
            "winnower",
            new AnimatorController("shield-bearer", Moves.Fighter).Once("Attack", "attack", strike: Strike).On("Cover", nameof(EnemyAnimAttack.EnableShield)),
            0.8f, 2.05f,
            bearer =>
            {
                bearer.shieldCollider = new BoxCollider { Size = new Vector2(0.45f, 1.4f), Friction = 0 };
                bearer.Part("shield", 0.6f, 1.3f, bearer.shieldCollider, GameLayers.EnemySolid, GameTags.KhienSat);
            }),

        ["shield-runner"] = () => EnemyKit.Ground(
            new Enemy_LinhDayKhien { healthBase = 50, damageBase = 5, attackDistance = 9, speed = 1.5f, speedCharge = 7.5f },
            "doorman", new AnimatorController("shield-runner", Moves.Fighter).Loop("doorman-ram-run", "isAttack"), 0.8f, 2.1f,
            runner =>
            {
                runner.khienWeapon = new LinhDayKhienWeapon { linhDayKhien = runner };
                runner.Part("door", 1.05f, 1.15f, new BoxCollider { Size = new Vector2(0.65f, 1.9f) }, GameLayers.EnemyHit).With(runner.khienWeapon)
                    // Shots and blades end at the wood, but it runs through him.
                    .Holding(new Entity("wood") { Tag = GameTags.KhienSat, Layer = GameLayers.EnemySolid }
                        .With(new BoxCollider { Size = new Vector2(0.4f, 1.8f), Trigger = true }));
            }),

        ["mender"] = () => EnemyKit.Ground(
            new Enemy_LinhHoiMau { healthBase = 20, damageBase = 8, attackDistance = 6, attackingTime = 1.5f, speed = 1.4f, speedCharge = 1.8f },
            "seller", new AnimatorController("mender", Moves.Fighter).Once("Attack", "attack").Once("Heal", "attack"), 0.8f, 2.1f,
            mender =>
            {
                mender.healingGameObject = mender.Stream(ParticleLooks.Sparkles, 8, 0, 0.4f).Holding(EnemyKit.Picture("lotus-steam"));
                mender.healingGameObject.Active = true;
            }),

        ["witch"] = () => SoldierKit.Build<PhuThuy, PhuThuyAnimation>(
            new PhuThuy
            {
                healthBase = 20, damageBase = 0, attackDistance = 4, speed = 1.4f, speedCharge = 2.2f, patrolRank = 7,
                napdan = AudioClip.Get("spell-load"), diePar = EnemyKit.Thing("spawn"),
                audioClipAttack = AudioClip.Takes("spirit-ready"), audioClipGetHit = AudioClip.Takes("spirit-hurt"), audioClipDie = AudioClip.Takes("spirit-death"),
            },
            "puppeteer", SoldierKit.Moves("witch"), witch => witch.audioS = witch.Voice(), 0.8f, 2.25f),

        ["field-guard"] = () => EnemyKit.Ground(
            new Enemy_BaoVe { healthBase = 50, damageBase = 7, attackDistance = 2.6f, attackingTime = 2.3f, speed = 1.3f, speedCharge = 3, deathSinks = 0 },
            "incense", new AnimatorController("field-guard", Moves.Fighter).Once("Attack", "attack", strike: nameof(EnemyAnimAttack.Ban1MuiTen)), 0.8f, 2.1f,
            guard =>
            {
                var field = guard.HitBox(0, 1.15f, new CircleCollider { Radius = 2.2f });
                field.attackTime = 0.8f;
                guard.baoveParticle = field.Entity;
                guard.baoveParticle.With(new ParticleSystem
                {
                    Look = ParticleLooks.Dust with { Tints = Bite, Area = new Vector2(3.8f, 3.2f), Life = (0.5f, 0.9f) },
                    // It is there as soon as it bites, and he ends it with his attack.
                    Burst = 24, Rate = 60, Duration = guard.attackingTime, Order = WorldOrder.Enemies - 1,
                });
                guard.audioSource = guard.Voice();
                guard.audioSource.Clip = AudioClip.Get("ward");
            }),

        ["wheel"] = () => EnemyKit.Ground(
            new Enemy_BanhXe { healthBase = 50, damageBase = 9, attackDistance = 8, speed = 1.5f, speedCharge = 3, banhXeSpeed = 11, wheelSize = new Vector2(2) },
            "wheelwright",
            new AnimatorController("wheel", Moves.Fighter).Once("HoaXe", "attack").Once("Dash", "attack2").Loop("wheelwright-roll", "isHoaXe"), 0.8f, 2.1f),
    };
}

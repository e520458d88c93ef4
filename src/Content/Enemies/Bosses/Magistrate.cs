namespace Duskfable.Content;

/// <summary>
/// The Night Magistrate. His verdict falls to both sides of where he comes down: go close, or far. Blots rain now and then, and a hound of ink
/// crosses the court.
/// </summary>
internal static class Magistrate
{
    private const float Width = 2;
    private const float Height = 5.2f;
    /// <summary>He calls his things so far below the ground, and they stand as much higher.</summary>
    private const float Deep = 1.8f;
    /// <summary>The same of his stamp.</summary>
    private const float StampDeep = 1.3f;
    /// <summary>So far one sees his seals come.</summary>
    private const float SealWay = 9;

    /// <summary>How each stroke of his brush is turned, and where it is. His figure is mirrored as a whole.</summary>
    private static readonly Vector3[] Slants = [default, new(0, 0, 25), new(0, 0, -15)], Strokes = [new(1, 2, 0), new(1, 2, 0), new(1, 1.8f, 0)];

    private static readonly AnimatorController Moves = BossKit.Moves("magistrate", "Combo1", "Bay", "Attack3", "Skill4", "Ceberus", "BayDap");

    public static Entity Build()
    {
        var judge = new Enemy_BossHades
        {
            healthBase = 960, damageBase = 14.2f, attackDistance = 25, volleyHurtsOnce = true,
            skillList =
            [
                Enemy_BossHades.BossHadesSkill.Attack3, Enemy_BossHades.BossHadesSkill.Combo1,
                Enemy_BossHades.BossHadesSkill.SkillBay, Enemy_BossHades.BossHadesSkill.SkillBayNem,
            ],
            // He has turned before his brush is dipped.
            Combo1 = { seconds = 3, reach = 5, dash = (10, 0.2f), dashSmall = (4, 0.2f), turnsAtDashSmall = false }, meleeDistance = 1.7f,
            attackPosY = [new(2.6f, 1, 0), new(2.6f, 1.6f, 0), new(2.8f, 0.8f, 0)],
            anglesCombo2Right = Slants, anglesCombo2Left = Slants, positionCombo2Right = Strokes, positionCombo2Left = Strokes,
            SkillBay = { seconds = 2.8f, reach = 12, dash = (9, 0.7f) }, upSpeedSkillBay = 9, upTimeDuration = 0.5f, downSpeed = 14, downTimeDuration = 0.34f,
            Attack3 = { seconds = 3.1f, dash = (2.5f, 0.2f) },
            SkillBayDap = { seconds = 2.8f }, upSpeedSkillBayDap = 14, upTimeBayDapDuration = 0.34f, bayDapDownTime = 0.34f,
            Skill4 = { seconds = 2.2f, pause = 12 }, GoiCeberus = { seconds = 2.2f, pause = 20 },
            spikeNhieu = BossKit.Rising("judge-brushes", 5.4f, 2, "spikes", warned: 0.8f).Lifted(Deep),
            spikeAttack3 = BossKit.Rising("judge-stamp", 1.6f, 3, "stamp", warned: 0.3f).Lifted(StampDeep),
            cauRoiChongVFX = Blot().Weighing(0.8f), tronDoVFX = BossKit.Shot(new SpamDanMuiTen { speed = 17, force = 0.8f }, "judge-seal", 0.4f),
            throwsOnlyAhead = true, rockBayLenVFX = Tiles(), redWaveVFX = Wave().Weighing(0.6f), ceberusHadesWeapon = InkHound(),
        };
        var root = BossKit.Build(judge, "night-magistrate", Moves, Width, Height);
        BossKit.AtFeet(root, judge.rockBayLenVFX);
        judge.redWaveCollider = judge.redWaveVFX.Need<EnemyColliderDamage>();
        judge.redWavePosition = judge.Ahead(5, 0);
        judge.chocAttack = judge.HitBox(1.8f, 0.7f, 3.6f, 1.3f, 0.2f).Entity;
        judge.combo1Slash = Array.ConvertAll(Strokes, place => judge.Trace("judge-stroke", place.X, place.Y));
        judge.xoayXoayVFX = judge.Blade("judge-spin", 0, 2.2f, 4, 3.8f, 0.6f);
        judge.xoayXoayVFX.Child(0).With(new AutoRotator { RotationSpeed = -900 });
        judge.trailRound = judge.Trace("judge-flash", 0, 1);
        judge.vuKhiHades = Drips(judge, 2.6f, 3.2f);
        judge.NoSkillParticle = EffectPrefabs.Burst(ParticleLooks.Ink, 6).Waiting();
        var hand = judge.Ahead(2, 2.2f).Entity.With(judge.NoSkillParticle);

        for (var stroke = 0; stroke < 3; stroke++)
            judge.Warn("Combo1", "judge-wave", 0, 1.8f, 4.8f, strike: stroke);
        judge.Warn("Combo1", "judge-wave", 1.4f, 1, 12, strike: 3).Scale = new Vector3(1, 0.6f, 1);
        judge.Warn("Attack3", "judge-spin", 0, 2.2f, strike: 0, seconds: 0.8f);
        judge.Warn("Attack3", "judge-stamp", 5.3f, 0, strike: 1);
        judge.WarnShot(hand, "BayDap", "judge-seal", SealWay);
        foreach (var side in (ReadOnlySpan<float>)[-Enemy_BossHades.SideFire, Enemy_BossHades.SideFire])
            judge.WarnShot(hand, "BayDap", "judge-seal", SealWay, side, Enemy_BossHades.LastFire);
        // It throws him down into the whirl.
        judge.StrikesAbove("Attack3", "judge-blot", strike: 0, force: 0.5f);
        judge.StrikesAbove("Combo1", "judge-blot", strike: 3);
        judge.StrikesAbove("Skill4", "judge-blot");
        judge.StrikesAbove("Ceberus", "judge-blot");
        var crossing = judge.Warn("Ceberus", "barks-fire", 0, 1, 24);
        judge.ceberusHadesWeapon.Entity.Holding(crossing.Entity);
        return root;
    }

    /// <summary>Runs out of the last stroke.</summary>
    private static Entity Wave()
    {
        var wave = BossKit.Running("judge-wave", 11, 0.9f, 1.2f, 1.4f, 0.9f, 0.55f);
        wave.Need<EnemyColliderDamage>().isPooling = wave.Active = false;
        return wave;
    }

    /// <summary>A blot with nibs; where it will fall stands on the ground.</summary>
    private static Entity Blot()
    {
        const float warned = 0.9f;
        const float stays = 0.35f;
        const float high = 14;
        const float middle = 0.9f;
        var falls = new Clip("fall", warned + stays, ClipTrack.Move("blot", new(0, new Vector2(0, high)), new(warned, new Vector2(0, middle), Ease.In)));
        var box = new EnemyColliderDamage { delay = warned - 0.06f, attackTime = EnemyKit.BetweenHits, activeFalseTime = warned + stays, isPooling = true };
        var blot = new Entity("blot").With(box, new CircleCollider { Radius = 0.9f, Offset = new Vector2(0, middle), Trigger = true },
                new Animator { Clips = [falls], DefaultClip = falls.Name }, new AudioSource { Clip = AudioClip.Get("stamp") })
            .Holding(ThingKit.Place("blot").Holding(BossKit.Picture("judge-blot").With(new AutoRotator { RotationSpeed = 240 })), BossKit.Omen("judge-blot", warned));
        blot.Layer = GameLayers.EnemyHit;
        return blot.Lifted(Deep);
    }

    /// <summary>The floor where he takes off; harmless.</summary>
    private static Entity Tiles() =>
        new Entity("tiles").With(new AutoPooling { ExistTime = 0.6f }, EffectPrefabs.Burst(ParticleLooks.Stones, 10)).Holding(BossKit.Picture("judge-tiles"));

    /// <summary>Drips from his brush.</summary>
    private static Entity Drips(Enemy_BossHades judge, float x, float y)
    {
        var drops = ThingKit.Place("ink", x, y).With(ThingKit.Stream(ParticleLooks.Drops with { Speed = 0.2f }, 2));
        judge.animator.Entity.Holding(drops);
        return drops;
    }

    /// <summary>Waits at the right end of the court. It hurts as long as it runs.</summary>
    private static CeberusHadesWeapon InkHound()
    {
        var moves = new AnimatorController("ink hound").Final("Die", "death").Loop("run", "isAttack").Loop("idle");
        var teeth = new EnemyColliderDamage { attackTime = 1 };
        var hound = new CeberusHadesWeapon
        {
            animator = new Animator(moves), colliderDamage = teeth, ramAttackDistance = 9, attackTime = 2, currentSpeed = 12,
            colliderEnemy2D = new BoxCollider { Size = new Vector2(2, 1.4f), Offset = new Vector2(0, 0.7f), Trigger = true },
            fireEffect = new Entity("teeth") { Active = false, Layer = GameLayers.EnemyHit }
                .With(teeth, new BoxCollider { Size = new Vector2(1.8f, 1.2f), Offset = new Vector2(0.2f, 0.7f), Trigger = true }, ThingKit.Stream(ParticleLooks.Ink, 20)),
        };
        new Entity("ink hound") { Layer = GameLayers.Zone }
            .With(hound, hound.animator, hound.colliderEnemy2D, new Puppet("ink-hound") { Order = WorldOrder.Enemies }).Holding(hound.fireEffect);
        return hound;
    }
}

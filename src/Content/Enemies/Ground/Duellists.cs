namespace Duskfable.Content;

/// <summary>Enemies with a blade and a way of their own to use it.</summary>
internal static class Duellists
{
    private const string Strike = nameof(EnemyAnimAttack.AttackOneHit);

    public static readonly Dictionary<string, Func<Entity>> Kinds = new()
    {
        ["bone-swordsman"] = () => EnemyKit.Ground(
            new Enemy_Xuong_Chem
            {
                healthBase = 27, damageBase = 9, attackDistance = 2.2f, bladeReach = 2.1f, attackingTime = 1.3f,
                speed = 1.6f, speedCharge = 4.2f, ChemStyle = 2,
                audioClipAttack = AudioClip.Takes("bone-ready"), audioClipGetHit = AudioClip.Takes("bone-hurt"), audioClipDie = AudioClip.Takes("bone-death"),
            },
            "mandarin", new AnimatorController("bone-swordsman", Moves.Fighter).Once("Attack", "attack2", "AttNumb=1", strike: Strike), 0.8f, 2.2f,
            bones => bones.BodyToHide = bones.animator.Transform),

        ["sleeper"] = () => EnemyKit.Ground(
            new Enemy_Undead
            {
                healthBase = 27, damageBase = 9, attackDistance = 1.6f, bladeReach = 1.4f, attackingTime = 1.5f,
                speed = 0.9f, speedCharge = 3, riseSeconds = 1.3f,
                audioClipAttack = AudioClip.Takes("bone-chatter"), audioClipGetHit = AudioClip.Takes("bone-hurt"), audioClipDie = AudioClip.Takes("bone-death"),
            },
            "sleeper", new AnimatorController("sleeper", Moves.Fighter).Once("Appear", "sleeper-unroll").Start("Appear", 1).On("Rise", "ChuiLenZombie"), 0.8f, 2.1f,
            sleeper =>
            {
                sleeper.attackPoint = sleeper.Ahead(0, 1.2f);
                sleeper.shield = sleeper.Part("shield", 0.62f, 1.05f, new BoxCollider { Size = new Vector2(0.35f, 1) }, GameLayers.EnemySolid, GameTags.KhienSat)
                    .Holding(EnemyKit.Picture("shield-lantern"));
            }),

        ["samurai"] = Samurai,

        ["ghost"] = () => EnemyKit.Ground(
            new Enemy_DashMa
            {
                healthBase = 20, damageBase = 6, attackDistance = 11.5f, speed = 1.4f, speedCharge = 3, SkillDuration = 1.5f, DashSpeed = 24, DashDuration = 0.55f,
                audioClipAttack = AudioClip.Takes("spirit-ready"), audioClipGetHit = AudioClip.Takes("spirit-hurt"), audioClipDie = AudioClip.Takes("spirit-death"),
                deadMaterial = new Material { Name = "ghost" },
            },
            "robe",
            new AnimatorController("ghost", Moves.Fighter).Once("Attack", "attack").Once("Dash", "attack", strike: "EnableCollider").On("Charge", "QuaiDash").On("Over", "DisableCollider"),
            0.9f, 2.1f,
            ghost =>
            {
                ghost.isHumanoid = false;
                ghost.colliderDash = ghost.HitBox(0.65f, 1.5f, 2.1f, 0.65f).Entity;
                ghost.trailXanh1 = ghost.Stream(ParticleLooks.Sparkles, 30, 0, 1.2f);
                ghost.trailXanh2 = ghost.Stream(ParticleLooks.Sparkles, 20, 0, 0.4f);
                var streak = new LineRenderer
                {
                    Mode = LineMode.Trail, Width = 0.9f, EndWidth = 0, Colour = new Color(StageColours.Cream, 0.2f), TrailSeconds = 0.15f,
                    Order = WorldOrder.Enemies - 1, Running = false,
                };
                ghost.Ahead(0, 1.5f).Entity.With(streak);
                ghost.trailNguoi = streak;
            }),

        ["thruster"] = () => EnemyKit.Ground(
            new Enemy_ChocKiem
            {
                healthBase = 27, damageBase = 9, attackDistance = 2.2f, bladeReach = 2.6f, attackingTime = 2.25f, speed = 1.8f, speedCharge = 4.2f,
                dashSpeed = 8, dashDuration = 0.1f, lungesUpToHim = true, slashRange = 4.2f,
            },
            "tailor", new AnimatorController("thruster", Moves.Fighter).Once("Attack", "attack", strike: Strike).On("Charge", "QuaiDash"), 0.8f, 2.1f,
            thruster =>
            {
                thruster.slashFx = EnemyKit.Picture("long-stitch").With(new AutoPooling { ExistTime = 0.2f });
                thruster.slashFx.Transform.LocalPosition = new Vector3(1.2f, 1.5f, 0);
                thruster.slashFx.Transform.Scale = new Vector3(0.55f, 0.8f, 1); // as long as slashRange
                thruster.slashFx.Active = false;
                thruster.animator.Entity.Holding(thruster.slashFx);
            }),

        ["whirler"] = () => EnemyKit.Ground(
            new Enemy_PhoXoayKiem
            {
                healthBase = 50, damageBase = 7, attackDistance = 7, speed = 1.6f, speedCharge = 3.4f,
                chemXoayDuration = 1.7f, chemXoayRange = 6, chemXoayCooldown = 2.4f, chemXoayDashSpeed = 7.5f, chemXoayDashDuration = 1,
            },
            "parasol",
            new AnimatorController("whirler", Moves.Fighter).Once("Spin", "attack", strike: "QuaiDash").On("Open", "SetBatTu").On("Close", "SetHetBatTu"),
            0.8f, 2.1f,
            whirler =>
            {
                whirler.attackPoint = whirler.Ahead(0, 1.4f);
                whirler.xoayKiemAudioSource = whirler.Voice();
                whirler.xoayKiemAudioSource.Clip = AudioClip.Get("whirl");
                whirler.xoayParticle = whirler.HitBox(0, 1.55f, 2.9f, 1.6f, 1).Entity;
                whirler.trailFX = whirler.Stream(ParticleLooks.Petals, 24, 0, 1.5f);
                whirler.trailFX2 = whirler.Stream(ParticleLooks.Dust, 12);
            }),

        ["axe-dancer"] = () => EnemyKit.Ground(
            new Enemy_XoayRiu
            {
                // Both axes touch whom he passes.
                healthBase = 50, damageBase = 5, attackDistance = 5, speed = 1.6f, speedCharge = 3.6f, dashSpeed = 6.5f,
            },
            "turner", new AnimatorController("axe-dancer", Moves.Fighter).Once("Attack", "attack", strike: Strike, events: "33 BatAudioWalk"), 0.8f, 2.1f,
            dancer =>
            {
                var box = new BoxCollider { Size = new Vector2(2.8f, 1.4f), Running = false };
                dancer.Part("axes", 0, 1.05f, box, GameLayers.EnemyHit);
                dancer.attackBox = box;
                dancer.audioSource = dancer.Voice();
                dancer.audioSource.Clip = AudioClip.Get("whirl");
            }),
    };

    /// <summary>A samurai who hears the moments of his movements through a relay of his own.</summary>
    private static Entity Samurai()
    {
        const float reach = 2.8f;
        var relay = new EnemyAnimSamurai();
        var samurai = new Enemy_Samurai
        {
            healthBase = 50, damageBase = 11, speed = 1.7f, speedCharge = 4.4f, KickSpeed = 7, kicksUpToHim = true, landsToCut = true,
            attackDistance = reach, AttackInfo = [new Attack_Info { skillName = "Boot and blade", Attack_Distance = reach, Attack_Time = 1.9f }],
            audioClipAttack = AudioClip.Takes("samurai-shout"), audioClipGetHit = AudioClip.Takes("samurai-guard"), audioClipDie = AudioClip.Takes("samurai-death"),
        };
        var moves = new AnimatorController("samurai", Moves.Fighter)
            .Once("Attack", "attack", strike: nameof(EnemyAnimSamurai.Chem)).On("Kick", nameof(EnemyAnimSamurai.Kick));
        return EnemyKit.Ground(samurai, "general", moves, 0.9f, 2.5f, samurai =>
        {
            relay.main_ = samurai.Entity;
            // No farther ahead than his body, or it would end up in a wall.
            samurai.startPoint = samurai.Ahead(0.3f, 1.3f);
        }, relay);
    }
}

namespace Duskfable.Content;

/// <summary>Enemies who fight from close by.</summary>
internal static class Fighters
{
    private const string Strike = nameof(EnemyAnimAttack.AttackOneHit);

    public static readonly Dictionary<string, Func<Entity>> Kinds = new()
    {
        ["soldier"] = () => EnemyKit.Ground(
            new Enemy_CamKiem
            {
                healthBase = 27, damageBase = 12, attackDistance = 2.6f, bladeReach = 2.4f, attackingTime = 1.4f,
                speed = 1.8f, speedCharge = 4.4f, ChemStyle = 2,
            },
            "soldier", new AnimatorController("soldier", Moves.Fighter).Once("Attack", "attack2", "AttNumb=1", strike: Strike), 0.9f, 2.1f),

        ["hammerer"] = () => EnemyKit.Ground(
            new EnemyCamBua { healthBase = 95, damageBase = 14, attackDistance = 2.6f, speed = 1.2f, speedCharge = 3.2f, lungesUpToHim = true },
            "brute",
            new AnimatorController("hammerer", Moves.Fighter)
                .Once("Attack", "hammer-combo", strike: nameof(EnemyAnimAttack.ComboHit),
                    events: "26 QuaiDashSmall, 66 QuaiDashSmall, 106 QuaiDash, 118 EnableCollider, 118 RungNhe"),
            1.5f, 2.6f,
            brute =>
            {
                brute.attackPoint = brute.Ahead(0, 1.2f);
                Stones(brute, 2.4f);
                brute.TronCollider = Swing(brute);
                brute.TronCollider2 = Swing(brute);
            }),

        ["swordsman"] = () => Heavy(
            new EnemyGolem
            {
                healthBase = 95, damageBase = 14, attackDistance = 3.6f, speed = 1.6f, speedCharge = 4, blockSkillDistance = 4,
                dashSpeed = 9, dashDurationSmall = 0.09f, dashDuration = 0.15f, attackDuration1 = 3, lungesUpToHim = true,
                chemClip = AudioClip.Takes("samurai-slash"),
            },
            "swordsman",
            new AnimatorController("swordsman", Moves.Fighter)
                .Once("Attack", "attack", strike: nameof(EnemyGolemEvent.AttackGolemSpecial),
                    events: "24 GolemDashSmall, 25 BatAudio, 54 GolemDashSmall, 55 BatAudio, 90 GolemDash, 91 BatAudio")
                .Once("Attack2", "attack2", strike: nameof(EnemyGolemEvent.AttackGolem), events: "27 BatAudio"),
            1, 2.6f,
            duellist =>
            {
                duellist.slash =
                [
                    duellist.HitBox(1.7f, 1.2f, 2.8f, 2.2f, 0.15f),
                    duellist.HitBox(1.7f, 1.4f, 2.8f, 2.4f, 0.15f),
                    duellist.HitBox(1.9f, 1.1f, 3.2f, 2.2f, 0.15f),
                ];
                duellist.angles = new Vector3[3];
                // His blade is too fast for the eye.
                foreach (var cut in duellist.slash)
                {
                    var trace = BossKit.Picture("general-slash");
                    trace.Transform.LocalPosition = new Vector3(-0.15f, 0, 0);
                    trace.Transform.Scale = new Vector3(0.55f, 0.55f, 1);
                    cut.Entity.Holding(trace);
                }
            }),

        ["golem"] = () => Heavy(
            new EnemyGolem
            {
                isGolem = true, healthBase = 95, damageBase = 8, attackDistance = 8.8f, speed = 1, speedCharge = 2, attackDuration2 = 1.8f,
                spikeRange = 4.4f, spikeSkillDuration = 2.4f, spikeDoc = EnemyKit.Thing("spikes"), chemClip = AudioClip.Takes("heavy-swing"),
            },
            "golem",
            new AnimatorController("golem", Moves.Fighter)
                .Once("Attack", "attack", strike: nameof(EnemyGolemEvent.AttackGolem), events: "28 BatAudio, 38 RungNhe")
                .Once("Attack2", "attack2", strike: nameof(EnemyGolemEvent.AttackGolemSpecial), events: "28 BatAudio, 38 RungManh"),
            1.9f, 2.6f,
            golem =>
            {
                golem.attackPoint = golem.Ahead(1.9f, 0.6f);
                // They fly as far as the ground shakes under the hero.
                Stones(golem, 3.3f);
                golem.colliderDamTay = golem.HitBox(1.9f, 0.8f, 1.8f, 1.6f, 0.12f);
            }),

        ["centaur"] = () => EnemyKit.Ground(
            new Enemy_Centaur
            {
                healthBase = 95, damageBase = 14, attackDistance = 14, meleeDistance = 3.4f, speed = 2, speedCharge = 4.5f, attackingTime = 1.5f,
                ramAttackDistance = 6.5f, ramDuration = 2.2f,
                nguaHiAudioClip = AudioClip.Get("horse-neigh"), nguaSnort = AudioClip.Get("horse-snort"), nguaFootStep = AudioClip.Takes("hoof"),
            },
            "centaur",
            new AnimatorController("centaur", Moves.Fighter)
                .Loop("idle", "isRunning & Idle").Loop("run", "isRunning", events: "0 BatAudioWalk, 10 BatAudioWalk")
                .Hold("RamRun", "rally", events: "12 EnableSmokeCentaur").Once("Attack", "attack", strike: Strike),
            2, 2.4f,
            centaur =>
            {
                centaur.isHumanoid = false;
                centaur.attackPoint = centaur.Ahead(0, 1.3f);
                centaur.AudioSource = centaur.Voice();
                centaur.colliderMelee = centaur.HitBox(1.2f, 1.3f, 2.4f, 2.2f);
                centaur.colliderMelee.isNgaNgua = true;
                centaur.colliderMelee.attackTime = 1.2f;
                centaur.smoke = centaur.Stream(ParticleLooks.Dust, 22);
            }),
    };

    private static void Stones(EnemyMember enemy, float x)
    {
        enemy.rockVFX = Prefabs.Build("enemies/rocks")!.Hidden();
        enemy.rockVFX.Transform.LocalPosition = new Vector3(x, 0.1f, 0);
        enemy.animator.Entity.Holding(enemy.rockVFX);
    }

    /// <summary>The hammer passes by: half as heavy as when it comes down.</summary>
    private static EnemyColliderDamage Swing(EnemyCamBua brute)
    {
        var swing = brute.HitBox(1.5f, 1.2f, 2.4f, 2, 0.12f);
        swing.force = 0.5f;
        return swing;
    }

    /// <summary>Golem and duellist hear their movements' moments through a relay of their own.</summary>
    private static Entity Heavy(EnemyGolem enemy, string figure, AnimatorController moves, float width, float height, Action<EnemyGolem> arm) =>
        EnemyKit.Ground(enemy, figure, moves, width, height, golem =>
        {
            golem.wallPosition = golem.Ahead(0, 1);
            golem.audioSource = golem.Voice();
            arm(golem);
        }, new EnemyGolemEvent { golem = enemy });
}

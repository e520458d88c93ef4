namespace Duskfable.Content;

/// <summary>Enemies on four legs, and some that only look like it.</summary>
internal static class Beasts
{
    private const string Strike = nameof(EnemyAnimAttack.AttackOneHit);

    public static readonly Dictionary<string, Func<Entity>> Kinds = new()
    {
        ["hound"] = () => Dog(
            new Enemy_DemonDog
            {
                healthBase = 50, damageBase = 8, attackingTime = 1.4f, speed = 2, speedCharge = 6, crouchSeconds = 0.45f, dashSpeed = 12, dashDuration = 0.3f,
            }, "hound", 1.5f, 1.6f),

        ["ram-hound"] = () => Dog(
            new Enemy_DemonDog { isVeyruDog = true, healthBase = 50, damageBase = 8, meleeDistance = 9, speed = 2, speedCharge = 9 },
            "temple-dog", 1.7f, 1.6f),

        ["cracker-dog"] = () => Dog(
            new Enemy_DemonDog
            {
                isDogBoss = true, healthBase = 20, damageBase = 8, speed = 2, speedCharge = 7, crouchSeconds = 0.45f, dashSpeed = 15,
            }, "cracker-dog", 1.5f, 1.6f),

        // Three Barks calls them.
        ["mask-pup"] = () => Dog(
            new Enemy_DemonDog
            {
                isDogBoss = true, healthBase = 20, damageBase = 4, speed = 2, speedCharge = 6, crouchSeconds = 0.6f, dashSpeed = 14,
            }, "mask-pup", 1.3f, 1.55f),

        ["toad"] = () => EnemyKit.Ground(
            new EnemyNhoBaiCut
            {
                healthBase = 27, damageBase = 9, attackDistance = 2.6f, attackingTime = 2.2f, speed = 1.6f, speedCharge = 3.6f, aoeDoc = EnemyKit.Thing("pool"),
                audioClipAttack = AudioClip.Takes("beast-ready"), audioClipGetHit = AudioClip.Takes("beast-hurt"), audioClipDie = AudioClip.Takes("beast-death"),
            },
            "toad",
            new AnimatorController("toad", Moves.Fighter)
                .Once("Attack", "attack", strike: nameof(EnemyAnimAttack.SpamAoeNhoCut)).On("Bite", Strike).Loop("idle", "attacking"),
            1.1f, 1.6f,
            toad =>
            {
                toad.isHumanoid = false;
                toad.Clear(0.3f);
                toad.spamAoePoint = toad.Ahead(2.1f, 0);
            }),

        ["bull"] = Bull,

        ["centaur-archer"] = () => EnemyKit.Ground(
            new Enemy_Centaur_Range
            {
                // Each of three arrows.
                healthBase = 95, damageBase = 7, attackDistance = 12, attackingTime = 2, daNguaDistance = 3, speed = 2, speedCharge = 4,
                muiTen = EnemyKit.Thing("antler-arrow"),
                audioClipAttack = AudioClip.Takes("horse-snort"), audioClipGetHit = AudioClip.Takes("horse-neigh"), audioClipDie = AudioClip.Takes("beast-death"),
            },
            "stag",
            new AnimatorController("centaur-archer", Moves.Fighter)
                .Once("Attack", "attack", strike: Strike).Once("Kick", "attack2", strike: Strike).On("Charge", nameof(EnemyAnimAttack.QuaiDash)),
            1.5f, 2.4f,
            stag =>
            {
                stag.isHumanoid = false;
                stag.Clear(0.5f);
                stag.attackPoint = stag.Ahead(0.9f, 1.95f);
            }),
    };

    private static Entity Dog(Enemy_DemonDog dog, string figure, float width, float height)
    {
        dog.burstsUncrowned = true;
        dog.audioClipAttack = AudioClip.Takes("dog-growl");
        dog.audioClipGetHit = AudioClip.Takes("dog-hurt");
        dog.audioClipDie = AudioClip.Takes("dog-death");
        var moves = new AnimatorController(figure, Moves.Fighter).On("Step", nameof(EnemyAnimAttack.BatAudioWalk));
        if (dog.isVeyruDog)
            moves.Loop("idle", "isAttack & Idle").Once("Attack", "attack").Loop("run", "isAttack");
        else
            moves.Once("Attack", "attack", events: $"1 {nameof(EnemyAnimAttack.BatAudioWalk)}");
        return EnemyKit.Ground(dog, figure, moves, width, height, dog =>
        {
            dog.isHumanoid = false;
            dog.Clear(0.5f);
            if (dog.isDogBoss)
                dog.Entity.Holding(dog.lavaNo = Prefabs.Build("enemies/blast")!.Hidden());
        });
    }

    /// <summary>A bull that hears the moments of its movements as bosses do.</summary>
    private static Entity Bull()
    {
        var bull = new Enemy_Minotaur
        {
            healthBase = 95, damageBase = 14, attackDistance = 3.3f, attackRange = 1.3f, speed = 1.4f, speedCharge = 3.8f, dashSpeed = 14, dashDuration = 0.25f,
            // Whom it has thrown down before a wall gets away from there.
            sparesFallen = true, attackDuration2 = 2.4f,
            audioClipAttack = AudioClip.Takes("beast-ready"), audioClipGetHit = AudioClip.Takes("beast-hurt"), audioClipDie = AudioClip.Takes("beast-death"),
        };
        var moves = new AnimatorController("bull", Moves.Fighter)
            .Once("Attack", "attack", strike: nameof(EnemyBossEvent.Attack), events: "58 RungNhe")
            .Once("Attack2", "attack2", strike: nameof(EnemyBossEvent.SpecialAttack), events: "38 RungManh")
            .On("Charge", nameof(EnemyBossEvent.Dash));
        return EnemyKit.Ground(bull, "moon-ox", moves, 1, 2.65f, bull =>
        {
            bull.attackPoint = bull.Ahead(1.6f, 0.9f);
            bull.Entity.Need<Glint>().unarmed = ("attack", "head");
            bull.Clear(0.5f);
        }, new EnemyBossEvent { boss = bull });
    }
}

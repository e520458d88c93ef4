namespace Duskfable.Content;

/// <summary>Enemies of the air.</summary>
internal static class Flyers
{
    public static readonly Dictionary<string, Func<Entity>> Kinds = new()
    {
        ["bat"] = () => EnemyKit.Flying(
            new EnemyGiantBat { healthBase = 20, damageBase = 8, flySpeed = 5, visionDistance = 12, kickDuration = 0.7f, swoopsPast = true, cry = AudioClip.Get("bat-screech") },
            "bat", new AnimatorController("bat", Moves.Death).Loop("attack", "Kick").Loop("rest", "Idle").Loop("idle"), 1.3f, 1.5f,
            bat => bat.audioSource = bat.Voice()),

        ["spitting-bat"] = () => EnemyKit.Flying(
            new EnemyDoiBanXa
            {
                healthBase = 20, damageBase = 8, flySpeed = 2.5f, visionDistance = 11,
                bullet = EnemyKit.Thing("spit"), cry = AudioClip.Get("plant-spit"),
            },
            "spitter", new AnimatorController("spitter", Moves.Death).Once("Attack", "attack2", seconds: 1.6f).Loop("idle"), 1.3f, 1.5f,
            bat =>
            {
                bat.spawnBulletPoint = bat.Ahead(0.3f, 0.7f);
                bat.audioSource = bat.Voice();
            }),

        ["kite"] = Kite,
    };

    private static Entity Kite()
    {
        var path = new Tween { kind = TweenKind.MoveBy, points = [new(6, 0.8f, 0)], duration = 4, ease = Ease.InOut, loop = true, backAndForth = true };
        var kite = new Enemy_SpamDan
        {
            healthBase = 50, damageBase = 11, danRed = EnemyKit.Thing("shell"), impactDead = EnemyKit.Thing("rocks"), moveTween = path,
        };
        var moves = new AnimatorController("kite", Moves.Death).Once("Attack", "attack", strike: nameof(EnemyAnimAttack.Ban1MuiTen)).Loop("idle");
        return EnemyKit.Flying(kite, "kite", moves, 1.4f, 1.6f, kite =>
        {
            kite.gunHead = kite.Ahead(0, 0.5f);
            kite.audioSource = kite.Voice();
            kite.audioSource.Clip = AudioClip.Get("launch-fire");
        }).With(path);
    }
}

namespace Duskfable.Content;

/// <summary>Enemies who shoot and throw; some strike, too, when the hero comes close.</summary>
internal static class Throwers
{
    public static readonly Dictionary<string, Func<Entity>> Kinds = new()
    {
        ["archer"] = () => EnemyKit.Ground(
            new Enemy_BanCung
            {
                healthBase = 20, damageBase = 8, attackDistance = 12, attackingTime = 2.2f, speed = 1.6f, speedCharge = 2.4f,
                muiTen = EnemyKit.Thing("arrow"),
            },
            "archer", Shooting("archer"), 0.8f, 2.3f,
            archer => archer.GunHead = archer.Ahead(0.9f, 1.45f)),

        ["knifer"] = () => EnemyKit.Ground(
            new Enemy_NemDao
            {
                healthBase = 20, damageBase = 8, attackDistance = 10, attackingTime = 1.9f, speed = 2.2f, speedCharge = 3.6f,
                dashTime = 0.1f, currentSpeed = 3, muiTen = EnemyKit.Thing("knife"),
            },
            "knifer", Shooting("knifer"), 0.8f, 2.1f,
            knifer => knifer.GunHead = knifer.Ahead(0.9f, 1.4f)),

        ["poisoner"] = () => EnemyKit.Ground(
            new Enemy_NemDoc
            {
                isUpgrade = true, healthBase = 27, damageBase = 9, attackDistance = 11, speed = 1.5f, speedCharge = 2, muiTen = EnemyKit.Thing("flask"),
                crownedFlask = EnemyKit.Thing("large-flask"), extraThrowHeight = 9,
            },
            "poisoner",
            Both("poisoner", events: "37 Ban1MuiTenExtra"),
            0.9f, 2.1f,
            poisoner => poisoner.GunHead = poisoner.Ahead(0.7f, 1.7f)),

        ["goat"] = () => EnemyKit.Ground(
            new Enemy_DeNemRiu
            {
                healthBase = 50, damageBase = 11, attackDistance = 9, speed = 1.7f, speedCharge = 3, muiTen = EnemyKit.Thing("axe"),
                audioClipAttack = AudioClip.Takes("monster-attack"),
                audioClipGetHit = AudioClip.Takes("monster-shout"),
                audioClipDie = AudioClip.Takes("monster-death"),
            },
            "goat", Both("goat"), 1.1f, 2.3f,
            goat =>
            {
                goat.GunHead = goat.Ahead(0.9f, 1.6f);
                goat.attackPoint = goat.Ahead(0, 1.3f);
                goat.axeInHand = goat.Ahead(0, 0);
                goat.axeInHand.Entity.With(new PuppetLimb { Limb = "blade" });
            }),

        ["spearman"] = Spearman,
        ["mage"] = Mage,

        ["straw-man"] = () => EnemyKit.Ground(
            new Enemy_BuNhin
            {
                healthBase = 50, damageBase = 11, attackDistance = 0, speed = 0, speedCharge = 0, resetPatrolPath = false,
                muiTen = EnemyKit.Thing("straw-bolt"),
            },
            "dummy", Shooting("dummy"), 0.9f, 2.1f,
            dummy => dummy.GunHead = dummy.Ahead(0.7f, 1.3f)),
    };

    /// <inheritdoc cref="Mage"/>
    private static Entity Spearman()
    {
        var spearman = new EnemyNemGiao
        {
            healthBase = 27, damageBase = 9, attackDistance = 10, speed = 1.6f, speedCharge = 2.6f, visionMelee = 2.4f, muiTen = EnemyKit.Thing("harpoon"),
        };
        var moves = new AnimatorController("spearman", Moves.Fighter)
            .Once("Attack", "attack", strike: nameof(EnemyLinhNemGiaoAnimator.BanGiao))
            .Once("Attack2", "attack2", strike: nameof(EnemyLinhNemGiaoAnimator.MeleeNemGiao));
        return EnemyKit.Ground(spearman, "fisher", moves, 0.8f, 2.2f,
            spearman =>
            {
                spearman.GunHead = spearman.Ahead(0.8f, 1.3f);
                spearman.meleePoint = spearman.Ahead(0, 1.25f);
            },
            new EnemyLinhNemGiaoAnimator { enemyNemGiao = spearman });
    }

    /// <summary>A mage who hears the moments of his movements through a relay of his own.</summary>
    private static Entity Mage()
    {
        var mage = new Enemy_PhapSuNguoi
        {
            healthBase = 20, damageBase = 8, attackDistance = 12, speed = 1.3f, speedCharge = 1.8f,
            muiTen = EnemyKit.Thing("bolt"), danPhuThuy = AudioClip.Takes("spell"),
        };
        var moves = new AnimatorController("mage", Moves.Fighter)
            .Once("Attack", "attack", strike: nameof(EnemyPhapSuAnimator.Ban1MuiTen))
            .Once("Attack2", "attack2", strike: nameof(EnemyPhapSuAnimator.PhapSuMelee));
        return EnemyKit.Ground(mage, "mage", moves, 0.9f, 2.3f,
            mage =>
            {
                mage.GunHead = mage.Ahead(1.1f, 1.6f);
                mage.attackPoint = mage.Ahead(0, 1.3f);
                mage.audioSource = mage.Voice();
            },
            new EnemyPhapSuAnimator { enemyPhapSu = mage });
    }

    private static AnimatorController Shooting(string name, string events = "") =>
        new AnimatorController(name, Moves.Fighter).Once("Attack", "attack", strike: nameof(EnemyAnimAttack.Ban1MuiTen), events: events);

    private static AnimatorController Both(string name, string events = "") => Shooting(name, events).Once("Attack2", "attack2", strike: nameof(EnemyAnimAttack.AttackOneHit));
}

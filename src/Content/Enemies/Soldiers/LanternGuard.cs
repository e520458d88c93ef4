namespace Duskfable.Content;

/// <summary>The Lantern Guard: those who fight in waves.</summary>
internal static class LanternGuard
{
    private const string Strike = nameof(EnemyAnimAttack.AttackOneHit);
    /// <summary>A somersault ends where he is on his feet again.</summary>
    private const int RollSteps = 40;

    public static readonly Dictionary<string, Func<Entity>> Kinds = new()
    {
        ["recruit"] = () => EnemyKit.Ground(
            new TestKeThua { healthBase = 27, damageBase = 9, attackDistance = 1.9f, bladeReach = 2.4f, attackingTime = 1.1f, speedCharge = 4 },
            "guard-sword", Moves.Fighter, SoldierKit.Width, SoldierKit.Height),

        ["tumbler"] = () => SoldierKit.Build<LinhChemLienTuc2, LinhChemLienTucAnimation>(
            new LinhChemLienTuc2 { healthBase = 27, damageBase = 9, attackDistance = 1.7f, attackingTime = 1.1f, speedCharge = 4, kickFameOrigin = RollSteps },
            "guard-tumbler", Tumbling("ChemLuonSauLon", "Xoet"),
            tumbler =>
            {
                var ball = tumbler.HitBox(0.1f, 1.1f, 0.9f, 0.9f, seconds: 0.8f);
                ball.attackTime = 0.12f;
                var blade = tumbler.HitBox(1.2f, 1.1f, 1.8f, 1.2f, seconds: 0.15f);
                blade.force = 7;
                tumbler.colliderDMG = [ball, blade];
                var relay = tumbler.animator.Entity.Need<LinhChemLienTucAnimation>();
                relay.audioS = tumbler.Voice();
                relay.xoetClip = AudioClip.Takes("axe-swing");
            }),

        ["shield-guard"] = () => SoldierKit.Build<LinhGacKG3, LinhGacKG2Animation>(
            new LinhGacKG3 { healthBase = 50, damageBase = 9, attackDistance = 2.4f, attackingTime = 1.1f, speedCharge = 3.6f, BatForce = 600 },
            "guard-shield", SoldierKit.Moves("shield guard"), Shielded),

        ["fire-archer"] = () => SoldierKit.Build<LinhBanNo, LinhGacCungTenAnimation>(
            new LinhBanNo
            {
                healthBase = 20, damageBase = 8, attackDistance = 14, attackingTime = 2.2f, resetPatrolPath = false, muiTen = EnemyKit.Thing("fire-arrow"),
            },
            "guard-archer", SoldierKit.Moves("fire archer", strike: "Ban"), archer => archer.GunHead = archer.Ahead(0.66f, 1.45f)),

        ["gun-guard"] = () => SoldierKit.Build<LinhGacSung2, LinhGacSungAnimation>(
            new LinhGacSung2 { healthBase = 27, damageBase = 9, attackDistance = 12, attackingTime = 1.9f, resetPatrolPath = false },
            "guard-gun", SoldierKit.Moves("gun guard", strike: "Ban").On("Load", "nap"), Armed),

        ["bomb-hugger"] = () => SoldierKit.Build<LinhOmBom2, LinhOmBomAnimation>(
            new LinhOmBom2 { healthBase = 20, damageBase = 8, attackDistance = 2.6f, attackingTime = 1.1f, speedCharge = 4.4f },
            "guard-bomb", SoldierKit.Moves("bomb hugger", strike: "TuNo"),
            hugger =>
            {
                hugger.bomb = new BombInArms();
                SoldierKit.Bomb(hugger, hugger.bomb, "guard-bomb");
            }),

        ["bomb-thrower"] = () => Thrower(looksLeft: true),

        ["twin-sword"] = () => SoldierKit.Build<LinhCam2Kiem, LinhCam2KiemAnimation>(
            new LinhCam2Kiem
            {
                healthBase = 50, damageBase = 11, attackDistance = 1.9f, bladeReach = 2.6f, attackingTime = 1.1f, speedCharge = 4.2f, watchDistance = 25,
            },
            "guard-twin", SoldierKit.Moves("twin sword")),
    };

    /// <summary>Men of the older guard who are no good for waves.</summary>
    public static readonly Dictionary<string, Func<Entity>> Old = new()
    {
        ["old-tumbler"] = () => SoldierKit.Guard(
            new LinhChemLienTuc
            {
                healthBase = 27, damageBase = 9, attackDistance = 1.7f, bladeReach = 2.1f, attackingTime = 1.1f, speedCharge = 4, kickFameOrigin = RollSteps,
            },
            "guard-tumbler", Tumbling("ChemSauLon", ""),
            tumbler =>
            {
                tumbler.Weapon = tumbler.Ahead(0, 0);
                tumbler.Weapon.Entity.With(new PuppetLimb { Limb = "blade" });
            }),

        ["old-shield-guard"] = () => SoldierKit.Guard(
            new LinhGacKG2 { healthBase = 50, damageBase = 11, hp = 5, attackDistance = 1.6f, bladeReach = 2.3f, attackingTime = 1.1f, speedCharge = 3.6f },
            "guard-shield", SoldierKit.Moves("old shield guard"), Shielded),

        ["archer-guard"] = () => SoldierKit.Guard(
            new LinhGacCungTen
            {
                healthBase = 20, damageBase = 8, hp = 2, attackDistance = 12, attackingTime = 1.5f, muiTen = EnemyKit.Thing("guard-arrow"),
            },
            "guard-archer", SoldierKit.Moves("archer guard", strike: "Ban"), archer => archer.GunHead = archer.Ahead(0.66f, 1.45f)),

        ["old-gun-guard"] = () => SoldierKit.Guard(
            new LinhGacSung { healthBase = 27, damageBase = 9, attackDistance = 12, attackingTime = 1.9f },
            "guard-gun", SoldierKit.Moves("old gun guard", strike: "Ban").On("Load", "nap"), Armed),

        ["powder-guard"] = () => SoldierKit.Guard(
            new LinhGacSung { healthBase = 27, damageBase = 9, attackDistance = 12, attackingTime = 1.9f, noBom = true },
            "guard-gun", SoldierKit.Moves("powder guard", strike: "Ban").On("Load", "nap"),
            guard =>
            {
                Armed(guard);
                // What he has on his back goes off when he falls, and strikes whoever stands beside him.
                guard.Ahead(-0.45f, 1.2f).Entity.Holding(EnemyKit.Picture("bomb-guard"));
            }),

        ["old-bomb-hugger"] = () => SoldierKit.Guard(
            new LinhOmBom { healthBase = 20, damageBase = 8, hp = 2, attackDistance = 2.6f, attackingTime = 1.1f, speedCharge = 4.4f },
            "guard-bomb", SoldierKit.Moves("old bomb hugger", strike: "TuNo"),
            hugger =>
            {
                hugger.bomb = new BombInArms { ExplorRadius = 2.8f };
                SoldierKit.Bomb(hugger, hugger.bomb, "guard-bomb");
            }),

        ["sleeping-giant"] = () => SoldierKit.Build<LinhKhongLo, LinhKhongLoAnimation>(
            new LinhKhongLo
            {
                healthBase = 95, damageBase = 14, hp = 12, speed = 1.4f, speedCharge = 2.6f, timeToNgoi = 1.4f,
                attackDistances = [4.7f, 4.3f], attackingTimes = [1.4f, 1.6f],
            },
            "guard-giant",
            new AnimatorController("sleeping giant", Moves.Fighter)
                .Loop("doze", "!Awake").Once("Len", "get-up", seconds: 1.4f)
                .Once("Attack", "hop-pound", "AttStyle=1 & Style=1", strike: "Bo").Once("Attack", "pound", "AttStyle=1", strike: "Bo")
                .Once("Attack", "broom", "Style=1", strike: "Xien").Once("Attack", "ram-club", strike: "Xien"),
            giant =>
            {
                SoldierKit.Watch(giant, new LinhKhongLoTrigger(), 6);
                giant.dauBua = giant.Ahead(4.2f, 0.5f);
            }, 1.9f, 3.45f),

        ["arm-swinger"] = () => SoldierKit.Build<LinhQuayTay, LinhQuayTayAnimation>(
            new LinhQuayTay { healthBase = 50, damageBase = 11, hp = 5, speedCharge = 3.4f, patrolRank = 8 },
            "guard-spinner", SoldierKit.Moves("arm swinger", strike: "Xoay").On("Swish", "Xoay"),
            swinger =>
            {
                swinger.AttTrans = swinger.Ahead(0, 1.4f);
                var relay = swinger.animator.Entity.Need<LinhQuayTayAnimation>();
                relay.audioS = swinger.Voice();
                relay.audioclipQ = AudioClip.Takes("whirl");
                swinger.VongTranhDan = EnemyKit.Picture("blade-ring");
                swinger.VongTranhDan.Transform.LocalPosition = new Vector3(0, 1.4f, 0);
                swinger.VongTranhDan.Active = false;
                swinger.animator.Entity.Holding(swinger.VongTranhDan);
            }),

        ["sword-clerk"] = () => SoldierKit.Build<LinhCamKiem, LinhCamKiemAnimation>(
            new LinhCamKiem { healthBase = 27, damageBase = 9, attackDistance = 2.2f, attackingTime = 1.1f, speedCharge = 3.8f },
            "guard-sword", SoldierKit.Moves("sword clerk")),

        ["dash-clerk"] = () => SoldierKit.Build<LinhDash, LinhDashAnimator>(
            new LinhDash { healthBase = 27, damageBase = 7, attackDistance = 2.6f, attackingTime = 1.1f, speedCharge = 4.6f },
            "guard-dash", SoldierKit.Moves("dash clerk"), width: 1, height: 1.65f),

        ["charging-guard"] = () => EnemyKit.Ground(
            new LinhGacKK { healthBase = 27, damageBase = 9, attackDistance = 1.6f, speedCharge = 5.5f, patrolRank = 10 },
            "guard-charger", SoldierKit.Moves("charging guard", Strike), SoldierKit.Width, SoldierKit.Height),

        ["walking-guard"] = () => EnemyKit.Ground(
            new LinhGacDi { healthBase = 27, damageBase = 9, attackDistance = 1.3f, speedCharge = 3, patrolRank = 7 },
            "guard-walker", SoldierKit.Moves("walking guard", Strike), SoldierKit.Width, SoldierKit.Height),

        ["spike-shield"] = () => EnemyKit.Ground(
            new LinhGai { healthBase = 50, damageBase = 11, hp = 5, attackDistance = 1.3f, speedCharge = 5 },
            "guard-spike",
            new AnimatorController("spike shield", Moves.Fighter)
                .Once("Action", "raise-door", "Up").Once("Action", "lower-door").Loop("run-door", "Follow & !Up").Loop("walk-door", "!Up"),
            SoldierKit.Width, SoldierKit.Height,
            bearer =>
            {
                bearer.spikes = bearer.HitBox(0.4f, 2.3f, 1.4f, 0.5f);
                bearer.shield = new LinhGaiShield { mainEnemyScript = bearer.Transform };
                bearer.Entity.With(bearer.shield);
            }),
    };

    /// <summary>Whom a map names only by his kind can't be turned round there, so there is one for each side.</summary>
    public static void Register() => Prefabs.Register("enemies/bomb-thrower-right", () => Thrower(looksLeft: false));

    private static Entity Thrower(bool looksLeft)
    {
        var grenade = EnemyKit.Thing("grenade");
        return SoldierKit.Build<LinhNemBom, LinhNemBomAnimator>(
            new LinhNemBom
            {
                healthBase = 27, damageBase = 9, nhinTrai = looksLeft, quaBomTrai = grenade, quaBomPhai = grenade, looks = ["guard-thrower", "guard-thrower2"],
            },
            "guard-thrower", SoldierKit.Moves("bomb thrower", strike: "Nem").Once("Nem", "attack", strike: "Nem"),
            thrower =>
            {
                thrower.startPoint = thrower.Ahead(0.8f, 1.8f);
                thrower.maufun = PropKit.Burst("blood", 0, 0, (ParticleLooks.Scraps, 14));
                thrower.Entity.Holding(thrower.maufun);
            });
    }

    private static AnimatorController Tumbling(string turn, string swish) =>
        SoldierKit.Moves("tumbler").Once("Lon", "tumble", seconds: 1.2f).On("Turn", turn).On("Swish", swish);

    private static void Shielded(Soldier guard) => SoldierKit.Shield(guard, 0.77f, 1.28f, 0.4f, 1.3f);

    private static void Armed(LinhGacSung guard)
    {
        guard.GunHead = guard.Ahead(1.45f, 1.18f);
        guard.audios = guard.Voice();
        guard.bandan = AudioClip.Get("gun-shot");
        guard.napdan = AudioClip.Get("gun-reload");
        guard.flash = EnemyKit.Picture("gun-flash").With(new AutoPooling { ExistTime = 0.1f });
        guard.flash.Active = false;
        guard.GunHead.Entity.Holding(guard.flash);
    }
}

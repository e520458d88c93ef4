namespace Duskfable.Game;

/// <summary>
/// What a blow does to an older boss. Throws, slashes, dashes and blasts cost him so many throws each, and make him turn; elements and clones
/// take what they take from anybody. With his last throws he bows to the golden star.
/// </summary>
public abstract partial class LegacyBoss
{
    private const int LuckSides = 99;
    protected const int NoLuck = -10;
    private const int CriticalHits = 2;
    private const int BladeHits = 5;
    private const int GoldenHits = 5;
    private const float BowSeconds = 3.2f;
    private const float BeforeStar = 0.7f;
    private const float StarSeconds = 2;

    /// <summary>The number of throws that he takes. Each costs the same share of his health, so that elements and clones bring his end nearer, too.</summary>
    public int hp = 100;
    /// <summary>Of 99 throws so many, and one, count twice.</summary>
    public int crit;
    /// <summary>What a slash costs him, in throws.</summary>
    public int slashHits = 1;

    private bool _bows;

    // ---- how they differ ----

    /// <summary>What a dash costs him, in throws.</summary>
    protected virtual int BladeCost => BladeHits;

    /// <summary>What a blast costs him; most it leaves cold.</summary>
    protected virtual int BlastCost => 0;

    /// <summary>With his last throws he bows his head to the golden star.</summary>
    protected virtual bool OffersHimself => true;

    protected override void Started()
    {
        base.Started();
        crit = Stage.a5CritBoss ? Stage.crit : NoLuck;
    }

    // ---- blows ----

    /// <summary>Behind his shield he still turns round for throws and blades.</summary>
    protected override bool IsSafeFrom(HitKind kind) => BVed && kind != HitKind.Blow || base.IsSafeFrom(kind);

    /// <summary>A throw, or a blade (<see cref="EnemyGround.DashOver"/>), which alone gets through the paint of a boss who waits.</summary>
    public override void Hit(int damage, Vector3 backHitPosition, bool isMainDMG, bool isChacChanCrit, bool isChetChemPri, bool isDashChet, bool isHit)
    {
        var isBlade = isChetChemPri || isDashChet;
        if (!Lets(HitKind.Blow, damage) || !BossActive && !isBlade)
            return;
        hitPosition = backHitPosition;
        isChetChem = isChetChemPri;
        isDashChetCheck = isDashChet;
        if (isBlade)
            Take(isDashChet ? BladeCost : slashHits);
        else if (Rng.Int(0, LuckSides) <= crit)
            Take(CriticalHits, HudStyle.Crit);
        else
            Take(1);
    }

    /// <summary>A perfect dash is a dash like any other.</summary>
    public override void HitPefect(int damage) =>
        Hit(damage, Hero.Transform.Position, isMainDMG: true, isChacChanCrit: false, isChetChemPri: false, isDashChet: true, isHit: false);

    /// <summary>A blast. One that kills him tears at his body, and a later one leaves nothing of that.</summary>
    public override void Exp()
    {
        if (BlastCost == 0 || !Lets(HitKind.Bite, 0))
            return;
        Take(BlastCost);
        if (currentHealth > 0)
            return;
        EffectController.Instance.ToeThit(Transform.Position.X, Transform.Position.Y);
        if (EnemyDead)
            DespawnDelay();
    }

    /// <summary>The golden star ("phi dao", throwing knife) has found him.</summary>
    public void HitFiDao(Transform star)
    {
        if (!BVed)
            EffectController.Instance.ToeMauFiDao(star);
        // Nothing is left of him after the last one.
        var hits = _bows ? LastHits : GoldenHits;
        _bows = false;
        Take(hits);
    }

    private void Take(int hits, HudStyle style = HudStyle.Trang)
    {
        if (Ignores)
            return;
        if (!BVed)
        {
            KeepWalking();
            TakeHits(hits, hp, style);
        }
        HitBack();
    }

    /// <summary>He is not so easily confused.</summary>
    public override void MatHut(Vector2 bdPos) { }

    // ---- the golden star ----

    /// <summary>So much is left of him when he bows that no single blow can be quicker.</summary>
    private int LastHits => Math.Max(GoldenHits, Math.Max(BladeCost, slashHits));

    /// <summary>While he bows he belongs to the star: neither fire nor a clone is quicker.</summary>
    internal override bool Ignores => _bows || base.Ignores;

    /// <summary>At his end he knows it: nobody strikes any longer, and the hero sends the golden star. He doesn't bow before the fight has begun.</summary>
    protected override void Wounded()
    {
        base.Wounded();
        if (_bows || isEnemyWaitUpdate || !OffersHimself || Hero.isDieing || currentHealth <= 0 || currentHealth > Counted(Worth(LastHits, hp)))
            return;
        _bows = true;
        StopAll();
        DropAttack();
        ThoiBV();
        HitStun(BowSeconds);
        Hero.tgbv = Time.Now + BowSeconds;
        Stage.StopPlayer();
        CallLater(nameof(AwaitStar), BeforeStar);
        CallLater(nameof(TakeStar), StarSeconds);
    }

    public void AwaitStar()
    {
        if (IsHeroOnLeft)
            Hero.TurnRight();
        else
            Hero.TurnLeft();
        DuaDauRaDay();
        Hero.DisablePlayerExecute();
    }

    private Transform Neck => neck.Alive() ?? Transform;

    /// <summary>From where the hero stands the star may not reach him.</summary>
    public void TakeStar() => HitFiDao(Neck);

    /// <summary>Offers himself to the golden star.</summary>
    public void DuaDauRaDay() => Hero.DauBonEmDay2(Transform, Neck, Neck, LooksRight);
    public void DuaDauRaDay2() => DuaDauRaDay();
}

namespace Duskfable.Game;

/// <summary>
/// The older bosses. They stand in their arena as if they were part of it until somebody wakes them. They count blows instead of weighing
/// them, have several styles of attack, and lie where they fall; with that the stage ends by itself.
/// </summary>
public abstract class LegacyBoss : ArenaBoss
{
    private const int LuckSides = 99;
    private const int NoLuck = -10;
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
    public bool BossActive;

    private bool _bows;

    protected LegacyBoss() => hardMofeLife = 60;

    protected override bool LiesThere => true;

    /// <summary>With his last throws he bows his head to the golden star.</summary>
    protected virtual bool OffersHimself => true;

    /// <summary>What a slash or a dash costs him, in throws.</summary>
    protected virtual int BladeCost => BladeHits;

    /// <summary>So much is left of him when he bows that no single blow can be quicker.</summary>
    private int LastHits => Math.Max(GoldenHits, BladeCost);

    // ---- waiting ----

    protected override void Enabled()
    {
        base.Enabled();
        _bows = false;
        Entity.Tag = GameTags.Metal;
    }

    protected override void Started()
    {
        base.Started();
        crit = Stage.a5CritBoss ? Stage.crit : NoLuck;
    }

    /// <summary>He is already here.</summary>
    protected override void Appear() { }

    /// <summary>A paper figure that doesn't even breathe.</summary>
    protected override void Frame()
    {
        if (BossActive)
            base.Frame();
    }

    public void ActiveBossNow()
    {
        if (BossActive)
            return;
        BossActive = true;
        Entity.Tag = GameTags.Enemy;
        SetLookTargetBoss();
        base.Appear();
    }

    // ---- attacks ----

    protected void Cut(float reach)
    {
        Stage.EnemyChemK();
        StrikeAhead(reach, knocksDown: false);
    }

    /// <summary>His shield ("khiên"), at once.</summary>
    public void LenKhienLuonVaNgay() => RaiseWard();

    /// <summary>What his attacks may leave switched on.</summary>
    protected virtual void ForgetSkills() { }

    protected override void DropAttack()
    {
        base.DropAttack();
        ForgetSkills();
    }

    // ---- blows ----

    public override void Hit(int damage, Vector3 backHitPosition, bool isMainDMG, bool isChacChanCrit, bool isChetChemPri, bool isDashChet, bool isHit)
    {
        if (Deflects())
            return;
        var isBlade = isChetChemPri || isDashChet;
        // Only a blade gets through the paint of a boss who waits.
        if (!BossActive && !isBlade)
            return;
        hitPosition = backHitPosition;
        isChetChem = isChetChemPri;
        isDashChetCheck = isDashChet;
        if (isBlade)
            Take(BladeCost);
        else if (Rng.Int(0, LuckSides) <= crit)
            Take(CriticalHits, HudStyle.Crit);
        else
            Take(1);
    }

    /// <summary>While he bows he belongs to the star: neither fire nor a clone is quicker.</summary>
    public override void TakeDamage(int damage)
    {
        if (_bows)
            return;
        base.TakeDamage(damage);
        FeelHisEnd();
    }

    public override void TakeDamageEffect(int damage, HudStyle style)
    {
        if (_bows)
            return;
        base.TakeDamageEffect(damage, style);
        FeelHisEnd();
    }

    // ---- the finishing throw ----

    /// <summary>He is at his end and knows it: nobody strikes any longer, and the hero sends the golden star.</summary>
    private void FeelHisEnd()
    {
        if (!OffersHimself || Hero.isDieing || currentHealth <= 0 || currentHealth * hp > LastHits * maxHealth)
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

    /// <summary>From where the hero stands the star may not reach him.</summary>
    public void TakeStar() => HitFiDao(neck);

    /// <summary>The golden star ("phi dao", throwing knife) has found him.</summary>
    public void HitFiDao(Transform star)
    {
        if (!BVed)
            EffectController.Instance.ToeMauFiDao(star);
        // Nothing is left of him after the last one.
        var hits = _bows ? LastHits + 1 : GoldenHits;
        _bows = false;
        Take(hits);
    }

    /// <summary>Offers himself to the golden star.</summary>
    public void DuaDauRaDay() => Hero.DauBonEmDay2(Transform, neck, neck, LooksRight);
    public void DuaDauRaDay2() => DuaDauRaDay();

    protected void Take(int hits, HudStyle style = HudStyle.Trang)
    {
        if (currentHealth <= 0 || isTuSkillChung)
            return;
        if (!BVed)
        {
            KeepWalking();
            TakeHits(hits, hp, style);
        }
        HitBack();
    }

    /// <summary>Blasts leave him cold.</summary>
    public override void Exp() { }

    /// <summary>He is not so easily confused.</summary>
    public override void MatHut(Vector2 bdPos) { }

    // ---- his end ----

    public override void iDied()
    {
        if (isAlreadyDie)
            return;
        base.iDied();
        CancelCalls(nameof(DespawnDelay));
        // Nothing but a blast finds him there.
        (Entity.Tag, Entity.Layer) = (GameTags.Thit, GameLayers.Debris);
        myRigid!.GravityFactor = 1;
        enemyCollider.Running = true;
    }

    public override void DieDifferent()
    {
        base.DieDifferent();
        ThoiBV();
        // The victory is kept before anything else: who has seen enough may leave before the board.
        Stage.EndEventBoss();
        Fall();
    }

    /// <summary>What his fall leads to.</summary>
    protected virtual void Fall()
    {
        // The stage is over before the hero's arm has come down.
        Hero.CancelCalls(nameof(Hero.GetControl));
        Stage.FinishBoss();
    }
}

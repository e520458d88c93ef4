namespace Duskfable.Game;

/// <summary>
/// The older bosses. They stand in their arena as if they were part of it until somebody wakes them. They count blows instead of weighing
/// them, have several styles of attack, and lie where they fall; with that the stage ends by itself.
/// </summary>
public abstract class LegacyBoss : SpeakingBoss
{
    private const int LuckSides = 99;
    private const int NoLuck = -10;
    private const int CriticalHits = 2;
    private const int BladeHits = 5;
    private const int GoldenHits = 5;
    private const float BeyondReach = 1;

    /// <summary>The number of throws that he takes. Each costs the same share of his health, so that elements and clones bring his end nearer, too.</summary>
    public int hp = 100;
    /// <summary>Of 99 throws so many, and one, count twice.</summary>
    public int crit;
    public bool BossActive;

    /// <summary>How far each style of attack reaches, and how long it lasts.</summary>
    public new float[] attackDistance = [], attackingTime = [];
    public int attackStyle;

    protected LegacyBoss() => hardMofeLife = 60;

    protected override bool LiesThere => true;

    /// <summary>What a slash or a dash costs him, in throws.</summary>
    protected virtual int BladeCost => BladeHits;

    // ---- waiting ----

    protected override void Enabled()
    {
        base.Enabled();
        Entity.Tag = GameTags.Metal;
    }

    protected override void Started()
    {
        base.Started();
        crit = mainEvent.a5CritBoss ? mainEvent.crit : NoLuck;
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

    /// <summary>The present style, for as long as it lasts.</summary>
    protected IEnumerator<Wait> Attack(Action? end = null)
    {
        anim.Set("AttackStyle", attackStyle);
        return Skill("Attack", attackingTime[attackStyle], end);
    }

    protected bool SeesHero(float reach) => Find(startPoint, reach).Collider is { Tag: GameTags.Player or GameTags.PlayerClone };

    protected virtual float BladeReach => attackDistance[attackStyle] + BeyondReach;

    /// <summary>His blow ("chém"), at the moment that his movement says.</summary>
    public virtual void Chem()
    {
        mainEvent.EnemyChemK();
        StrikeAhead(BladeReach, knocksDown: false);
    }

    /// <summary>His shield ("khiên"), at once.</summary>
    public void LenKhienLuonVaNgay() => RaiseWard();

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

    /// <summary>The golden star ("phi dao", throwing knife) has found him.</summary>
    public void HitFiDao(Transform star)
    {
        if (!BVed)
            EffectController.Instance.ToeMauFiDao(star);
        Take(GoldenHits);
    }

    /// <summary>Offers himself to the golden star.</summary>
    public void DuaDauRaDay() => PlayerScript.DauBonEmDay2(Transform, neck, neck, LooksRight);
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
        ForgetSkills();
        ThoiBV();
        // The victory is kept before anything else: who has seen enough may leave before the board.
        mainEvent.EndEventBoss();
        Fall();
    }

    /// <summary>What his fall leads to.</summary>
    protected virtual void Fall() => mainEvent.FinishBoss();
}

namespace Duskfable.Game;

/// <summary>
/// The poison boss ("độc rết xanh", green centipede poison): worms and a thorn tree, each as soon as it is ready, and between them flasks, a
/// whirl and a bed of needles.
/// </summary>
public class Enemy_BossDocRetXanh : ShufflingBoss
{
    private const float WhirlReach = 13;
    private const float NeedleReach = 9;
    private const float Ground = -1.2f;
    private const float NeedleGround = -2.2f;
    private const float Near = 2;
    private const float FromWall = 1;
    private const float BetweenWorms = 1.5f;
    private const float FlaskGap = 4;

    public float combo2Duration = 2, combo3Duration = 2, combo3DashTime = 0.35f, combo3DashSpeed = 14, combo4Duration = 2, combo5Duration = 2;
    /// <summary>Green poison ("độc xanh"), and from where it is thrown.</summary>
    public Entity danDocXanh;
    public Transform danDocXanhPosition;
    /// <summary>The blast at the end of the whirl, and the whirl's own box.</summary>
    public Entity VFXNoDoc;
    public Transform VFXNoDocPosition;
    public Entity xoayCollider;
    /// <summary>The thorn tree ("cây"), and the one that stands now.</summary>
    public Entity cayDocXanh;
    public CayGaiDocManager? cayGaiDocManager;
    public float coolDownGoiCayXanh = 10, goiCayXanhTimer;
    /// <summary>The worm ("giun đất").</summary>
    public Entity giunDat;
    public float coolDownGoiSau = 8, goiSauTimer;
    public Entity spikeDoc;
    public int platformLayermask = GameLayers.Ground;
    public bool isCombo2, isCombo3, isCombo4, isCombo5, isCombo6;

    protected override void Started()
    {
        base.Started();
        // Every tree has the thorns of its template.
        Arm(cayDocXanh.GetDown<EnemyColliderDamage>(withInactive: true)!);
    }

    protected override void CoolDown(float delta)
    {
        goiSauTimer -= delta;
        goiCayXanhTimer -= delta;
    }

    /// <summary>What she has planted withers with her.</summary>
    public override void DieDifferent()
    {
        base.DieDifferent();
        cayGaiDocManager.Alive()?.BienMat();
    }

    // ---- her skills ----

    public override void ChargeToAttack()
    {
        if (!IsHeroWithin(attackRange + 1))
            return;
        if (goiSauTimer <= 0)
            Begin(Combo5());
        else if (goiCayXanhTimer <= 0)
            Begin(Combo4());
        else
            TryNext();
    }

    /// <summary>An entry for which the hero is too far away waits for him.</summary>
    private void TryNext()
    {
        var combo = Drawn() switch
        {
            CamChuySkill.Combo2 => Combo2(),
            CamChuySkill.Combo3 when IsHeroWithin(WhirlReach) => Combo3(),
            CamChuySkill.Combo5 when IsHeroWithin(NeedleReach) => Combo6(),
            _ => null,
        };
        if (combo is null)
            return;
        currentSkill++;
        Begin(combo);
    }

    private IEnumerator<Wait> Combo2() => Skill("Combo2", combo2Duration, on => isCombo2 = on);

    private IEnumerator<Wait> Combo3() => Skill("Combo3", combo3Duration, on => isCombo3 = on);

    private IEnumerator<Wait> Combo4() => Skill("Combo4", combo4Duration, on => isCombo4 = on, () => goiCayXanhTimer = Pause(coolDownGoiCayXanh));

    private IEnumerator<Wait> Combo5() => Skill("Combo5", combo5Duration, on => isCombo5 = on, () => goiSauTimer = Pause(coolDownGoiSau));

    private IEnumerator<Wait> Combo6() => Skill("Combo5", combo5Duration, on => isCombo6 = on);

    // ---- what her movements call ----

    public void Attack()
    {
        if (isCombo2)
            ThrowFlasks();
        else if (isCombo3)
            Call(VFXNoDoc, VFXNoDocPosition.Position);
        else if (isCombo4)
            Plant();
        else if (isCombo5)
            Run(Worms());
        else if (isCombo6)
            Call(spikeDoc, Ahead(Near, NeedleGround)).Transform.Angles = Facing;
        else
            StrikeAhead(attackRange, knocksDown: false);
        currentHit++;
    }

    public void Dash()
    {
        if (!isCombo3 || isTuSkillChung)
            return;
        SetLookTarget();
        Lunge(combo3DashSpeed, combo3DashTime);
        xoayCollider.Active = true;
    }

    public void DashSmall() { }

    /// <summary>One at the hero's feet, one to each side of them.</summary>
    private void ThrowFlasks()
    {
        ReadOnlySpan<float> beside = [0, FlaskGap, -FlaskGap];
        foreach (var x in beside)
        {
            Toss(danDocXanh, danDocXanhPosition.Position, x, platformLayermask).bombSpeed = Rng.Float(0.7f, 1);
            SetLookTarget();
        }
    }

    private void Plant()
    {
        var tree = Pool.Spawn(cayDocXanh, Ahead(0, Ground)).Need<CayGaiDocManager>();
        cayGaiDocManager.Alive()?.BienMat();
        cayGaiDocManager = tree;
    }

    /// <summary>One from her feet, one from the wall ahead: they crawl towards each other.</summary>
    private IEnumerator<Wait> Worms()
    {
        Call(giunDat, Ahead(Near, Ground)).Transform.Angles = Facing;
        yield return Wait.Seconds(BetweenWorms);
        var wall = LooksLeft ? boOutL.X + FromWall : boOutR.X - FromWall;
        Call(giunDat, Ahead(0, Ground) with { X = wall }).Transform.Angles = new Vector3(0, LooksLeft ? 0 : 180, 0);
    }

    // ---- the charge ----

    public override void SetTuSkillBossChung()
    {
        base.SetTuSkillBossChung();
        anim.Reset("Execute");
    }

    protected override void ForgetSkills() => isCombo2 = isCombo3 = isCombo4 = isCombo5 = isCombo6 = false;
}

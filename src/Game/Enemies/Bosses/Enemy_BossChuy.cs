namespace Duskfable.Game;

/// <summary>
/// The mace boss ("chùy", mace): two combos for whoever stands close, a charge with the mace from afar, rows of spikes out of the ground,
/// and rows of meteors ("thiên thạch") that sweep the arena.
/// </summary>
public class Enemy_BossChuy : ArenaBoss
{
    private const int Spikes = 5;
    private const int Rows = 3;
    private const int Meteors = 5;
    private const int Charges = 2;
    private const float FirstSpike = 4;
    private const float SpikeGap = 1.25f;
    private const float SpikeGrowth = 0.1f;
    private const float BetweenSpikes = 0.1f;
    private const float BehindHim = 8;
    private const float MeteorGap = 6;
    private const float MeteorHeight = 14;
    private const float BetweenRows = 1.5f;
    private const float BetweenMeteors = 0.7f;
    private const float ChargeOverlap = 1.5f;
    private const float DashCoolDown = 4;

    public float combo2Duration = 2, combo2DashTime = 0.35f, combo2DashSpeed = 14, combo2DashSmallTime = 0.2f, combo2DashSmallSpeed = 8;
    public float combo3Duration = 2, combo3DashTime = 0.35f, combo3DashSpeed = 14, combo3DashSmallTime = 0.2f, combo3DashSmallSpeed = 8;
    public float combo5Duration = 2, combo5DashTime = 0.35f, combo5DashSpeed = 14, combo5DashSmallTime = 0.2f, combo5DashSmallSpeed = 8;
    public float skill2Duration = 2, skill2DashTime = 0.35f, skill2DashSpeed = 14;
    public EnemyColliderDamage combo2ColliderDmg, combo5ColliderDmg;
    /// <summary>Its height in the scene is that of every spike.</summary>
    public Entity spikeBell;
    public Entity thienThach;
    public float thienThachCoolDown = 10, thienThachTimer, dashCooldownTimer;
    public float attackRange;
    public bool isCombo2, isCombo3, isCombo5, isSkill2;

    protected override void CoolDown(float delta)
    {
        dashCooldownTimer -= delta;
        thienThachTimer -= delta;
    }

    // ---- his skills ----

    public override void ChargeToAttack()
    {
        if (!IsHeroWithin(attackDistance))
            return;
        var isFar = SquareToHero > attackRange * attackRange;
        if (!isFar)
            Begin(CloseCombo());
        else if (thienThachTimer <= 0)
            Begin(Skill2());
        else if (dashCooldownTimer <= 0)
            Begin(Combo5());
    }

    private IEnumerator<Wait> CloseCombo() => Rng.Int(0, 2) == 1 ? Combo3() : Combo2();

    private IEnumerator<Wait> Combo2() => Skill("Combo2", combo2Duration, on => isCombo2 = on);

    private IEnumerator<Wait> Combo3() => Skill("Combo3", combo3Duration, on => isCombo3 = on);

    /// <summary>Three charges, each towards the hero, and then a close combo wherever he is.</summary>
    private IEnumerator<Wait> Combo5()
    {
        currentHit = 0;
        attacking = true;
        isCombo5 = true;
        anim.Set("isAttack", true);
        for (var i = 0; i < Charges; i++)
        {
            anim.Set("Combo5");
            yield return Wait.Seconds(combo5Duration - ChargeOverlap);
            SetLookTarget();
        }
        anim.Set("Combo5");
        yield return Wait.Seconds(combo5Duration);
        EndAttack();
        isCombo5 = false;
        SetLookTarget();
        Begin(CloseCombo());
        dashCooldownTimer = Pause(DashCoolDown);
    }

    private IEnumerator<Wait> Skill2() => Skill("Skill2", skill2Duration, on => isSkill2 = on, () => thienThachTimer = Pause(thienThachCoolDown));

    // ---- what his movements call ----

    public void Attack()
    {
        if (isCombo5)
            Run(SpikeRow());
        else if (isSkill2)
            Run(MeteorRows());
        else
        {
            Swing();
            currentHit++;
        }
    }

    /// <summary>In the long combo the third blow goes into the ground.</summary>
    private void Swing()
    {
        if (isCombo2 && currentHit == 2)
        {
            combo2ColliderDmg.SetActive();
            Run(SpikeRow());
        }
        else if (isCombo2 && currentHit == 3)
            combo2ColliderDmg.SetDisable();
        else
            StrikeAhead(attackRange, knocksDown: true);
    }

    public void Dash()
    {
        if (isTuSkillChung)
            return;
        if (isCombo2)
            SetLookTarget();
        DashAs(
            (isCombo2, combo2DashSpeed, combo2DashTime),
            (isCombo3, combo3DashSpeed, combo3DashTime),
            (isCombo5, combo5DashSpeed, combo5DashTime),
            (isSkill2, skill2DashSpeed, skill2DashTime));
    }

    public void DashSmall()
    {
        if (isTuSkillChung)
            return;
        if (isCombo3 || isCombo5)
            SetLookTarget();
        DashAs(
            (isCombo2, combo2DashSmallSpeed, combo2DashSmallTime),
            (isCombo3, combo3DashSmallSpeed, combo3DashSmallTime),
            (isCombo5, combo5DashSmallSpeed, combo5DashSmallTime));
    }

    public void OnColliderDamage() => combo5ColliderDmg.Entity.Active |= isCombo5;
    public void OffColliderDamage() => combo5ColliderDmg.Entity.Active &= !isCombo5;
    public void NgaNgua() => Recoil();
    public void NgaNguaSau() => RecoilForwards();
    public void SetLookTarget() => SetLookTargetBoss();
    /// <summary>The lunge at the end of a charge.</summary>
    public void SkillTuDash() => Lunge(combo5DashSpeed, combo5DashTime);

    // ---- rows ----

    private IEnumerator<Wait> SpikeRow()
    {
        var side = dir.X;
        var first = new Vector3(Transform.Position.X + FirstSpike * side, spikeBell.Transform.Position.Y, 0);
        for (var i = 0; i < Spikes; i++)
        {
            var size = 1 + SpikeGrowth * i;
            Call(spikeBell, first + new Vector3(SpikeGap * i * side, 0, 0)).Transform.Scale = new Vector3(size * AnySide, size, size);
            yield return Wait.Seconds(BetweenSpikes);
        }
    }

    /// <summary>They begin behind him and sweep to where he looked.</summary>
    private IEnumerator<Wait> MeteorRows()
    {
        var side = dir.X;
        var target = Transform.Position - new Vector3(BehindHim * side, 0, 0);
        for (var i = 0; i < Rows; i++)
        {
            Run(MeteorRow(target, side));
            yield return Wait.Seconds(BetweenRows);
        }
    }

    private IEnumerator<Wait> MeteorRow(Vector3 target, float side)
    {
        Log.Info("test", this);
        for (var i = 0; i < Meteors; i++)
        {
            var meteor = Pool.Spawn(thienThach, target + new Vector3(MeteorGap * i * side, MeteorHeight, 0)).Need<ThienThachBossChuy>();
            meteor.enemyDamage = enemyDamage;
            meteor.bossChuy = this;
            meteor.isLeft = side < 0;
            yield return Wait.Seconds(BetweenMeteors);
        }
    }

    // ---- the charge ----

    protected override void ForgetSkills()
    {
        isCombo2 = isCombo3 = isCombo5 = isSkill2 = false;
        combo2ColliderDmg.SetDisable();
        combo5ColliderDmg.SetDisable();
    }
}

namespace Duskfable.Game;

/// <summary>
/// The fire boss ("lửa"), who chooses by distance. He burns the ground as soon as he can again; in between he whirls up close, lashes and
/// calls flying skulls in turn a little farther away, and comes from afar in a burning dash.
/// </summary>
public class Enemy_BossLua : ArenaBoss
{
    /// <summary>Skulls, the ground's fire, the dash, the whirl, the lashes; and when the hero is too far away for all of them.</summary>
    public enum BossLuaSkill { GoiDauLau, GoiLua, DashLua, ChemXoay, BackSlash, None }

    private const int Lashes = 3;
    private const int LeastSkulls = 2;
    private const int MostSkulls = 3;
    private const int SkullSparks = 4;
    private const float GroundShare = 0.2f;
    private const float GroundBurns = 5;
    private const float SkullsSeeFarther = 20;

    // Before he dashes he hangs back for a moment.
    private const float Crouches = 0.2f;
    private const float HangsBack = 0.2f;
    private const float HangingPace = 0.2f;
    private const float ChargedSpeed = 30;
    private const float ChargedSeconds = 0.2f;
    private const float SinksWhenBroken = 0.4f;

    private static readonly Color Dark = new(0, 0, 0);

    public float goiDauLauDuration = 2;
    public Entity daulauSummon;
    public Transform summonPoint;
    /// <summary>Skulls lower it as they die.</summary>
    public int currentSummon;
    /// <summary>The fire on the ground; it comes from the height at which its template is.</summary>
    public Entity horizontalFire;
    public float goiLuaDuration = 2, coolDownGoiLuaTimer, coolDownGoiLua = 8;
    public ParticleSystem? luaGoiSystem;
    /// <summary>Seconds until the last ground fire's particles end.</summary>
    public float luaTimer;
    /// <summary>The whirl's box.</summary>
    public Entity xoayParticle;
    public float chemXoayDuration = 2, chemXoayDashSpeed = 14, chemXoayDashDuration = 0.35f, chemXoayRange = 4;
    public float dashLuaSpeed = 14, dashLuaDuration = 0.35f, dashLuaSkillDuration = 0.8f, dashRange = 14;
    public Entity colliderDashLua;
    /// <summary>Follows him all the time, and is seen while he dashes.</summary>
    public ParticleSystem dashLuaVFX;
    public Color originDashLuaColor;
    public float backSlashSpeed = 14, backSlashDuration = 0.35f, backSlashSkillDuration = 2, attackRange = 8;
    /// <summary>The lash's wave; it starts where its template is.</summary>
    public Entity nguaParticle;
    /// <summary>Next in the middle distance: 0 lashes, 1 skulls.</summary>
    public int currentSkillRange;

    private BossLuaSkill Current => (BossLuaSkill)currentSkill;

    protected override void Started()
    {
        base.Started();
        originDashLuaColor = dashLuaVFX.StartColour;
        dashLuaVFX.StartColour = Dark;
    }

    protected override void CoolDown(float delta)
    {
        coolDownGoiLuaTimer -= delta;
        if (MyUtilities.RunsOut(ref luaTimer) && luaGoiSystem is not null)
            luaGoiSystem.Loop = false;
    }

    protected override void DashEnded()
    {
        if (Current == BossLuaSkill.DashLua)
            dashLuaVFX.StartColour = Dark;
    }

    /// <summary>Whoever falls while he hangs back falls as fast as others.</summary>
    public override void DieDifferent()
    {
        base.DieDifferent();
        SetAnimatorSpeed(1);
    }

    // ---- his skills ----

    public override void ChargeToAttack()
    {
        if (currentHealth <= 0 || !IsHeroWithin(attackDistance))
            return;
        var skill = Choose();
        currentSkill = (int)skill;
        if (skill != BossLuaSkill.None)
            Begin(skill switch
            {
                BossLuaSkill.GoiDauLau => GoiDauLau(),
                BossLuaSkill.GoiLua => GoiLua(),
                BossLuaSkill.DashLua => DashLua(),
                BossLuaSkill.ChemXoay => ChemXoay(),
                _ => BackSlash(),
            });
    }

    private BossLuaSkill Choose()
    {
        if (coolDownGoiLuaTimer <= 0)
            return BossLuaSkill.GoiLua;
        if (IsHeroWithin(chemXoayRange))
            return BossLuaSkill.ChemXoay;
        if (IsHeroWithin(attackRange))
        {
            currentSkillRange = 1 - currentSkillRange;
            return currentSkillRange == 1 ? BossLuaSkill.BackSlash : BossLuaSkill.GoiDauLau;
        }
        return IsHeroWithin(dashRange) ? BossLuaSkill.DashLua : BossLuaSkill.None;
    }

    /// <summary>His movements may call it, too.</summary>
    public IEnumerator<Wait> GoiLua() => Attack("Fire", goiLuaDuration, () =>
    {
        coolDownGoiLuaTimer = Pause(coolDownGoiLua);
        currentSkill = (int)BossLuaSkill.GoiDauLau;
    });

    private IEnumerator<Wait> ChemXoay() => Attack("Spin", chemXoayDuration, () => currentSkill = (int)BossLuaSkill.BackSlash);

    private IEnumerator<Wait> GoiDauLau() => Attack("Summon", goiDauLauDuration, () => currentSkill = (int)BossLuaSkill.DashLua);

    private IEnumerator<Wait> BackSlash() => Series("Slash", Lashes, backSlashSkillDuration);

    private IEnumerator<Wait> DashLua()
    {
        attacking = true;
        anim.Set("isAttack", true);
        SetLookTarget();
        anim.Set("Dash");
        yield return Wait.Seconds(Crouches);
        SetAnimatorSpeed(HangingPace);
        yield return Wait.Seconds(HangsBack);
        SetAnimatorSpeed(1);
        yield return Wait.Seconds(dashLuaSkillDuration - Crouches - HangsBack);
        EndAttack();
    }

    // ---- what his movements call ----

    public void Attack()
    {
        switch (Current)
        {
            case BossLuaSkill.BackSlash: Lash(); break;
            case BossLuaSkill.GoiLua: BurnGround(); break;
            case BossLuaSkill.GoiDauLau: CallSkulls(); break;
            default: StrikeAhead(attackDistance, knocksDown: true); break;
        }
    }

    private void Lash()
    {
        var wave = Call(nguaParticle, nguaParticle.Transform.Position);
        wave.Transform.Angles = Facing;
        wave.GetDown<EnemyColliderDamage>()!.isNgaNgua = true;
        EffectController.Instance.RungDat(Shakes.Strong);
    }

    private void BurnGround()
    {
        var fire = Pool.Spawn(horizontalFire, Transform.Position with { Y = horizontalFire.Transform.Position.Y }, Quaternion.Identity);
        foreach (var box in fire.GetAllDown<EnemyColliderDamage>(withInactive: true))
            Arm(box).damage = (int)MathF.Ceiling(GroundShare * enemyDamage);
        coolDownGoiLuaTimer = Pause(coolDownGoiLua);
        luaGoiSystem = fire.GetDown<ParticleSystem>(withInactive: true)!;
        luaGoiSystem.Loop = true;
        luaTimer = GroundBurns;
    }

    private void CallSkulls()
    {
        for (var left = Rng.Int(LeastSkulls, MostSkulls + 1); left > 0; left--)
        {
            var skull = Pool.Spawn(daulauSummon, summonPoint.Position, Quaternion.Identity).Need<EnemySkull>();
            skull.Enemy_BossLua = this;
            skull.attackDistance = attackDistance + SkullsSeeFarther;
            ParticlePlus.Instance.PlayParRam(SkullSparks, summonPoint.Position.Flat());
        }
    }

    public void Dash()
    {
        if (isTuSkillChung)
            return;
        switch (Current)
        {
            case BossLuaSkill.GoiLua:
                Lunge(dashLuaSpeed, dashLuaDuration);
                break;
            case BossLuaSkill.DashLua:
                Lunge(dashLuaSpeed, dashLuaDuration);
                dashLuaVFX.StartColour = originDashLuaColor;
                break;
            case BossLuaSkill.ChemXoay:
                Lunge(chemXoayDashSpeed, chemXoayDashDuration);
                break;
            case BossLuaSkill.BackSlash:
                Lunge(backSlashSpeed, backSlashDuration);
                break;
        }
    }

    public void DashSmall() { }

    public void OnColliderDamage()
    {
        xoayParticle.Active |= Current == BossLuaSkill.ChemXoay;
        colliderDashLua.Active |= Current == BossLuaSkill.DashLua;
    }

    public void OffColliderDamage() => colliderDashLua.Active &= Current != BossLuaSkill.DashLua;
    public void NgaNgua() => Recoil();
    public void NgaNguaSau() => RecoilForwards();
    public void BatDay() => Push();
    public void SetLookTarget() => SetLookTargetBoss();
    /// <summary>The lunge at the end of a charge.</summary>
    public void SkillTuDash() => Lunge(ChargedSpeed, ChargedSeconds);

    // ---- the charge ----

    public override void SetTuSkillBossChung()
    {
        base.SetTuSkillBossChung();
        SetAnimatorSpeed(1);
        anim.Reset("SetTu");
    }

    protected override void ForgetSkills() => colliderDashLua.Active = false;

    /// <summary>While he charges the ground burns.</summary>
    public override void SetSkillTuObjectActive()
    {
        base.SetSkillTuObjectActive();
        anim.Set("SetTu");
        BurnGround();
    }

    public override void SetBreakTuDifferent()
    {
        base.SetBreakTuDifferent();
        Transform.Position -= new Vector3(0, SinksWhenBroken, 0);
    }
}

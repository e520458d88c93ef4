namespace Duskfable.Game;

/// <summary>
/// The lightning boss. From afar he dashes, up close he spins now and then, and in between three skills follow each other. Nearly beaten he
/// sheds his feathers, is whole again, and has three others. <see cref="BossSkill"/> numbers them all.
/// </summary>
public partial class Enemy_BossZeus : ArenaBoss
{
    public enum BossSkill { LightningShock, Dash, Xoay, BackSlash, NemSet, Explosion, GoiSet, Fiery }

    private const int Slashes = 3;
    private const int Strikes = 3;
    private const float SpinPause = 10;
    private const float BladeSpread = 15;
    private const float HalfCircle = 180;
    private const float StrikeHeight = 1;
    private const float HalfStrike = 0.75f;
    private const float BetweenBlazes = 0.3f;
    private const float SinksWhenBroken = 0.55f;

    private static readonly BossSkill[] FirstPhase = [BossSkill.LightningShock, BossSkill.BackSlash, BossSkill.Fiery];
    private static readonly BossSkill[] SecondPhase = [BossSkill.GoiSet, BossSkill.Explosion, BossSkill.NemSet];

    /// <summary>1: columns of lightning ahead of him.</summary>
    public Entity SkillLighting3;
    public float skill1Duration = 2;

    /// <summary>2: a dash with a trail, at whoever is farther away than this.</summary>
    public Entity colliderDamage, dashLighting;
    public float skill2Duration = 2, skill2DashTime = 0.35f, skill2DashSpeed = 14, skillRange = 14;

    /// <summary>3: a spin ("xoay vàng", golden), now and then, for whoever is so close.</summary>
    public Entity spinXoayVang;
    public float skill3Duration = 2, skill3DashTime = 0.35f, skill3DashSpeed = 14, xoayRange = 5, xoayTimer;

    /// <summary>4: three slashes; from each a wave runs.</summary>
    public Entity slashLighting;
    public float skill4Duration = 2, skill4DashTime = 0.35f, skill4DashSpeed = 14;

    /// <summary>5: three blades from his hand to where the hero was when he took aim.</summary>
    public Entity summonPoint, thunderBladeVfx;
    public float skill5Duration = 2;
    public Vector3 originTargetPos;

    /// <summary>6: bolts to all sides, one more than this number.</summary>
    public int tongDanExplosion = 6;
    public Entity explosionVFX, explosionZoneVFX;
    public float skill6Duration = 2;

    /// <summary>7: lightning where the hero stands, three times.</summary>
    public Entity lightingStrike, handLightExplosion;
    public float skill7Duration = 2;
    public Routine? summonSet;

    /// <summary>8: a row of blazes that begins where its template stands.</summary>
    public Entity fieryExplosion;
    public int tongSoLanFiery = 5;
    public float skill8Duration = 2, distanceNo = 3;
    public Routine? summonFiery;

    /// <summary>Which of them he uses; by that his movements' moments know what they serve.</summary>
    public bool isSkill1, isSkill2, isSkill3, isSkill4, isSkill5, isSkill6, isSkill7, isSkill8;

    /// <summary>The next skill of his present three.</summary>
    public new BossSkill Skill;

    protected override float StopMargin => 4;

    protected override void Started()
    {
        base.Started();
        hpThreadsHold = currentHealth / ShareOfPhaseTwo;
        Skill = Picker.Any(FirstPhase);
    }

    protected override void CoolDown(float delta) => xoayTimer -= delta;

    // ---- his skills ----

    public override void ChargeToAttack()
    {
        if (!IsHeroWithin(attackDistance))
            return;
        if (!IsHeroWithin(skillRange))
            Begin(LightningDash());
        else if (xoayTimer <= 0 && IsHeroWithin(xoayRange))
        {
            xoayTimer = SpinPause;
            Begin(LightningXoay());
        }
        else
            BeginNext();
    }

    private void BeginNext()
    {
        var skills = isPhaseTwo ? SecondPhase : FirstPhase;
        var present = Skill;
        Skill = skills[(Array.IndexOf(skills, present) + 1) % skills.Length];
        Begin(present switch
        {
            BossSkill.LightningShock => LightingShock(),
            BossSkill.BackSlash => LightningBackslash(),
            BossSkill.Fiery => FieryExplosion(),
            BossSkill.GoiSet => GoiSet3Lan(),
            BossSkill.Explosion => LightningExplosion(),
            _ => LightningThunderBlade(),
        });
    }

    private IEnumerator<Wait> Use(string trigger, float seconds, Action<bool> mark) => Skill(trigger, seconds, mark, Finish);

    private void Finish()
    {
        couroutine = null;
        SetLookTarget();
    }

    private IEnumerator<Wait> LightingShock() => Use("Skill1", skill1Duration, on => isSkill1 = on);

    private IEnumerator<Wait> LightningDash() => Use("Skill2", skill2Duration, on => isSkill2 = on);

    private IEnumerator<Wait> LightningXoay() => Use("Skill3", skill3Duration, on => isSkill3 = on);

    private IEnumerator<Wait> LightningBackslash()
    {
        isSkill4 = true;
        return Series("Skill4", Slashes, skill4Duration, SetLookTarget, () =>
        {
            isSkill4 = false;
            Finish();
        });
    }

    private IEnumerator<Wait> LightningThunderBlade()
    {
        SetEnemyTargetPos();
        Aim(summonPoint.Transform, originTargetPos);
        return Use("Skill5", skill5Duration, on => isSkill5 = on);
    }

    private IEnumerator<Wait> LightningExplosion() => Use("Skill6", skill6Duration, on => isSkill6 = on);

    private IEnumerator<Wait> GoiSet3Lan() => Use("Skill7", skill7Duration, on => isSkill7 = on);

    private IEnumerator<Wait> FieryExplosion() => Use("Skill8", skill8Duration, on => isSkill8 = on);

    // ---- what his movements call ----

    public void Attack()
    {
        if (isSkill1)
            SkillLighting3.Active = true;
        else if (isSkill3)
            spinXoayVang.Active = true;
        else if (isSkill4)
            Call(slashLighting, Transform.Position).Transform.LocalAngles = Facing;
        else if (isSkill5)
            SpamSetSkill();
        else if (isSkill6)
            SpamExplosion();
        else if (isSkill7)
        {
            handLightExplosion.Active = true;
            summonSet ??= Run(SummonSet3Lan());
        }
        else if (isSkill8)
            summonFiery ??= Run(SummonFieryExplosion());
        else if (isTuLac)
            Moult(currentHit++);
    }

    /// <summary>Three blades; the middle one never rises.</summary>
    private void SpamSetSkill()
    {
        var hand = summonPoint.Transform.Position;
        var aim = Math.Min(0, summonPoint.Transform.LocalAngles.Z);
        Loose(thunderBladeVfx, hand, aim);
        Loose(thunderBladeVfx, hand, aim - BladeSpread);
        Loose(thunderBladeVfx, hand, aim + BladeSpread);
    }

    /// <summary>Explosions from one side over his head to the other.</summary>
    private void SpamExplosion()
    {
        for (var i = 0; i <= tongDanExplosion; i++)
            Loose(explosionVFX, Transform.Position, HalfCircle / tongDanExplosion * i);
        explosionZoneVFX.Active = true;
    }

    private IEnumerator<Wait> SummonSet3Lan()
    {
        for (var i = 0; i < Strikes; i++)
        {
            Call(lightingStrike, Hero.Transform.Position with { Y = Transform.Position.Y + StrikeHeight });
            yield return Wait.Seconds(HalfStrike);
            EffectController.Instance.RungDat(Shakes.Medium);
            yield return Wait.Seconds(HalfStrike);
        }
        summonSet = null;
    }

    private IEnumerator<Wait> SummonFieryExplosion()
    {
        var first = fieryExplosion.Transform.Position;
        var side = dir.X;
        for (var i = 0; i < tongSoLanFiery; i++)
        {
            EffectController.Instance.RungDat(Shakes.Medium);
            Call(fieryExplosion, first + new Vector3(distanceNo * i * side, 0, 0));
            yield return Wait.Seconds(BetweenBlazes);
        }
        summonFiery = null;
    }

    public void Dash() =>
        DashAs((isSkill2, skill2DashSpeed, skill2DashTime), (isSkill3, skill3DashSpeed, skill3DashTime), (isSkill4, skill4DashSpeed, skill4DashTime));

    public void DashSmall() { }

    public void OnColliderDamage()
    {
        if (isSkill2)
            colliderDamage.Active = dashLighting.Active = true;
    }

    public void OffColliderDamage() { }
    public void SwapCollider() => Entity.Layer = GameLayers.EnemyVoDich;
    public void SwapBackCollider() => Entity.Layer = GameLayers.EnemyXuyen;
    public void SetLookTarget() => SetLookTargetBoss();
    public void SetEnemyTargetPos() => originTargetPos = Hero.Transform.Position;
    public void NgaNgua() => Recoil();
    public void NgaNguaSau() => RecoilForwards();
    public void BatDay() => Push();

    // ---- the charge ----

    public override void SetTuSkillBossChung()
    {
        base.SetTuSkillBossChung();
        anim.Reset("SetTu");
    }

    protected override void ForgetSkills()
    {
        isSkill1 = isSkill2 = isSkill3 = isSkill4 = isSkill5 = isSkill6 = isSkill7 = isSkill8 = isTuLac = false;
        colliderDamage.Active = false;
    }

    public override void SetSkillTuObjectActive()
    {
        base.SetSkillTuObjectActive();
        anim.Set("SetTu");
    }

    /// <summary>The break has ended all that he was about to call.</summary>
    public override void SetBreakTuDifferent()
    {
        base.SetBreakTuDifferent();
        summonSet = summonFiery = null;
        Transform.Position -= new Vector3(0, SinksWhenBroken, 0);
    }
}

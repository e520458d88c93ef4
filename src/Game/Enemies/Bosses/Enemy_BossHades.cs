namespace Duskfable.Game;

/// <summary>
/// The underworld boss: four skills from a list that is shuffled each time it has been used up, and besides, each in its time, a rain of
/// spiked balls and a hound that crosses the arena. Two of the four he begins in the air, where nothing reaches him.
/// </summary>
public partial class Enemy_BossHades : ArenaBoss
{
    public enum BossHadesSkill { Combo1, SkillBay, Attack3, Skill4, GoiCeberus, SkillBayNem }

    private const float Deepest = 100;
    private const float Depth = 1.8f;
    private const float FirstRain = 5;
    private const float HoundFromWall = 1.5f;

    /// <summary>Three strokes and a wave, for whoever is so close.</summary>
    public float combo1Duration = 2, combo1DashDuration = 0.2f, combo1DashSpeed = 8, combo1DashBigSpeed = 14, combo1Range = 5;

    /// <summary>He flies ("bay") up, ahead, and down, where brushes rise to both sides of him.</summary>
    public float skillBayDuration = 2, skillBaySpeed = 14, skillBaySpeedDuration = 0.35f, skillBayRange = 12;
    public float upTimeDuration = 0.5f, upSpeedSkillBay = 3, downTimeDuration = 0.5f, downSpeed = 3;
    public float upSpeed, upTimer, downTimer;
    public Entity trailRound;

    /// <summary>A whirl, and a stamp.</summary>
    public float attack3Duration = 2, attack3DashSpeed = 14, attack3DashTime = 0.35f;

    /// <summary>A rain of balls, each time it is ready; and the hound.</summary>
    public float skill4Duration = 2, coolDownSkill4 = 12, coolDownSkill4Timer;
    public float goiCeberusDuration = 2, goiCeberusCooldown = 20, goiCeberusTimer;

    /// <summary>He rises and throws fire; his weapon is gone as long.</summary>
    public float bayDapDuration = 2, bayDapDownTime = 0.5f, upSpeedSkillBayDap = 3, upTimeBayDapDuration = 0.5f;
    public Entity rockBayLenVFX, vuKhiHades;

    /// <summary>A leap, which only his movements may call.</summary>
    public float jumpDuration = 1, jumpTime = 0.3f, jumpSpeed = 14;

    /// <summary>Which of them he uses.</summary>
    public bool isCombo1, isSkillBay, isAttack3, isSkill4, isGoiCeberus, isBayDap, isJump;
    public List<BossHadesSkill> skillList = [];
    /// <summary>The height from which things are called out of the ground.</summary>
    public float spawnY;

    /// <summary>The height at which he took off: he comes down as far.</summary>
    private float _takeOff;

    protected override void Started()
    {
        base.Started();
        spawnY = Physics.Ray(Transform.Position.Flat(), new Vector2(0, -1), Deepest, PlatformLayer).Point.Y - Depth;
        // Both run by themselves, or they would follow him. The hound's home is the right end of the arena.
        Scene.Add(redWaveVFX);
        ceberusHadesWeapon.Transform.Position = new Vector3(boOutR.X - HoundFromWall, spawnY + Depth, 0);
        Scene.Add(ceberusHadesWeapon.Entity);
        ceberusHadesWeapon.SetPlayer(Hero.Transform);
        ceberusHadesWeapon.SetBoOut(boOutL.Deep(), boOutR.Deep());
        Arm(redWaveCollider);
        Arm(ceberusHadesWeapon.colliderDamage);
        Arm(cauRoiChongVFX.GetDown<EnemyColliderDamage>(withInactive: true)!);
        goiCeberusTimer = goiCeberusCooldown;
        coolDownSkill4Timer = FirstRain;
    }

    protected override void Frame()
    {
        if (!isEnemyWaitUpdate)
            base.Frame();
    }

    protected override void CoolDown(float delta)
    {
        if (upTimer > 0)
            Climb(upSpeed * delta);
        if (downTimer > 0)
            Climb(-downSpeed * delta);
        upTimer -= delta;
        downTimer -= delta;
        coolDownSkill4Timer -= delta;
        if (!isTuSkillChung)
            goiCeberusTimer -= delta;
        if (isBayDap)
            Aim(NoSkillParticle.Transform, UnderHero);
    }

    /// <summary>In the air the border below is far away, too: he must not fly out of his arena.</summary>
    protected override void GoOn()
    {
        if (RoomAhead >= StopMargin)
            base.GoOn();
    }

    private void Climb(float height)
    {
        var place = Transform.Position;
        Transform.Position = place with { Y = Math.Max(_takeOff, place.Y + height) };
    }

    public override void DieDifferent()
    {
        base.DieDifferent();
        // Out of the air he falls.
        EnableCollider();
        ceberusHadesWeapon.SetStateDie();
    }

    // ---- his skills ----

    public override void ChargeToAttack()
    {
        if (!IsHeroWithin(attackDistance))
            return;
        ShuffleAtEnd(skillList);
        if (goiCeberusTimer <= 0)
            Begin(GoiCeberus());
        else if (coolDownSkill4Timer <= 0)
            Begin(Skill4());
        else
            TryNext();
    }

    /// <summary>An entry for which the hero is too far away waits for him.</summary>
    private void TryNext()
    {
        var next = skillList[currentSkill];
        if (next == BossHadesSkill.Combo1 && !IsHeroWithin(combo1Range) || next == BossHadesSkill.SkillBay && !IsHeroWithin(skillBayRange))
            return;
        currentSkill++;
        // One rain at a time.
        if (next == BossHadesSkill.Skill4 && isCauRoi)
            return;
        Begin(next switch
        {
            BossHadesSkill.Combo1 => Combo1(),
            BossHadesSkill.SkillBay => SkillBay(),
            BossHadesSkill.Attack3 => Attack3(),
            BossHadesSkill.Skill4 => Skill4(),
            BossHadesSkill.GoiCeberus => GoiCeberus(),
            _ => SkillBayDap(),
        });
    }

    private IEnumerator<Wait> Use(string trigger, float seconds, Action<bool> mark, Action? end = null)
    {
        currentAttack = 0;
        return Skill(trigger, seconds, mark, end);
    }

    private IEnumerator<Wait> Combo1() => Use("Combo1", combo1Duration, on => isCombo1 = on);

    private IEnumerator<Wait> SkillBay() => Use("Bay", skillBayDuration, on => isSkillBay = on);

    private IEnumerator<Wait> Attack3() => Use("Attack3", attack3Duration, on => isAttack3 = on);

    private IEnumerator<Wait> Skill4() => Use("Skill4", skill4Duration, on => isSkill4 = on, () => coolDownSkill4Timer = Pause(coolDownSkill4));

    private IEnumerator<Wait> GoiCeberus() => Use("Ceberus", goiCeberusDuration, on => isGoiCeberus = on, () => goiCeberusTimer = Pause(goiCeberusCooldown));

    private IEnumerator<Wait> SkillBayDap() => Use("BayDap", bayDapDuration, on => isBayDap = on);

    /// <summary>His movements may call it.</summary>
    public IEnumerator<Wait> Jump() => Use("Jump", jumpDuration, on => isJump = on);

    // ---- what his movements call ----

    public void Dash()
    {
        if (isTuSkillChung)
            return;
        if (isCombo1)
            Lunge(combo1DashBigSpeed, combo1DashDuration);
        else if (isSkillBay)
        {
            Lunge(skillBaySpeed, skillBaySpeedDuration);
            TakeOff(upSpeedSkillBay, upTimeDuration);
        }
        else if (isAttack3)
            Lunge(attack3DashSpeed, attack3DashTime);
        else if (isBayDap)
        {
            TakeOff(upSpeedSkillBayDap, upTimeBayDapDuration);
            Pool.Spawn(rockBayLenVFX, rockBayLenVFX.Transform.Position);
            vuKhiHades.Active = false;
        }
        else if (isJump)
            Lunge(jumpSpeed, jumpTime);
    }

    private void TakeOff(float speed, float seconds)
    {
        _takeOff = Transform.Position.Y;
        upSpeed = speed;
        upTimer = seconds;
        DisableCollider();
    }

    public void QuaiDashSmall()
    {
        if (!isCombo1)
            return;
        SetLookTarget();
        Lunge(combo1DashSpeed, combo1DashDuration);
    }

    /// <summary>Down again.</summary>
    public void QuaiJump()
    {
        if (isSkillBay)
            downTimer = downTimeDuration;
        else if (isBayDap)
            downTimer = bayDapDownTime;
    }

    public void DisableCollider() => SetBody(BodyKind.Static, false);

    public void EnableCollider()
    {
        SetBody(BodyKind.Dynamic, true);
        vuKhiHades.Active = true;
    }

    public void BatEffect() => trailRound.Active = true;
    public void SetLookTarget() => SetLookTargetBoss();
    public void NgaNgua() => Recoil();
    public void NgaNguaSau() => RecoilForwards();
    public void BatDay() => Push();

    // ---- the charge ----

    protected override void ForgetSkills()
    {
        isCombo1 = isSkill4 = isSkillBay = isGoiCeberus = isAttack3 = false;
        chocAttack.Active = trailRound.Active = xoayXoayVFX.Active = false;
        ceberusHadesWeapon.SetStateRunBack();
    }

    /// <summary>The break has ended the rain, too.</summary>
    public override void SetBreakTuDifferent()
    {
        base.SetBreakTuDifferent();
        isCauRoi = false;
    }
}

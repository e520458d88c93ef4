namespace Duskfable.Game;

/// <summary>
/// The jumping mace boss ("cầm chùy", with a mace in his hand): four combos for whoever is close, and a leap at whoever isn't, every fourth
/// second.
/// </summary>
public class Enemy_BossCamChuy : ShufflingBoss
{
    private const float JumpCoolDown = 4;

    public float combo2Duration = 2, combo2DashTime = 0.35f, combo2DashSpeed = 14, combo2DashSmallTime = 0.2f, combo2DashSmallSpeed = 8;
    public float combo3Duration = 2, combo3DashTime = 0.35f, combo3DashSpeed = 14, combo3DashSmallTime = 0.2f, combo3DashSmallSpeed = 8;
    public float combo4Duration = 2, combo4DashTime = 0.35f, combo4DashSpeed = 14, combo4DashSmallTime = 0.2f, combo4DashSmallSpeed = 8;
    public float jumpDuration = 2, jumpDashTime = 0.35f, jumpDashSpeed = 14, jumpTimer = JumpCoolDown;
    public float combo5Duration = 2;
    /// <summary>The whirling mace ("xoay chùy"), and how it looks.</summary>
    public Entity combo2ColliderXoayChuy, combo2ColliderVFX;
    public Entity combo3ColliderSpike, rockVfx;
    /// <summary>The field of black spikes, and the blow that goes with it.</summary>
    public Entity spikeDenVFX, colliderMeleeCombo5;
    public Transform combo3SpawnPosition, combo4SpawnPosition;
    /// <summary>Boxes of the four blows, and how each is turned and placed, facing right and left.</summary>
    public Entity[] slashFX = [];
    public Vector3[] angles = [], anglesLeft = [], position = [], positionLeft = [];
    public float meleeSkillRange;
    public bool isCombo2, isCombo3, isCombo4, isCombo5, isJump;

    protected override bool FreezesInCharge => true;
    protected override bool StrikesAfterCharge => false;

    protected override void CoolDown(float delta) => jumpTimer -= delta;

    // ---- his skills ----

    public override void ChargeToAttack()
    {
        if (!IsHeroWithin(attackRange + 1))
            return;
        if (IsHeroWithin(meleeSkillRange))
            NextCombo();
        else if (jumpTimer <= 0)
            Jump();
    }

    private void NextCombo()
    {
        var skill = Drawn();
        currentSkill++;
        switch (skill)
        {
            case CamChuySkill.Combo2: Begin(Combo2()); break;
            case CamChuySkill.Combo3: Begin(Combo3()); break;
            case CamChuySkill.Combo4: Begin(Combo4()); break;
            case CamChuySkill.Combo5: Begin(Combo5()); break;
        }
    }

    private IEnumerator<Wait> Combo2() => Skill("Combo2", combo2Duration, on => isCombo2 = on);

    private IEnumerator<Wait> Combo3() => Skill("Combo3", combo3Duration, on => isCombo3 = on);

    private IEnumerator<Wait> Combo4() => Skill("Combo4", combo4Duration, on => isCombo4 = on);

    private IEnumerator<Wait> Combo5() => Skill("Combo5", combo5Duration, on => isCombo5 = on);

    public void Jump() => Begin(Leap());

    private IEnumerator<Wait> Leap() => Skill("Jump", jumpDuration, on => isJump = on, () => jumpTimer = Pause(JumpCoolDown));

    // ---- what his movements call ----

    public void Attack()
    {
        if (isCombo2)
        {
            combo2ColliderXoayChuy.Active = true;
            combo2ColliderVFX.Active = true;
        }
        else if (isCombo3)
            Call(combo3ColliderSpike, combo3SpawnPosition.Position);
        else if (isCombo4)
        {
            if (currentHit != 2)
                ThrowRocks();
            Slash();
        }
        else if (isCombo5)
        {
            Call(spikeDenVFX, combo4SpawnPosition.Position - new Vector3(0, 1, 0)).Transform.Angles = Facing;
            colliderMeleeCombo5.Active = true;
        }
        else
            StrikeAhead(attackRange, knocksDown: false);
        currentHit++;
    }

    /// <summary>The last blow throws them farther.</summary>
    private void ThrowRocks() =>
        Pool.Spawn(rockVfx, combo3SpawnPosition.Position + (currentHit == 3 ? new Vector3(dir.X, 0, 0) : new Vector3(0, -1, 0)));

    private void Slash()
    {
        var box = slashFX[currentHit];
        box.Transform.LocalAngles = (LooksLeft ? anglesLeft : angles)[currentHit];
        box.Transform.LocalPosition = (LooksLeft ? positionLeft : position)[currentHit];
        box.Active = true;
    }

    public void Dash()
    {
        if (!isJump && (isCombo2 || isCombo3 || isCombo4))
            SetLookTarget();
        DashAs(
            (isJump, jumpDashSpeed, jumpDashTime),
            (isCombo2, combo2DashSpeed, combo2DashTime),
            (isCombo3, combo3DashSpeed, combo3DashTime),
            (isCombo4, combo4DashSpeed, combo4DashTime));
    }

    public void DashSmall() =>
        DashAs((isCombo2, combo2DashSmallSpeed, combo2DashSmallTime), (isCombo3, combo3DashSmallSpeed, combo3DashSmallTime));

    protected override void ForgetSkills() => isCombo2 = isCombo3 = isCombo4 = isCombo5 = isJump = false;
}

namespace Duskfable.Game;

/// <summary>
/// The chimera, dangerous at both ends: from the middle distance it breathes fire ahead or its tail lobs poison, up close it uses its claws or
/// rams. After each attack from afar it must come close.
/// </summary>
public class Enemy_Chimera : ArenaBoss
{
    private const int Swipes = 3;
    private const float RamSeconds = 1.9f;
    private const float VenomGap = 2;
    /// <summary>The slant of a slash with the left hand, in degrees.</summary>
    private const float LeftSlant = 26;
    private const float RightSlant = -31;

    public float blockSkillDistance = 3;
    public float rangeAttackSkill = 14, meleeAtttackDistance = 5;
    /// <summary>Next from afar: 0 breath, 1 tail; next up close: 0 claws, 1 ram.</summary>
    public int currentSkillRange, currentSkillMelee;
    /// <summary>It has attacked from afar, and must come close before it may again.</summary>
    public bool isAlreadyDuoiAttack;
    /// <summary>The mouth. All breaths of one skill leave from where it was when the skill began, the same way.</summary>
    public Entity gunPoint, rangeSkillPrefab;
    public int soLanBanRangeSkill = 3;
    public float rangeSkillDuration = 2;
    public Vector2 currentPos, currentDir;
    public bool isSpecialSkill;
    /// <summary>The tail ("đuôi"), and the green poison that it throws.</summary>
    public Entity duoiPoint, danDocXanh;
    public int tongSoDanDocXanh = 3;
    public float duoiAttackDuration = 2;
    public int platformLayermask = GameLayers.Ground;
    public bool isDuoiAttack;
    public float meleeDuration = 2, dashMeleeSpeed = 14, dashMeleeDuration = 0.35f;
    /// <summary>What one sees of the claws, and where each hand ("tay") leaves it; their body hurts.</summary>
    public Entity slashChimeraLeft, slashChimeraRight;
    public Transform tayTraiSlashPosition, tayPhaiSlashPosition;
    /// <summary>The next swipe is the left hand's.</summary>
    public bool isTayTraiChem;
    public bool isMeleeSkill;
    public float ramDashSpeed = 14, ramDashDuration = 0.35f, ramDashSmallSpeed = 8, ramDashSmallDuration = 0.2f;
    public bool isRamAttack;
    public Entity colliderAttackMelee;

    protected override float StopMargin => blockSkillDistance;
    protected override bool StepsBack => true;
    protected override bool FreezesInCharge => true;
    protected override bool OpenWhenBroken => true;

    // ---- its skills ----

    public override void ChargeToAttack()
    {
        if (!IsHeroWithin(attackDistance))
            return;
        var isClose = SquareToHero <= meleeAtttackDistance * meleeAtttackDistance;
        if (isClose)
        {
            isAlreadyDuoiAttack = false;
            Begin(currentSkillMelee == 0 ? Claws() : Ram());
            currentSkillMelee = 1 - currentSkillMelee;
        }
        else if (!isAlreadyDuoiAttack && IsHeroWithin(rangeAttackSkill))
        {
            isAlreadyDuoiAttack = true;
            Begin(currentSkillRange == 0 ? Breath() : Tail());
            currentSkillRange = 1 - currentSkillRange;
        }
    }

    private IEnumerator<Wait> Breath()
    {
        anim.Set("isRangeSkill", true);
        SetLookTarget();
        currentDir = dir;
        currentPos = gunPoint.Transform.Position.Flat();
        isSpecialSkill = true;
        return Series("Range", Often(soLanBanRangeSkill), rangeSkillDuration, end: () =>
        {
            isSpecialSkill = false;
            anim.Set("isRangeSkill", false);
        });
    }

    private IEnumerator<Wait> Tail()
    {
        isDuoiAttack = true;
        return Series("Duoi", tongSoDanDocXanh, duoiAttackDuration, SetLookTarget, () => isDuoiAttack = false);
    }

    private IEnumerator<Wait> Claws()
    {
        isMeleeSkill = true;
        return Series("Melee", Often(Swipes), meleeDuration, SetLookTarget, () => isMeleeSkill = false);
    }

    private IEnumerator<Wait> Ram()
    {
        isRamAttack = true;
        return Series("Ram", Often(1), RamSeconds, SetLookTarget, () => isRamAttack = false);
    }

    // ---- what its movements call ----

    public void Attack()
    {
        if (isSpecialSkill)
            Call(rangeSkillPrefab, currentPos.Deep()).Transform.Angles = new Vector3(0, currentDir.X < 0 ? -180 : 0, 0);
        else if (isDuoiAttack)
            ThrowVenom();
        else if (isMeleeSkill || isRamAttack)
            colliderAttackMelee.Active = true;
        if (isMeleeSkill)
            Slash();
    }

    /// <summary>One at the hero's feet, one to each side of them.</summary>
    private void ThrowVenom()
    {
        ReadOnlySpan<float> beside = [0, VenomGap, -VenomGap];
        foreach (var x in beside)
            Toss(danDocXanh, duoiPoint.Transform.Position, x, platformLayermask);
    }

    private void Slash()
    {
        var (slash, place, slant) = isTayTraiChem
            ? (slashChimeraLeft, tayTraiSlashPosition, LeftSlant)
            : (slashChimeraRight, tayPhaiSlashPosition, RightSlant);
        slash.Transform.Position = place.Position;
        slash.Transform.Angles = Facing with { Z = slant };
        slash.Active = true;
        isTayTraiChem = !isTayTraiChem;
    }

    public void Dash()
    {
        if (isMeleeSkill)
            StepAtHero(dashMeleeSpeed, dashMeleeDuration);
        else if (isRamAttack)
            Lunge(ramDashSpeed, ramDashDuration);
    }

    public void DashSmall()
    {
        if (isRamAttack)
            Lunge(ramDashSmallSpeed, ramDashSmallDuration);
    }

    public void OffColliderDamage() => colliderAttackMelee.Active = false;
    public void SetLookTarget() => SetLookTargetBoss();

    // ---- the charge ----

    protected override void ForgetSkills()
    {
        isSpecialSkill = isRamAttack = isTayTraiChem = isMeleeSkill = isDuoiAttack = false;
        colliderAttackMelee.Active = slashChimeraLeft.Active = slashChimeraRight.Active = false;
    }
}

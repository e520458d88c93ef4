namespace Duskfable.Game;

/// <summary>
/// The chimera, dangerous at both ends: from the middle distance it breathes fire ahead or its tail lobs poison, up close it uses its claws or
/// rams. After each attack from afar it must come close.
/// </summary>
public class Enemy_Chimera : ArenaBoss
{
    private const float VenomGap = 2;
    /// <summary>The slant of a slash with the left hand, in degrees.</summary>
    private const float LeftSlant = 26;
    private const float RightSlant = -31;

    public BossSkill Breath = new("Range");
    public BossSkill Tail = new("Duoi") { times = 3 };
    public BossSkill Claws = new("Melee") { times = 3 };
    public BossSkill Ram = new("Ram") { seconds = 1.9f };

    public float blockSkillDistance = 3;
    public float rangeAttackSkill = 14, meleeAtttackDistance = 5;
    /// <summary>The mouth, and what it breathes.</summary>
    public Entity gunPoint, rangeSkillPrefab;
    /// <summary>The tail ("đuôi"), and the green poison that it throws.</summary>
    public Entity duoiPoint, danDocXanh;
    /// <summary>What one sees of the claws, and where each hand ("tay") leaves it; their body hurts.</summary>
    public Entity slashChimeraLeft, slashChimeraRight;
    public Transform tayTraiSlashPosition, tayPhaiSlashPosition;

    /// <summary>It has attacked from afar, and must come close before it may again.</summary>
    internal bool isAlreadyDuoiAttack;
    /// <summary>Which of the two comes next from afar, and which up close.</summary>
    internal int currentSkillRange, currentSkillMelee;
    /// <summary>The left claw's turn: it goes on from one combo to the next.</summary>
    internal bool isTayTraiChem;
    /// <summary>Where its breath began, and the way it looked then: all of it flies from there.</summary>
    internal Vector3 currentPos;
    internal Vector2 currentDir;

    protected override void Created()
    {
        base.Created();
        Learn(Breath, begins: BreatheIn, strikes: BlowOut, ends: BreatheOut);
        Learn(Tail, repeats: SetLookTarget, strikes: ThrowVenom);
        Learn(Claws, repeats: SetLookTarget, strikes: Slash);
        Learn(Ram, strikes: OnColliderDamage);
    }

    protected override float StopMargin => blockSkillDistance;
    protected override bool FreezesInCharge => true;
    protected override bool OpenWhenBroken => true;

    public override void ChargeToAttack()
    {
        if (!IsHeroWithin(attackDistance))
            return;
        if (IsHeroUpTo(meleeAtttackDistance))
        {
            isAlreadyDuoiAttack = false;
            BeginInTurn(ref currentSkillMelee, Claws, Ram);
        }
        else if (!isAlreadyDuoiAttack && IsHeroWithin(rangeAttackSkill))
        {
            isAlreadyDuoiAttack = true;
            BeginInTurn(ref currentSkillRange, Breath, Tail);
        }
    }

    private void BreatheIn()
    {
        SetLookTarget();
        (currentPos, currentDir) = (gunPoint.Transform.Position, dir);
        anim.Set("isRangeSkill", true);
    }

    private void BlowOut() => Call(rangeSkillPrefab, currentPos).Transform.Angles = new Vector3(0, currentDir.X < 0 ? 180 : 0, 0);
    private void BreatheOut() => animator.Set("isRangeSkill", false);

    protected override void DropAttack()
    {
        base.DropAttack();
        BreatheOut();
    }

    public override void SetTuSkillBossChung()
    {
        base.SetTuSkillBossChung();
        isTayTraiChem = false;
    }

    /// <summary>One at the hero's feet, one to each side of them.</summary>
    private void ThrowVenom()
    {
        ReadOnlySpan<float> beside = [0, VenomGap, -VenomGap];
        foreach (var x in beside)
            Toss(danDocXanh, duoiPoint.Transform.Position, x);
    }

    /// <summary>One hand after the other.</summary>
    private void Slash()
    {
        OnColliderDamage();
        var (slash, place, slant) = isTayTraiChem
            ? (slashChimeraLeft, tayTraiSlashPosition, LeftSlant)
            : (slashChimeraRight, tayPhaiSlashPosition, RightSlant);
        slash.Transform.Position = place.Position;
        slash.Transform.Angles = Facing with { Z = slant };
        slash.Active = true;
        isTayTraiChem = !isTayTraiChem;
    }
}

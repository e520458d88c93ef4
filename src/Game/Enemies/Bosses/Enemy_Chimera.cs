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
    public BossSkill Tail = new("Duoi");
    public BossSkill Claws = new("Melee") { stopsAtHero = true };
    public BossSkill Ram = new("Ram");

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
    private bool _mustComeClose;
    private BossSkill _far, _close;

    protected override void Created()
    {
        base.Created();
        Learn(Breath, strikes: () => Call(rangeSkillPrefab, gunPoint.Transform.Position).Transform.Angles = Facing);
        _far = Breath;
        Learn(Tail, repeats: SetLookTarget, strikes: ThrowVenom);
        Learn(Claws, repeats: SetLookTarget, strikes: Slash);
        _close = Claws;
        Learn(Ram, repeats: SetLookTarget);
    }

    protected override float StopMargin => blockSkillDistance;
    protected override bool FreezesInCharge => true;
    protected override bool OpenWhenBroken => true;

    public override void ChargeToAttack()
    {
        if (IsHeroWithin(meleeAtttackDistance))
        {
            _mustComeClose = false;
            BeginInTurn(ref _close, Claws, Ram);
        }
        else if (!_mustComeClose && IsHeroWithin(rangeAttackSkill))
        {
            _mustComeClose = true;
            BeginInTurn(ref _far, Breath, Tail);
        }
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
        var (slash, place, slant) = currentHit % 2 == 1
            ? (slashChimeraLeft, tayTraiSlashPosition, LeftSlant)
            : (slashChimeraRight, tayPhaiSlashPosition, RightSlant);
        slash.Transform.Position = place.Position;
        slash.Transform.Angles = Facing with { Z = slant };
        slash.Active = true;
    }
}

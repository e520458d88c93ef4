namespace Duskfable.Game;

/// <summary>
/// The jumping mace boss ("cầm chùy", with a mace in his hand): four combos for whoever is close, and a leap at whoever isn't, every fourth
/// second.
/// </summary>
public class Enemy_BossCamChuy : ShufflingBoss
{
    private const int Miss = 2;
    private const int LastSlash = 3;
    private const float BetweenLeaps = 4;
    private const float SpikeDepth = 2;
    private const float FieldDepth = 5;

    public BossSkill Combo2 = new("Combo2") { turnsAtDash = true };
    public BossSkill Combo3 = new("Combo3") { turnsAtDash = true };
    public BossSkill Combo4 = new("Combo4") { turnsAtDash = true };
    public BossSkill Combo5 = new("Combo5");
    public BossSkill Leap = new("Jump") { pause = BetweenLeaps, wait = BetweenLeaps };

    /// <summary>The whirling mace ("xoay chùy"), and how it looks.</summary>
    public Entity combo2ColliderXoayChuy, combo2ColliderVFX;
    public Entity combo3ColliderSpike, rockVfx;
    /// <summary>The field of black spikes, and the blow that goes with it.</summary>
    public Entity spikeDenVFX, colliderMeleeCombo5;
    public Transform combo3SpawnPosition, combo4SpawnPosition;
    /// <summary>Boxes of the four blows, and for each blow where its box is and how it is turned, as he looks right or left.</summary>
    public Entity[] slashFX = [];
    public Vector3[] position = [], positionLeft = [], angles = [], anglesLeft = [];
    public float meleeSkillRange;

    protected override void Created()
    {
        base.Created();
        Learn(Combo2, strikes: () => combo2ColliderXoayChuy.Active = combo2ColliderVFX.Active = true);
        Learn(Combo3, strikes: () => Call(combo3ColliderSpike, combo3SpawnPosition.Position with { Z = SpikeDepth }));
        Learn(Combo4, strikes: Slash);
        Learn(Combo5, strikes: RaiseField);
        Learn(Leap, strikes: StrikePlainly);
    }

    protected override bool FreezesInCharge => true;
    protected override bool StrikesAfterCharge => false;

    // ---- the choice ----

    public override void ChargeToAttack()
    {
        if (!IsHeroWithin(attackRange + 1))
            return;
        if (IsHeroWithin(meleeSkillRange))
            BeginDrawn();
        else
            TryBegin(Leap);
    }

    /// <summary>Leaps at once.</summary>
    public void Jump() => BeginAtOnce(Leap);

    protected override BossSkill Meant(CamChuySkill entry) => entry switch
    {
        CamChuySkill.Combo2 => Combo2,
        CamChuySkill.Combo3 => Combo3,
        CamChuySkill.Combo4 => Combo4,
        _ => Combo5,
    };

    // ---- his blows ----

    /// <summary>All but one throw up mud, the last one farther.</summary>
    private void Slash()
    {
        if (currentHit != Miss)
            Pool.Spawn(rockVfx, combo3SpawnPosition.Position + (currentHit == LastSlash ? new Vector3(dir.X, 0, 0) : new Vector3(0, -1, 0)));
        Place(slashFX[currentHit], LooksLeft ? positionLeft : position, LooksLeft ? anglesLeft : angles, currentHit);
        slashFX[currentHit].Active = true;
    }

    private void RaiseField()
    {
        Call(spikeDenVFX, combo4SpawnPosition.Position + new Vector3(0, -1, FieldDepth)).Transform.Angles = Facing;
        colliderMeleeCombo5.Active = true;
    }
}

namespace Duskfable.Game;

/// <summary>
/// The jumping mace boss ("cầm chùy", with a mace in his hand): four combos for whoever is close, and a leap at whoever isn't, every fourth
/// second.
/// </summary>
public class Enemy_BossCamChuy : ShufflingBoss
{
    private const int Miss = 2;
    private const int LastSlash = 3;
    private const float BeforeFirstLeap = 4;

    public BossSkill Whirl = new("Combo2") { stopsAtHero = true };
    public BossSkill Pestle = new("Combo3") { stopsAtHero = true };
    public BossSkill Four = new("Combo4") { stopsAtHero = true };
    public BossSkill Croak = new("Combo5");
    public BossSkill Leap = new("Jump") { stopsAtHero = true, wait = BeforeFirstLeap };

    /// <summary>The whirling mace ("xoay chùy"), and how it looks.</summary>
    public Entity combo2ColliderXoayChuy, combo2ColliderVFX;
    public Entity combo3ColliderSpike, rockVfx;
    /// <summary>The field of black spikes, and the blow that goes with it.</summary>
    public Entity spikeDenVFX, colliderMeleeCombo5;
    public Transform combo3SpawnPosition, combo4SpawnPosition;
    /// <summary>Boxes of the four blows.</summary>
    public Entity[] slashFX = [];
    public float meleeSkillRange;

    protected override void Created()
    {
        base.Created();
        Learn(Whirl, strikes: () => combo2ColliderXoayChuy.Active = combo2ColliderVFX.Active = true);
        Learn(Pestle, strikes: () => Call(combo3ColliderSpike, combo3SpawnPosition.Position));
        Learn(Four, strikes: Slash);
        Learn(Croak, strikes: RaiseField);
        Learn(Leap, strikes: () => StrikeAhead(attackRange, knocksDown: false));
    }

    protected override bool FreezesInCharge => true;
    protected override bool StrikesAfterCharge => false;

    // ---- the choice ----

    public override void ChargeToAttack()
    {
        if (IsHeroWithin(meleeSkillRange))
            BeginDrawn();
        else if (IsHeroWithin(attackRange + 1))
            TryBegin(Leap);
    }

    protected override BossSkill Meant(CamChuySkill entry) => entry switch
    {
        CamChuySkill.Combo2 => Whirl,
        CamChuySkill.Combo3 => Pestle,
        CamChuySkill.Combo4 => Four,
        _ => Croak,
    };

    // ---- his blows ----

    /// <summary>All but one throw up mud, the last one farther.</summary>
    private void Slash()
    {
        if (currentHit != Miss)
            Pool.Spawn(rockVfx, combo3SpawnPosition.Position + (currentHit == LastSlash ? new Vector3(dir.X, 0, 0) : new Vector3(0, -1, 0)));
        slashFX[currentHit].Active = true;
    }

    private void RaiseField()
    {
        Call(spikeDenVFX, combo4SpawnPosition.Position - new Vector3(0, 1, 0)).Transform.Angles = Facing;
        colliderMeleeCombo5.Active = true;
    }
}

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
    private const float SpikeDepth = 5;
    private const float SpikeGap = 1.25f;
    private const float SpikeGrowth = 0.1f;
    private const float BetweenSpikes = 0.1f;
    private const float BehindHim = 8;
    private const float MeteorGap = 6;
    private const float MeteorHeight = 14;
    private const float BetweenRows = 1.5f;
    private const float BetweenMeteors = 0.7f;
    private const float ChargeOverlap = 1.5f;

    public BossSkill Combo2 = new("Combo2") { turnsAtDash = true };
    public BossSkill Combo3 = new("Combo3") { turnsAtDashSmall = true };
    public BossSkill Combo5 = new("Combo5") { turnsAtDashSmall = true, pause = 4 };
    public BossSkill Skill2 = new("Skill2") { pause = 10 };

    /// <summary>What the mace hurts on its way into the ground.</summary>
    public Entity combo2ColliderDmg;
    /// <summary>Its height in the scene is that of every spike.</summary>
    public Entity spikeBell;
    public Entity thienThach;
    public float attackRange;

    protected override void Created()
    {
        base.Created();
        Learn(Combo2, strikes: Swing);
        Learn(Combo3, strikes: StrikePlainly);
        Learn(Combo5, course: RushThrice, strikes: RaiseSpikes, ends: ComeClose);
        Learn(Skill2, strikes: () => Run(MeteorRows()));
    }

    public override void ChargeToAttack()
    {
        if (!IsHeroWithin(attackDistance))
            return;
        if (IsHeroUpTo(attackRange))
            Begin(OneOf(Combo2, Combo3));
        else if (!TryBegin(Skill2))
            TryBegin(Combo5);
    }

    // ---- his mace ----

    protected override void StrikePlainly() => StrikeAhead(attackRange, knocksDown: true);

    /// <summary>The third blow goes into the ground, and the next moment only takes the mace back.</summary>
    private void Swing()
    {
        if (currentHit is not (2 or 3))
        {
            StrikePlainly();
            return;
        }
        combo2ColliderDmg.Active = currentHit == 2;
        if (currentHit == 2)
            RaiseSpikes();
    }

    /// <summary>Nothing takes his body away.</summary>
    public override void SwapCollider() { }

    /// <summary>At the end of his charge he runs as in his attack from afar.</summary>
    public override void SkillTuDash() => Go(Combo5.dash, stopsAtHero: false);

    /// <summary>Three charges, each towards the hero.</summary>
    private IEnumerator<Wait> RushThrice()
    {
        for (var i = 0; i < Charges; i++)
        {
            anim.Set(Combo5.movement);
            yield return Wait.Seconds(Combo5.seconds - ChargeOverlap);
            SetLookTarget();
        }
        anim.Set(Combo5.movement);
        yield return Wait.Seconds(Combo5.seconds);
    }

    /// <summary>And then a close combo, wherever he is.</summary>
    private void ComeClose()
    {
        SetLookTarget();
        Begin(OneOf(Combo2, Combo3));
    }

    // ---- rows ----

    private void RaiseSpikes() => Run(SpikeRow());

    private IEnumerator<Wait> SpikeRow()
    {
        var side = dir.X;
        var first = new Vector3(Transform.Position.X + FirstSpike * side, spikeBell.Transform.Position.Y, SpikeDepth);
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
            if (meteor.MeetsWall)
                Pool.Despawn(meteor.Entity);
            yield return Wait.Seconds(BetweenMeteors);
        }
    }
}

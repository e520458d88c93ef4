namespace Duskfable.Game;

/// <summary>
/// The lightning boss. From afar he dashes, up close he spins now and then, and in between three skills follow each other. Nearly beaten he
/// sheds his feathers, is whole again, and has three others.
/// </summary>
public partial class Enemy_BossZeus : ArenaBoss
{
    private const int Strikes = 3;
    private const float SpinPause = 10;
    private const float BladeSpread = 15;
    private const float HalfCircle = 180;
    private const float StrikeHeight = 1;
    private const float HalfStrike = 0.75f;
    private const float BetweenBlazes = 0.3f;
    private const float SinksWhenBroken = 0.55f;

    /// <summary>For whoever is far away, and for whoever is close.</summary>
    public BossSkill LightningDash = new("Skill2"), LightningXoay = new("Skill3");
    /// <summary>Columns of lightning ahead of him; slashes, from each of which a wave runs; a row of blazes.</summary>
    public BossSkill LightingShock = new("Skill1"), LightningBackslash = new("Skill4") { times = 3 }, FieryExplosion = new("Skill8");
    /// <summary>Lightning where the hero stands; bolts to all sides; blades from his hand to where the hero was when he took aim.</summary>
    public BossSkill GoiSet3Lan = new("Skill7"), LightningExplosion = new("Skill6"), LightningThunderBlade = new("Skill5");

    public Entity SkillLighting3;
    /// <summary>His trail, when he dashes.</summary>
    public Entity dashLighting;
    /// <summary>Golden ("vàng").</summary>
    public Entity spinXoayVang;
    public Entity slashLighting;
    public Entity summonPoint, thunderBladeVfx;
    /// <summary>One bolt more than this number.</summary>
    public int tongDanExplosion = 6;
    public Entity explosionVFX, explosionZoneVFX;
    public Entity lightingStrike, handLightExplosion;
    /// <summary>The first blaze stands where its template is.</summary>
    public Entity fieryExplosion;
    public int tongSoLanFiery = 5;
    public float distanceNo = 3;
    /// <summary>Whoever is farther away is dashed at.</summary>
    public float skillRange = 14;

    /// <summary>Where the hero was when he took aim.</summary>
    internal Vector3 originTargetPos;
    /// <summary>They run beside his skills, and longer: neither begins again before it is over.</summary>
    private Routine? _bolts, _blazes;

    protected override void Created()
    {
        base.Created();
        Learn(LightningDash, opens: () => dashLighting.Active = true);
        Learn(LightningXoay, begins: () => LightningXoay.wait = SpinPause, strikes: () => spinXoayVang.Active = true);
        Learn(LightingShock, strikes: () => SkillLighting3.Active = true);
        Learn(LightningBackslash, repeats: SetLookTarget, strikes: () => Call(slashLighting, Transform.Position).Transform.LocalAngles = Facing);
        Learn(FieryExplosion, strikes: () => RunOnce(ref _blazes, BlazeRow()));
        Learn(GoiSet3Lan, strikes: CallBolts);
        Learn(LightningExplosion, strikes: BoltsToAllSides);
        Learn(LightningThunderBlade, begins: SetEnemyTargetPos, strikes: HurlVanes);
        Learn(TuLac, strikes: Shed, ends: BeWhole);
    }

    protected override float StopMargin => 4;

    protected override void Started()
    {
        base.Started();
        hpThreadsHold = currentHealth / ShareOfPhaseTwo;
        currentSkill = Rng.Int(0, SkillsInTurn);
    }

    public override void ChargeToAttack()
    {
        if (!IsHeroWithin(attackDistance))
            return;
        if (!IsHeroUpTo(skillRange))
            Begin(LightningDash);
        else if (LightningXoay.wait <= 0 && IsHeroUpTo(LightningXoay.reach))
            Begin(LightningXoay);
        else if (isPhaseTwo)
            BeginNext(GoiSet3Lan, LightningExplosion, LightningThunderBlade);
        else
            BeginNext(LightingShock, LightningBackslash, FieryExplosion);
    }

    public override void BatDay() => Push();

    // ---- lightning ----

    /// <summary>Takes aim, which the hand shows.</summary>
    public void SetEnemyTargetPos()
    {
        originTargetPos = Hero.Transform.Position;
        AimDown(summonPoint.Transform, originTargetPos);
    }

    private void HurlVanes()
    {
        var hand = summonPoint.Transform;
        LooseThree(thunderBladeVfx, hand.Position, AimDown(hand, originTargetPos), BladeSpread);
    }

    /// <summary>From one side over his head to the other.</summary>
    private void BoltsToAllSides()
    {
        for (var i = 0; i <= tongDanExplosion; i++)
            Loose(explosionVFX, Transform.Position, HalfCircle / tongDanExplosion * i);
        explosionZoneVFX.Active = true;
    }

    private void CallBolts()
    {
        handLightExplosion.Active = true;
        RunOnce(ref _bolts, StrikeHero());
    }

    private void RunOnce(ref Routine? running, IEnumerator<Wait> steps)
    {
        if (running is null or { Done: true })
            running = Run(steps);
    }

    private IEnumerator<Wait> StrikeHero()
    {
        for (var i = 0; i < Strikes; i++)
        {
            Call(lightingStrike, Hero.Transform.Position with { Y = Transform.Position.Y + StrikeHeight });
            yield return Wait.Seconds(HalfStrike);
            EffectController.Instance.RungDat(Shakes.Medium);
            yield return Wait.Seconds(HalfStrike);
        }
    }

    private IEnumerator<Wait> BlazeRow()
    {
        var first = fieryExplosion.Transform.Position;
        var side = dir.X;
        for (var i = 0; i < tongSoLanFiery; i++)
        {
            EffectController.Instance.RungDat(Shakes.Medium);
            Call(fieryExplosion, first + new Vector3(distanceNo * i * side, 0, 0));
            yield return Wait.Seconds(BetweenBlazes);
        }
    }

    /// <summary>He looks at the hero while he gathers power.</summary>
    public override void SetTuSkillBossChung()
    {
        SetLookTarget();
        base.SetTuSkillBossChung();
    }

    public override void SetSkillTuObjectActive()
    {
        base.SetSkillTuObjectActive();
        anim.Set("SetTu");
    }

    public override void SetBreakTuDifferent()
    {
        base.SetBreakTuDifferent();
        Transform.Position -= new Vector3(0, SinksWhenBroken, 0);
    }
}

namespace Duskfable.Game;

/// <summary>
/// The fire boss ("lửa"), who chooses by distance. He burns the ground as soon as he can again; in between he whirls up close, lashes and
/// calls flying skulls in turn a little farther away, and comes from afar in a burning dash.
/// </summary>
public class Enemy_BossLua : ArenaBoss
{
    private const int LeastSkulls = 2;
    private const int MostSkulls = 3;
    private const int SkullSparks = 4;
    private const float GroundShare = 0.2f;
    private const float GroundBurns = 5;
    private const float FireDepth = 5;
    private const float SkullsSeeFarther = 20;

    // Before he dashes he hangs back for a moment.
    private const float Crouches = 0.2f;
    private const float HangsBack = 0.2f;
    private const float HangingPace = 0.2f;
    private const float SinksWhenBroken = 0.4f;

    private static readonly Color Dark = new(0, 0, 0);

    public BossSkill GroundFire = new("Fire");
    public BossSkill ChemXoay = new("Spin");
    public BossSkill BackSlash = new("Slash") { times = 3 };
    public BossSkill GoiDauLau = new("Summon");
    public BossSkill DashLua = new("Dash");

    public Entity daulauSummon;
    public Transform summonPoint;
    /// <summary>Skulls lower it as they die.</summary>
    public int currentSummon;
    /// <summary>The fire on the ground; it comes from the height at which its template is.</summary>
    public Entity horizontalFire;
    /// <summary>The lash's wave; it starts where its template is.</summary>
    public Entity nguaParticle;
    /// <summary>Follows him all the time, and is seen while he dashes.</summary>
    public ParticleSystem dashLuaVFX;
    public float attackRange = 8;

    /// <summary>Which of the two comes next from a little farther away.</summary>
    internal int currentSkillRange;

    private Color _trail;
    private ParticleSystem? _groundFire;
    private float _burns;

    public Enemy_BossLua() => lastLunge = (30, 0.2f);

    protected override void Created()
    {
        base.Created();
        Learn(GroundFire, strikes: BurnGround);
        Learn(ChemXoay, strikes: StrikePlainly);
        Learn(BackSlash, strikes: Lash);
        Learn(GoiDauLau, strikes: CallSkulls);
        Learn(DashLua, begins: SetLookTarget, course: HangBackAndDash, dashes: () => dashLuaVFX.StartColour = _trail, strikes: StrikePlainly);
    }

    protected override void Started()
    {
        base.Started();
        _trail = dashLuaVFX.StartColour;
        DashEnded();
    }

    protected override void CoolDown(float delta)
    {
        base.CoolDown(delta);
        if (MyUtilities.RunsOut(ref _burns) && _groundFire is not null)
            _groundFire.Loop = false;
    }

    protected override void DashEnded() => dashLuaVFX.StartColour = Dark;

    /// <summary>Whoever falls while he hangs back falls as fast as others.</summary>
    protected override void DropAttack()
    {
        base.DropAttack();
        SetAnimatorSpeed(1);
    }

    // ---- the choice ----

    public override void ChargeToAttack()
    {
        if (!IsHeroWithin(attackDistance) || TryBegin(GroundFire) || TryBegin(ChemXoay))
            return;
        if (IsHeroWithin(attackRange))
            BeginInTurn(ref currentSkillRange, BackSlash, GoiDauLau);
        else
            TryBegin(DashLua);
    }

    public override void BatDay() => Push();

    /// <summary>A blow that throws down whoever is ahead.</summary>
    protected override void StrikePlainly() => StrikeAhead(attackDistance, knocksDown: true);

    // ---- fire ----

    public void GoiLua() => BeginAtOnce(GroundFire);

    private IEnumerator<Wait> HangBackAndDash()
    {
        anim.Set(DashLua.movement);
        yield return Wait.Seconds(Crouches);
        SetPace(HangingPace);
        yield return Wait.Seconds(HangsBack);
        SetPace(1);
        yield return Wait.Seconds(DashLua.seconds - Crouches - HangsBack);
    }

    /// <summary>Ice holds him, whatever he is about to do; it lets him go at his usual pace.</summary>
    private void SetPace(float pace)
    {
        if (!isFreeze)
            SetAnimatorSpeed(pace);
    }

    private void Lash()
    {
        var wave = Call(nguaParticle, nguaParticle.Transform.Position);
        wave.Transform.Angles = Facing;
        wave.GetDown<EnemyColliderDamage>()!.isNgaNgua = true;
        EffectController.Instance.RungDat(Shakes.Strong);
    }

    private void BurnGround()
    {
        var fire = Pool.Spawn(horizontalFire, Transform.Position with { Y = horizontalFire.Transform.Position.Y, Z = FireDepth }, Quaternion.Identity);
        foreach (var box in fire.GetAllDown<EnemyColliderDamage>(withInactive: true))
            Arm(box).damage = (int)MathF.Ceiling(GroundShare * enemyDamage);
        GroundFire.wait = Pause(GroundFire.pause);
        _groundFire = fire.GetDown<ParticleSystem>(withInactive: true)!;
        _groundFire.Loop = true;
        _burns = GroundBurns;
    }

    private void CallSkulls()
    {
        for (var left = Rng.Int(LeastSkulls, MostSkulls + 1); left > 0; left--)
        {
            var skull = Pool.Spawn(daulauSummon, summonPoint.Position, Quaternion.Identity).Need<EnemySkull>();
            skull.Enemy_BossLua = this;
            skull.attackDistance = attackDistance + SkullsSeeFarther;
            ParticlePlus.Instance.PlayParRam(SkullSparks, summonPoint.Position.Flat());
        }
    }

    // ---- the charge ----

    /// <summary>While he charges the ground burns.</summary>
    public override void SetSkillTuObjectActive()
    {
        base.SetSkillTuObjectActive();
        anim.Set("SetTu");
        BurnGround();
    }

    public override void SetBreakTuDifferent()
    {
        base.SetBreakTuDifferent();
        Transform.Position -= new Vector3(0, SinksWhenBroken, 0);
    }
}

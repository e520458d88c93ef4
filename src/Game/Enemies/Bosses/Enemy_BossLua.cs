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
    private const float SkullsSeeFarther = 20;

    // Before he dashes he hangs back for a moment.
    private const float Crouches = 0.2f;
    private const float HangsBack = 0.2f;
    private const float HangingPace = 0.2f;
    private const float SinksWhenBroken = 0.4f;

    private static readonly Color Dark = new(0, 0, 0);

    public BossSkill GroundFire = new("Fire");
    public BossSkill Whirl = new("Spin");
    public BossSkill Lashes = new("Slash");
    public BossSkill Skulls = new("Summon");
    public BossSkill Sprint = new("Dash");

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

    private BossSkill _next;
    private Color _trail;
    private ParticleSystem? _groundFire;
    private float _burns;

    protected override void Created()
    {
        base.Created();
        Learn(GroundFire, strikes: BurnGround);
        Learn(Whirl);
        Learn(Lashes, strikes: Lash);
        _next = Lashes;
        Learn(Skulls, strikes: CallSkulls);
        Learn(Sprint, begins: SetLookTarget, course: HangBackAndDash, dashes: () => dashLuaVFX.StartColour = _trail);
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
        if (!IsHeroWithin(attackDistance) || TryBegin(GroundFire) || TryBegin(Whirl))
            return;
        if (IsHeroWithin(attackRange))
            BeginInTurn(ref _next, Lashes, Skulls);
        else
            TryBegin(Sprint);
    }

    public override void BatDay() => Push();

    // ---- fire ----

    private IEnumerator<Wait> HangBackAndDash()
    {
        anim.Set(Sprint.movement);
        yield return Wait.Seconds(Crouches);
        SetAnimatorSpeed(HangingPace);
        yield return Wait.Seconds(HangsBack);
        SetAnimatorSpeed(1);
        yield return Wait.Seconds(Sprint.seconds - Crouches - HangsBack);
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
        var fire = Pool.Spawn(horizontalFire, Transform.Position with { Y = horizontalFire.Transform.Position.Y }, Quaternion.Identity);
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
        BurnGround();
    }

    public override void SetBreakTuDifferent()
    {
        base.SetBreakTuDifferent();
        Transform.Position -= new Vector3(0, SinksWhenBroken, 0);
    }
}

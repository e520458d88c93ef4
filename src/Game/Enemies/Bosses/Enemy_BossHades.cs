namespace Duskfable.Game;

/// <summary>
/// The underworld boss: four skills from a list that is shuffled each time it has been used up, and besides, each in its time, a rain of
/// spiked balls and a hound that crosses the arena. Two of the four he begins in the air, where nothing reaches him.
/// </summary>
public class Enemy_BossHades : ArenaBoss
{
    /// <summary>Entries of the list from which he draws.</summary>
    public enum BossHadesSkill { Combo1, SkillBay, Attack3, Skill4, GoiCeberus, SkillBayNem }

    /// <summary>The last of the seals that he throws from the air takes two along, so many degrees to both sides.</summary>
    public const int LastFire = 4;
    public const float SideFire = 25;

    private const float Deepest = 100;
    private const float Depth = 1.8f;
    private const float FirstRain = 5;
    private const float HoundFromWall = 1.5f;
    private const float StrikeDelay = 0.1f;
    private const float RowAway = 6.5f;
    private const float SpikeAway = 5.3f;
    private const float SpikeDepth = 2.3f;
    private const float Behind = 3;
    private const float BallsBeside = 5;
    private const int LastStroke = 3;

    public BossSkill Combo1 = new("Combo1") { turnsAtDashSmall = true };
    public BossSkill SkillBay = new("Bay");
    public BossSkill Attack3 = new("Attack3");
    public BossSkill SkillBayDap = new("BayDap");
    public BossSkill Skill4 = new("Skill4") { wait = FirstRain };
    public BossSkill GoiCeberus = new("Ceberus");
    /// <summary>Only his movements call it.</summary>
    public BossSkill Leap = new("Jump");

    /// <summary>In this order at first, then shuffled after each pass.</summary>
    public List<BossHadesSkill> skillList = [];

    // ---- his brush ----

    /// <summary>What is seen of each stroke, how it is turned and where it is, and where it strikes.</summary>
    public Entity[] combo1Slash = [];
    public Vector3[] anglesCombo2Right = [], positionCombo2Right = [], anglesCombo2Left = [], positionCombo2Left = [], attackPosY = [];
    public float meleeDistance = 2;
    /// <summary>The wave that ends his strokes, where it starts, and the thrust from which it runs.</summary>
    public Entity redWaveVFX, chocAttack;
    public EnemyColliderDamage redWaveCollider;
    public Transform redWavePosition;
    /// <summary>A whirl, and the stamp after it.</summary>
    public Entity xoayXoayVFX, spikeAttack3;

    // ---- from the air ----

    /// <summary>How fast he flies up and comes down ("bay", to fly), and for how long.</summary>
    public float upSpeedSkillBay = 3, upTimeDuration, downSpeed, downTimeDuration;
    /// <summary>The same of the skill in which he throws fire. He comes down as fast as otherwise.</summary>
    public float upSpeedSkillBayDap, upTimeBayDapDuration, bayDapDownTime;
    public Entity trailRound;
    /// <summary>Brushes to both sides of where he comes down.</summary>
    public Entity spikeNhieu;
    /// <summary>Flies up as he takes off; and his weapon is gone while he is in the air.</summary>
    public Entity rockBayLenVFX, vuKhiHades;
    /// <summary>The hand that throws fire, and the fire.</summary>
    public ParticleSystem NoSkillParticle;
    public Entity tronDoVFX;
    /// <summary>Whoever stands under his hand is safe: his fire never flies back, but as far ahead.</summary>
    public bool throwsOnlyAhead;

    // ---- what comes by itself ----

    public Entity cauRoiChongVFX;
    public int totalCauRoiChong = 8;
    public float coolDownCauRoi = 0.4f;
    public CeberusHadesWeapon ceberusHadesWeapon;

    /// <summary>The height from which things are called out of the ground.</summary>
    internal float spawnY;

    private Routine? _rain;
    /// <summary>The height at which he took off: he comes down as far.</summary>
    private float _takeOff;
    private float _climb, _climbs;

    protected override void Created()
    {
        base.Created();
        Learn(Combo1, strikes: Stroke);
        Learn(SkillBay, dashes: FlyUp, steps: () => Climb(-downSpeed, downTimeDuration), strikes: RaiseBrushes);
        Learn(Attack3, strikes: WhirlAndStamp);
        Learn(SkillBayDap, dashes: LeapIntoAir, steps: () => Climb(-downSpeed, bayDapDownTime), strikes: ThrowFire);
        Learn(Skill4, strikes: () => _rain = Run(LetBallsRain()));
        Learn(GoiCeberus, strikes: ceberusHadesWeapon.SetStateAttack);
        Learn(Leap);
    }

    protected override void Started()
    {
        base.Started();
        spawnY = Physics.Ray(Transform.Position.Flat(), new Vector2(0, -1), Deepest, PlatformLayer).Point.Y - Depth;
        // Both run by themselves, or they would follow him. The hound's home is the right end of the arena.
        Scene.Add(redWaveVFX);
        ceberusHadesWeapon.Transform.Position = new Vector3(boOutR.X - HoundFromWall, spawnY + Depth, 0);
        Scene.Add(ceberusHadesWeapon.Entity);
        ceberusHadesWeapon.SetPlayer(Hero.Transform);
        ceberusHadesWeapon.SetBoOut(boOutL.Deep(), boOutR.Deep());
        Arm(redWaveCollider);
        Arm(ceberusHadesWeapon.colliderDamage);
        GoiCeberus.wait = GoiCeberus.pause;
    }

    // ---- each frame ----

    protected override void Frame()
    {
        if (!isEnemyWaitUpdate)
            base.Frame();
    }

    protected override void CoolDown(float delta)
    {
        base.CoolDown(delta);
        if (isTuSkillChung)
            GoiCeberus.wait += delta;
        if (_climbs > 0)
            Transform.Position = Transform.Position with { Y = Math.Max(_takeOff, Transform.Position.Y + _climb * delta) };
        _climbs -= delta;
        if (Present == SkillBayDap)
            AimFire();
    }

    /// <summary>In the air the border below is far away, too: he must not fly out of his arena.</summary>
    protected override bool HasRoom => base.HasRoom && RoomAhead >= StopMargin;

    protected override void DropAttack()
    {
        base.DropAttack();
        _climbs = 0;
        ceberusHadesWeapon.SetStateRunBack();
    }

    public override void DieDifferent()
    {
        base.DieDifferent();
        ceberusHadesWeapon.SetStateDie();
    }

    // ---- the choice ----

    public override void ChargeToAttack()
    {
        if (!IsHeroWithin(attackDistance))
            return;
        ShuffleAtEnd(skillList);
        if (!TryBegin(GoiCeberus) && !TryBegin(Skill4) && skillList.Count > 0)
            BeginListed(Meant(skillList[currentSkill]));
    }

    /// <summary>One for which the hero is too far away waits for him; while balls still rain, no others follow.</summary>
    private void BeginListed(BossSkill next)
    {
        if (!IsHeroUpTo(next.reach))
            return;
        currentSkill++;
        if (next != Skill4 || !isCauRoi)
            Begin(next);
    }

    private BossSkill Meant(BossHadesSkill entry) => entry switch
    {
        BossHadesSkill.Combo1 => Combo1,
        BossHadesSkill.SkillBay => SkillBay,
        BossHadesSkill.Attack3 => Attack3,
        BossHadesSkill.Skill4 => Skill4,
        BossHadesSkill.GoiCeberus => GoiCeberus,
        _ => SkillBayDap,
    };

    // ---- what only his movements call ----

    public void Jump() => BeginAtOnce(Leap);

    /// <summary>Down out of the air.</summary>
    public void QuaiJump() => Present?.steps?.Invoke();
    public void BatEffect() => trailRound.Active = true;

    public override void BatDay() => Push();

    // ---- his brush ----

    /// <summary>Three strokes; from each further one a wave runs.</summary>
    private void Stroke()
    {
        if (currentHit >= LastStroke)
        {
            LetWaveRun(redWaveVFX, redWavePosition, chocAttack);
            return;
        }
        attackPoint.LocalPosition = attackPosY[currentHit];
        var stroke = combo1Slash[currentHit];
        Place(stroke, LooksLeft ? positionCombo2Left : positionCombo2Right, LooksLeft ? anglesCombo2Left : anglesCombo2Right, currentHit);
        stroke.Active = true;
        CallLater(nameof(AttackRaycast), StrikeDelay);
    }

    public void AttackRaycast() => Harm.Around(attackPoint.Position.Flat(), meleeDistance, enemyDamage, Transform.Position.Flat(), this, bossMask);

    private void WhirlAndStamp()
    {
        if (currentHit == 0)
            xoayXoayVFX.Active = true;
        else if (currentHit == 1)
            Call(spikeAttack3, Ahead(SpikeAway, -SpikeDepth) with { Z = Behind }).Transform.Angles = Facing;
    }

    // ---- from the air ----

    private void FlyUp()
    {
        TakeOff(upSpeedSkillBay, upTimeDuration);
        BatEffect();
    }

    private void LeapIntoAir()
    {
        TakeOff(upSpeedSkillBayDap, upTimeBayDapDuration);
        Pool.Spawn(rockBayLenVFX, rockBayLenVFX.Transform.Position);
        vuKhiHades.Active = false;
    }

    private void TakeOff(float speed, float seconds)
    {
        _takeOff = Transform.Position.Y;
        Climb(speed, seconds);
        SwapCollider();
    }

    private void Climb(float speed, float seconds) => (_climb, _climbs) = (speed, seconds);

    /// <summary>Nothing that he strikes with waits for these moments: they take his body away, and bring it back.</summary>
    public override void OffColliderDamage() => SwapCollider();
    public override void OnColliderDamage() => SwapBackCollider();

    /// <summary>Whatever brings him back, he falls out of the air, and has his weapon again.</summary>
    protected override void SetReach(bool canBeStruck)
    {
        BeSolid(canBeStruck);
        if (canBeStruck)
            vuKhiHades.Active = true;
    }

    private void RaiseBrushes()
    {
        CallRow(RowAway, 0);
        CallRow(-RowAway, 180);
    }

    private void CallRow(float beside, float turned) =>
        Call(spikeNhieu, new Vector3(Transform.Position.X + beside, spawnY, Behind)).Transform.Angles = new Vector3(0, turned, 0);

    /// <summary>At the ground under the hero.</summary>
    private float AimFire()
    {
        var (hand, goal) = (NoSkillParticle.Transform, Hero.Transform.Position with { Y = spawnY + Depth });
        return throwsOnlyAhead ? Aim(hand, goal) : AimDown(hand, goal);
    }

    /// <summary>The last time also to both sides.</summary>
    private void ThrowFire()
    {
        SetLookTarget();
        var from = NoSkillParticle.Transform.Position with { Z = Behind };
        var angle = AimFire();
        NoSkillParticle.Entity.Active = true;
        NoSkillParticle.Play();
        if (currentHit == LastFire)
            LooseThree(tronDoVFX, from, angle, SideFire);
        else
            Loose(tronDoVFX, from, angle);
    }

    // ---- what comes by itself ----

    internal bool isCauRoi => _rain is { Done: false };

    private IEnumerator<Wait> LetBallsRain()
    {
        for (var i = 0; i < totalCauRoiChong; i++)
        {
            Call(cauRoiChongVFX, new Vector3(Hero.Transform.Position.X + Rng.Float(-BallsBeside, BallsBeside), spawnY, Behind));
            yield return Wait.Seconds(coolDownCauRoi);
        }
    }
}

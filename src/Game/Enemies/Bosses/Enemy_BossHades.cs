namespace Duskfable.Game;

/// <summary>
/// The underworld boss: four skills from a list that is shuffled each time it has been used up, and besides, each in its time, a rain of
/// spiked balls and a hound that crosses the arena. Two of the four he begins in the air, where nothing reaches him.
/// </summary>
public class Enemy_BossHades : ArenaBoss
{
    private const float Deepest = 100;
    private const float Depth = 1.8f;
    private const float FirstRain = 5;
    private const float HoundFromWall = 1.5f;
    private const float StrikeDelay = 0.1f;
    private const float RowAway = 6.5f;
    private const float SpikeAway = 5.3f;
    private const float SpikeDepth = 2.3f;
    private const float BallsBeside = 5;
    private const float SideFire = 25;
    private const int LastFire = 4;

    public BossSkill Strokes = new("Combo1");
    public BossSkill Swoop = new("Bay");
    public BossSkill Whirl = new("Attack3");
    public BossSkill Ink = new("BayDap");
    public BossSkill Rain = new("Skill4") { wait = FirstRain };
    public BossSkill Hound = new("Ceberus");

    // ---- his brush ----

    /// <summary>What is seen of each stroke, and where it strikes.</summary>
    public Entity[] combo1Slash = [];
    public Vector3[] attackPosY = [];
    public float meleeDistance = 2;
    /// <summary>The wave that ends his strokes, where it starts, and the thrust from which it runs.</summary>
    public Entity redWaveVFX, chocAttack;
    public Transform redWavePosition;
    /// <summary>A whirl, and the stamp after it.</summary>
    public Entity xoayXoayVFX, spikeAttack3;

    // ---- from the air ----

    /// <summary>How fast he flies up and comes down in either skill, and for how long.</summary>
    public (float Speed, float Seconds) swoopUp, swoopDown, inkUp, inkDown;
    public Entity trailRound;
    /// <summary>Brushes to both sides of where he comes down.</summary>
    public Entity spikeNhieu;
    /// <summary>Flies up as he takes off; and his weapon is gone while he is in the air.</summary>
    public Entity rockBayLenVFX, vuKhiHades;
    /// <summary>The hand that throws fire, and the fire.</summary>
    public ParticleSystem NoSkillParticle;
    public Entity tronDoVFX;

    // ---- what comes by itself ----

    public Entity cauRoiChongVFX;
    public int totalCauRoiChong = 8;
    public float coolDownCauRoi = 0.4f;
    public CeberusHadesWeapon ceberusHadesWeapon;

    /// <summary>Shuffled after each pass.</summary>
    private BossSkill[] _order = [];
    /// <summary>The height from which things are called out of the ground.</summary>
    private float _deep;
    /// <summary>The height at which he took off: he comes down as far.</summary>
    private float _takeOff;
    private float _climb, _climbs;

    protected override void Created()
    {
        base.Created();
        Learn(Strokes, strikes: Stroke);
        Learn(Swoop, dashes: FlyUp, steps: () => Climb(swoopDown), opens: Land, strikes: RaiseBrushes);
        Learn(Whirl, strikes: WhirlAndStamp);
        Learn(Ink, dashes: LeapIntoAir, steps: () => Climb(inkDown), opens: Land, strikes: ThrowFire);
        Learn(Rain, strikes: () => Run(LetBallsRain()));
        Learn(Hound, strikes: () => ceberusHadesWeapon.SetStateAttack());
        _order = [Whirl, Strokes, Swoop, Ink];
    }

    protected override void Started()
    {
        base.Started();
        _deep = Physics.Ray(Transform.Position.Flat(), new Vector2(0, -1), Deepest, PlatformLayer).Point.Y - Depth;
        // Both run by themselves, or they would follow him. The hound's home is the right end of the arena.
        Scene.Add(redWaveVFX);
        ceberusHadesWeapon.Transform.Position = new Vector3(boOutR.X - HoundFromWall, _deep + Depth, 0);
        Scene.Add(ceberusHadesWeapon.Entity);
        ceberusHadesWeapon.SetPlayer(Hero.Transform);
        ceberusHadesWeapon.SetBoOut(boOutL.Deep(), boOutR.Deep());
        Arm(redWaveVFX.Need<EnemyColliderDamage>());
        Arm(ceberusHadesWeapon.colliderDamage);
        Hound.wait = Hound.pause;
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
            Hound.wait += delta;
        if (_climbs > 0)
            Transform.Position = Transform.Position with { Y = Math.Max(_takeOff, Transform.Position.Y + _climb * delta) };
        _climbs -= delta;
        if (Present == Ink)
            Aim(NoSkillParticle.Transform, UnderHero);
    }

    /// <summary>In the air the border below is far away, too: he must not fly out of his arena.</summary>
    protected override bool HasRoom => base.HasRoom && RoomAhead >= StopMargin;

    protected override void DropAttack()
    {
        base.DropAttack();
        _climbs = 0;
        // Out of the air he falls.
        Land();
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
        ShuffleAtEnd(_order);
        if (!TryBegin(Hound) && !TryBegin(Rain))
            BeginNext(_order);
    }

    public override void BatDay() => Push();

    // ---- his brush ----

    /// <summary>Three strokes; from the last blow a wave runs.</summary>
    private void Stroke()
    {
        if (currentHit == combo1Slash.Length)
        {
            LetWaveRun(redWaveVFX, redWavePosition, chocAttack);
            return;
        }
        attackPoint.LocalPosition = attackPosY[currentHit];
        combo1Slash[currentHit].Active = true;
        CallLater(nameof(AttackRaycast), StrikeDelay);
    }

    public void AttackRaycast() => Harm.Around(attackPoint.Position.Flat(), meleeDistance, enemyDamage, Transform.Position.Flat(), this, Targetlayer);

    private void WhirlAndStamp()
    {
        if (currentHit == 0)
            xoayXoayVFX.Active = true;
        else
            Call(spikeAttack3, Ahead(SpikeAway, -SpikeDepth)).Transform.Angles = Facing;
    }

    // ---- from the air ----

    private void FlyUp()
    {
        TakeOff(swoopUp);
        trailRound.Active = true;
    }

    private void LeapIntoAir()
    {
        TakeOff(inkUp);
        Pool.Spawn(rockBayLenVFX, rockBayLenVFX.Transform.Position);
        vuKhiHades.Active = false;
    }

    private void TakeOff((float Speed, float Seconds) way)
    {
        _takeOff = Transform.Position.Y;
        Climb(way);
        BeSolid(false);
    }

    private void Climb((float Speed, float Seconds) way) => (_climb, _climbs) = way;

    private void Land()
    {
        BeSolid(true);
        vuKhiHades.Active = true;
    }

    /// <summary>In the air nothing moves or meets him.</summary>
    private void BeSolid(bool solid)
    {
        myRigid!.Kind = solid ? BodyKind.Dynamic : BodyKind.Static;
        enemyCollider.Running = solid;
    }

    private void RaiseBrushes()
    {
        CallRow(RowAway, 0);
        CallRow(-RowAway, 180);
    }

    private void CallRow(float beside, float turned) =>
        Call(spikeNhieu, new Vector3(Transform.Position.X + beside, _deep, 0)).Transform.Angles = new Vector3(0, turned, 0);

    private Vector3 UnderHero => Hero.Transform.Position with { Y = _deep + Depth };

    /// <summary>At the ground under the hero. The last time also to both sides, and never upwards.</summary>
    private void ThrowFire()
    {
        SetLookTarget();
        var hand = NoSkillParticle.Transform;
        Aim(hand, UnderHero);
        NoSkillParticle.Entity.Active = true;
        NoSkillParticle.Play();
        var angle = hand.LocalAngles.Z;
        if (currentHit == LastFire)
        {
            angle = Math.Min(0, angle);
            Loose(tronDoVFX, hand.Position, angle - SideFire);
            Loose(tronDoVFX, hand.Position, angle + SideFire);
        }
        Loose(tronDoVFX, hand.Position, angle);
    }

    // ---- what comes by itself ----

    private IEnumerator<Wait> LetBallsRain()
    {
        for (var i = 0; i < totalCauRoiChong; i++)
        {
            Call(cauRoiChongVFX, new Vector3(Hero.Transform.Position.X + Rng.Float(-BallsBeside, BallsBeside), _deep, 0));
            yield return Wait.Seconds(coolDownCauRoi);
        }
    }
}

namespace Duskfable.Game;

/// <summary>
/// The last boss. When one first comes to him he has something to say before he gets up. He thrusts, leaps, stands beside whoever keeps away,
/// and strikes from the dark at where one has stood; and he sends out a stolen flame. After him comes the end of the tale.
/// </summary>
public class OrochiBoss : LegacyBoss
{
    internal const string HasSpoken = "S1";
    private const string End = "cotend";
    private const float BeforeRising = 1;
    private const float ShortOfReach = 1;
    private const float BeyondThrust = 1.5f;
    private const float DashGap = 1;
    private const float TakesFor = 10;
    private const float InTheDark = 0.2f;
    private const float Beside = 2.5f;
    private const float BeforeHand = 0.8f;
    private const float BeforePosts = 1.3f;
    private const float SummonAgain = 1;
    private const float BurstSeconds = 2;
    private const float BeforeQuestion = 2;
    private const float BeforeEnd = 5;
    private const float Room = 7.5f, SecondsForSteps = 2;

    public BossSkill Thrust = new("Attack0"), Leap = new("Attack1"), Step = new(""), DarkStrike = new(""), CallFlame = new("Summon"), DarkBurst = new("");

    // ---- before the fight ----

    public DialogueController storyAnimationUI;
    public DialogueSequence story;

    // ---- his choice ----

    /// <summary>He waits so long for somebody whom he can't reach, and then goes there.</summary>
    public float timeWait = 4;

    // ---- what he strikes with ----

    /// <summary>How fast he leaps, at which angle, and for how long.</summary>
    public float force = 19, gocBan = 55, flightSeconds = 0.8f;
    /// <summary>He doesn't leap beyond the hero.</summary>
    public bool landsOnHero;
    public float ExplorRadius = 3;
    public Entity RoiFx;
    /// <summary>The dark in which he leaves and arrives, and what flies ahead of him.</summary>
    public Entity TeleOut, bl;
    public float lobHeight = 4, lobTime = 1;
    /// <summary>What comes up where one has stood: a hand, and then posts.</summary>
    public Entity golemCol, rockCol;
    public AudioClip skill1Clip, skill2nhay, skill2td, skill3out;

    /// <summary>The last thing that he says, over his head.</summary>
    public Entity question;
    public OrochiSoul soul;
    public Transform SummonPoint;
    /// <summary>When the flame has come he goes through with his movement; otherwise he is free at once.</summary>
    public bool restsAfterCall;

    private BossSkill _next;
    private float _chose = float.PositiveInfinity, _darkAgain, _dashAgain;

    public OrochiBoss() => NeverPauses();

    protected override void Started()
    {
        base.Started();
        crit = NoLuck;
    }

    protected override void Created()
    {
        base.Created();
        Learn(Thrust, strikes: Xien, ends: Choose);
        Learn(Leap, begins: Jump, strikes: RoiXuong, ends: Choose);
        Learn(Step, course: StepThroughDark, ends: Choose);
        Learn(DarkStrike, course: StrikeFromDark, ends: Choose);
        Learn(CallFlame, strikes: SummonBee);
        Learn(DarkBurst, course: Darken);
        _next = Thrust;
    }

    // ---- before the fight ----

    /// <summary>The hero has come. He is told once who waits here.</summary>
    public void Active()
    {
        if (Preferences.GetInt(HasSpoken) == 1)
        {
            CallLater(nameof(ChienLuon), BeforeRising);
            return;
        }
        Preferences.SetInt(HasSpoken, 1);
        Preferences.FlushLater();
        storyAnimationUI.StartDialogue(story);
    }

    /// <summary>He gets up to fight ("chiến luôn").</summary>
    public void ChienLuon()
    {
        ActiveBossNow();
        anim.Set("Active", true);
        Summon();
    }

    // ---- the flame ----

    /// <summary>Has him call the flame, or only the dark, as soon as he has a moment for it.</summary>
    public void Summon() => BeginWhenFree(CallFlame, nameof(Summon));
    public void Summon2() => BeginWhenFree(DarkBurst, nameof(Summon2));

    private void BeginWhenFree(BossSkill skill, string again)
    {
        if (EnemyDead)
            return;
        if (attacking || isEnemyWaitUpdate)
            CallLater(again, SummonAgain);
        else
            Begin(skill);
    }

    /// <summary>The flame comes.</summary>
    public void SummonBee()
    {
        if (EnemyDead)
            return;
        soul.Summon(SummonPoint.Position);
        if (!restsAfterCall)
            BreakOff();
    }

    private IEnumerator<Wait> Darken()
    {
        ShowVeil(Transform.Position);
        yield return Wait.Seconds(BurstSeconds);
    }

    // ---- his choice ----

    /// <summary>Whoever dashes along the ground has left him behind; a wall saves nobody.</summary>
    protected override bool HasLostHero(bool hasClones) =>
        sensesHero ? base.HasLostHero(hasClones) : Hero.dashing ? Hero.IsGrounded : IsHeroHidden(hasClones);

    public override void AttackingUpdate() => LoseDasher();

    public override void ChargeToAttack()
    {
        if (Time.Now > _chose + timeWait)
            _next = Step;
        // One blow follows the other: he would never have a moment for his flame.
        if (HasCall(nameof(Summon)) || !SeesTarget(_next.reach - ShortOfReach))
            return;
        KeuAttack();
        Begin(_next);
    }

    private void Choose()
    {
        _chose = Time.Now;
        _next = _next != Thrust ? Thrust : Rng.Int(0, Time.Now >= _darkAgain ? 4 : 3) switch { 0 => Thrust, 1 => Leap, 2 => Step, _ => DarkStrike };
    }

    // ---- thrust and leap ----

    /// <summary>Thrusts ("xiên").</summary>
    public void Xien()
    {
        Sound(skill1Clip);
        StrikeAhead(Thrust.reach + BeyondThrust, knocksDown: false);
    }

    /// <summary>The trace of a thrust.</summary>
    public void XienFx() => Optional.Show(Thrust.box);

    private void Jump()
    {
        var angle = MathHelper.ToRadians(gocBan);
        var pace = force * MathF.Cos(angle);
        if (landsOnHero)
            pace = Math.Min(pace, MathF.Abs(Hero.Transform.Position.X - Transform.Position.X) / flightSeconds);
        Lunge(pace, flightSeconds);
        myRigid!.Velocity = new Vector2(0, force * MathF.Sin(angle));
        Sound(skill2nhay);
    }

    /// <summary>He comes down ("rơi xuống"), and the ground answers.</summary>
    public void RoiXuong()
    {
        dashTimer = 0;
        myRigid!.Velocity = Vector2.Zero;
        RoiFx.Active = true;
        Sound(skill2td);
        EffectController.Instance.RungDat(Shakes.Strong);
        // It runs along the ground: one can leap over its rim.
        BombBlast.Spread(Transform.Position.Flat() - Vector2.UnitY, ExplorRadius);
    }

    // ---- through the dark ----

    private IEnumerator<Wait> StepThroughDark()
    {
        var side = Rng.Int(0, 2) == 0 ? Beside : -Beside;
        var x = Hero.Transform.Position.X + side;
        var place = Transform.Position with { X = x > boOutL.X && x < boOutR.X ? x : Hero.Transform.Position.X };
        Leave();
        yield return Wait.Seconds(InTheDark);
        ShowVeil(place);
        yield return Wait.Seconds(InTheDark);
        Arrive(place);
        yield return Wait.Seconds(Step.seconds);
    }

    /// <summary>He is gone, something dark flies to where the hero is, and there he stands in the end.</summary>
    private IEnumerator<Wait> StrikeFromDark()
    {
        var from = Transform.Position;
        var to = Transform.Position with { X = Hero.Transform.Position.X };
        var ground = to - new Vector3(0, 1, 0);
        Leave();
        Run(FlyAhead(from, to));
        yield return Wait.Seconds(BeforeHand);
        Call(golemCol, ground).Transform.Angles = Facing;
        yield return Wait.Seconds(BeforePosts);
        Call(rockCol, ground).Transform.Angles = Facing;
        yield return Wait.Seconds(DarkStrike.seconds - BeforeHand - BeforePosts);
        Arrive(to);
        _darkAgain = Time.Now + TakesFor;
    }

    private IEnumerator<Wait> FlyAhead(Vector3 from, Vector3 to)
    {
        var shade = Pool.Spawn(bl, from, Quaternion.Identity);
        shade.Transform.Angles = Facing;
        for (var t = 0f; t < 1; t += Time.Delta / lobTime)
        {
            shade.Transform.Position = MyUtilities.Parabola(from, to, lobHeight, t);
            yield return Wait.Frame;
        }
        Pool.Despawn(shade);
    }

    private void Leave()
    {
        ShowVeil(Transform.Position);
        BeThere(false);
    }

    private void Arrive(Vector3 place)
    {
        Transform.Position = place;
        BeThere(true);
        SetLookTargetBoss();
        ShowVeil(place);
    }

    private void BeThere(bool there)
    {
        MySpriteOBJ.Active = enemyCollider.Running = there;
        myRigid!.Kind = there ? BodyKind.Dynamic : BodyKind.Kinematic;
    }

    private void ShowVeil(Vector3 place)
    {
        Pool.Spawn(TeleOut, place);
        Sound(skill3out);
    }

    protected override void ForgetSkills() => BeThere(true);

    /// <summary>He has something to ask first.</summary>
    protected override bool OffersHimself => false;

    // ---- blows ----

    /// <summary>Nothing reaches him before he has got up.</summary>
    internal override bool Ignores => !BossActive || base.Ignores;

    /// <summary>No dash hurts him twice within a second.</summary>
    public override void Hit(int damage, Vector3 backHitPosition, bool isMainDMG, bool isChacChanCrit, bool isChetChemPri, bool isDashChet, bool isHit)
    {
        if (!isDashChet || IsDue(ref _dashAgain, DashGap))
            base.Hit(damage, backHitPosition, isMainDMG, isChacChanCrit, isChetChemPri, isDashChet, isHit);
    }

    /// <summary>As long as he doesn't see the hero, each blow sends him the other way.</summary>
    public override void HitBack()
    {
        Keu1Tieng();
        TurnBack();
    }

    // ---- the end ----

    /// <summary>Then there is nothing for a while.</summary>
    protected override void Fall()
    {
        soul.Perish();
        Run(GiveHimRoom());
        CallLater(nameof(Ask), BeforeQuestion);
        CallLater(nameof(loadEnd), BeforeEnd);
    }

    /// <summary>Nobody stands on somebody who has something to ask: the hero steps back until he sees all of him.</summary>
    private IEnumerator<Wait> GiveHimRoom()
    {
        yield return Wait.Until(() => Hero.IsGrounded && !Hero.isDieing);
        var isLeft = Hero.Transform.Position.X < Transform.Position.X;
        var late = Time.Now + SecondsForSteps;
        while (MathF.Abs(Hero.Transform.Position.X - Transform.Position.X) < Room && Time.Now < late)
        {
            (Hero.Btn_Left_bool, Hero.Btn_Right_bool) = (isLeft, !isLeft);
            yield return Wait.Frame;
        }
        (Hero.Btn_Left_bool, Hero.Btn_Right_bool) = (!isLeft, isLeft);
        yield return Wait.Step;
        yield return Wait.Step;
        Hero.StopMove();
    }

    public void Ask() => question.Active = true;

    public void loadEnd()
    {
        Stage.SaveResuil();
        Scene.Load(End);
    }
}

namespace Duskfable.Game;

/// <summary>
/// An enemy that walks. It knows the stretch of ground it stands on (Borders), patrols there, chases the hero when it sees him and chooses
/// when to strike; far from him it sleeps. How it strikes, what blows do to it, its death, its voice and a boss's charge have files of
/// their own. Enemies with another mind override <see cref="ChargeToAttack"/>, sometimes the whole step.
/// </summary>
public partial class EnemyGround : EnemyBase
{
    private const float HeadRoom = 30;
    private const float PauseOfStanders = 3;
    private const float AtBorder = 0.01f;
    private const float StuckSeconds = 0.3f;
    private const float EndOfWorld = -20;
    private const float Endless = 1e6f;
    protected static readonly Vector2 Left = new(-1, 0), Right = new(1, 0);

    // ---- how it moves, set by content ----

    [OnMap] public float speed = 2, speedCharge = 4.5f;
    public float attackingTime = 2;
    [OnMap] public float watchDistance = 25;
    /// <summary>Farther from the hero it sleeps.</summary>
    public float distanceCheck = 35;
    /// <summary>Seconds of a pause, and of a walk, each drawn once.</summary>
    public float maxTimeIlde = 1.5f, minTimeIdle = 1, maxTimeWork = 9, minTimeWork = 6;
    /// <summary>It walks while it chases, and patrols where it has lost the hero; others stand their ground.</summary>
    public bool resetPatrolPath = true;

    // ---- its figure ----

    /// <summary>The eye, from which it looks and strikes.</summary>
    public Transform startPoint;
    public Entity MySpriteOBJ;
    /// <summary>Drawn facing left ("ngược", reversed).</summary>
    public bool ObjNguoc;
    internal Vector3 OriginEulerAngles, RightEulerAngles, LeftEulerAngles;
    internal const int Targetlayer = GameLayers.Sight, PlatformLayer = GameLayers.Ground;

    // ---- whom it knows ----

    internal Animator anim;
    internal Body? myRigid;
    public Collider enemyCollider { get; internal set; }

    // ---- its mind ----

    public bool vanging;
    internal bool EnemyDead, stunning, matting, attacking;
    public bool canSeePlayer { get; internal set; }
    /// <summary>Near enough to the hero to be awake.</summary>
    internal bool active = true;
    /// <summary>It walks; otherwise it pauses. Each lasts until <see cref="timeMaster"/>.</summary>
    internal bool working;
    internal float timeIdle, timeWork, timeMaster, stunningTime, mattingTime;
    public Vector2 target;
    public Vector2 dir { get; internal set; } = Right;
    /// <summary>What its last look or strike met.</summary>
    internal Hit hit;
    /// <summary>How often the movement of the present attack has struck.</summary>
    internal int currentHit;
    internal float step;
    /// <summary>The place where a great boss began.</summary>
    internal Vector3 startPosition;
    /// <summary>Where its last step began, and for how long it has made no way.</summary>
    private float _walkedFrom, _stuck;

    public override bool LooksRight => dir.X >= 0;
    protected bool LooksLeft => dir.X < 0;
    protected Vector2 Eye => startPoint.Position.Flat();
    private Vector2 Place => Transform.Position.Flat();
    private static bool IsGoldDungeon => GoldDungeonManager.Instance != null;

    // ---- life ----

    protected override void Created()
    {
        base.Created();
        _wholePatrol = patrolRank;
        if (IsGoldDungeon)
            watchDistance = GoldDungeonManager.Instance.tamNhinRange;
    }

    protected override void Enabled()
    {
        base.Enabled();
        BVed = attacking = stunning = vanging = matting = canSeePlayer = EnemyDead = false;
        _slide = 0;
        firstTimeCheckBoder = true;
        patrolRank = _wholePatrol;
        FindBoder();
        SetupTarget(Place);
        currentHealth = maxHealth;
        WakeUp();
        timeMaster = Time.Now + timeIdle;
        anim.Alive()?.Set("Idle", !working);
        if (isGoldDungeonMode)
            SetupTarget(Hero.Transform.Position.Flat());
    }

    protected override void Started()
    {
        base.Started();
        target = boInL;
        SetFacings();
        timeIdle = Rng.Float(minTimeIdle, maxTimeIlde);
        timeWork = Rng.Float(minTimeWork, maxTimeWork);
        working = true;
        timeMaster = Time.Now + timeWork;
        stunningTime = mattingTime = Time.Now;
        myRigid = Get<Body>();
        anim = animator;
        enemyCollider = Need<Collider>();
        if (isGoldDungeonMode)
        {
            SetupTarget(Hero.Transform.Position.Flat());
            distanceCheck = 500;
        }
        if (isSuperBoss)
            startPosition = Transform.Position;
    }

    protected override void Disabled()
    {
        base.Disabled();
        CancelCalls(nameof(DespawnDelay));
        CancelCalls(nameof(ThoiBV));
        if (myRigid != null)
            myRigid.GravityFactor = 1;
        if (enemyCollider != null)
            enemyCollider.Running = true;
        parTG.Alive()?.Destroy();
        bvPar = null;
        parTG = null;
    }

    private void SetFacings()
    {
        if (MySpriteOBJ == null)
            return;
        var own = OriginEulerAngles = MySpriteOBJ.Transform.Angles;
        var other = new Vector3(0, own.Y - 180, own.Z);
        (LeftEulerAngles, RightEulerAngles, dir) = ObjNguoc ? (own, other, Left) : (other, own, Right);
    }

    // ---- each step ----

    protected override void PhysicsStep()
    {
        if (spawnIdleTimer >= 0 || isEnemyWaitUpdate)
            return;
        // Below the stage nothing holds it any more, and its wave waits for its end.
        if (Transform.Position.Y < EndOfWorld)
            currentHealth = 0;
        if (currentHealth <= 0)
        {
            if (!EnemyDead)
            {
                EnemyDead = true;
                iDied();
            }
            return;
        }
        if (isFreeze)
            return;
        Slide();
        if (MathF.Abs(Hero.Transform.Position.X - Transform.Position.X) > distanceCheck)
            Sleep();
        else
        {
            WakeUp();
            if (!EnemyDead && !stunning && !vanging && !matting)
                Think();
        }
        RecoverInTime();
    }

    private void Sleep()
    {
        if (!active || isSuperBoss || Hero.isGoldDungeon)
            return;
        active = false;
        Log.Info("ngoai vung phu song", this);
        ShowAwake(false);
    }

    private void WakeUp()
    {
        if (active)
            return;
        active = true;
        ShowAwake(true);
    }

    private void ShowAwake(bool awake)
    {
        if (!isBuilding && myRigid != null)
            myRigid.Kind = awake ? BodyKind.Dynamic : BodyKind.Kinematic;
        if (anim != null)
            anim.Running = anim.Entity.Active = awake;
    }

    private void RecoverInTime()
    {
        if (stunning && Time.Now > stunningTime)
        {
            stunning = false;
            anim.Set("Stunning", false);
        }
        if (matting && Time.Now > mattingTime)
        {
            matting = false;
            anim.Set("Matting", false);
            // There he is.
            if (!EnemyDead && BieuCam != null && Stage.ChamThan != null)
                Scene.Copy(Stage.ChamThan, BieuCam.Position).Destroy(EmoteSeconds);
        }
    }

    protected virtual void Think()
    {
        var hasClones = Profile.numsOfClones > 0;
        var isHeroHere = IsHere(Hero.Transform.Position.Flat());
        if (IsHeroGone && !hasClones)
        {
            Forget();
            Patrol();
        }
        else if (attacking)
            AttackingUpdate();
        else if (!isHeroHere && !hasClones)
        {
            if (canSeePlayer)
            {
                Forget();
                FindBoder();
            }
            Patrol();
        }
        else if (canSeePlayer)
        {
            Charge();
            if (HasLostHero(hasClones))
            {
                Forget();
                SetupTarget(Place);
            }
        }
        else
        {
            if (SensesHero ? isHeroHere : SeesSomebody())
            {
                canSeePlayer = true;
                anim.Set("Follow", true);
            }
            Patrol();
        }
    }

    /// <summary>Transformed, he is nobody whom it knows.</summary>
    protected virtual bool IsHeroGone => Hero.isTransing;

    protected bool IsHere(Vector2 place) => place.X > boOutL.X && place.X < boOutR.X && place.Y < Transform.Position.Y + HeadRoom;

    protected void Forget()
    {
        if (!canSeePlayer)
            return;
        canSeePlayer = false;
        anim.Set("Follow", false);
        anim.Set("Idle", !working);
    }

    /// <summary>Line of sight. Nobody notices whoever can't move yet: he would be struck before his first step.</summary>
    private bool SeesSomebody()
    {
        if (!Stage.HasControl)
            return false;
        hit = Physics.Ray(Eye, dir, watchDistance, Targetlayer);
        return HitsHeroOrClone && IsHere(hit.Transform!.Position.Flat());
    }

    /// <summary>It knows where he is, wherever it looks.</summary>
    protected virtual bool SensesHero => isSuperBoss;

    protected virtual bool HasLostHero(bool hasClones)
    {
        if (SensesHero)
            return MyUtilities.DistanceVector2(Place, Hero.Transform.Position.Flat()) > watchDistance * watchDistance;
        if (!Hero.dashing && IsHeroHidden(hasClones))
            return true;
        return !hasClones && (Hero.WallTouch && !Hero.IsGrounded || Hero.Sitting || Hero.Treoing);
    }

    protected bool IsHeroHidden(bool hasClones)
    {
        if (!Hero.isTransing && !hasClones)
            return Physics.Line(Eye, Hero.Transform.Position.Flat(), Targetlayer) is { Found: true } between && !IsHeroOrClone(between);
        // Whoever of his is in front will do.
        var ahead = Physics.Line(Eye, LooksLeft ? boOutL : boOutR, Targetlayer);
        if (!IsHeroOrClone(ahead))
            return true;
        hit = ahead;
        return false;
    }

    protected bool HitsHeroOrClone => IsHeroOrClone(hit);

    private static bool IsHeroOrClone(in Hit seen) => seen.Collider is { Tag: GameTags.Player or GameTags.PlayerClone };

    // ---- walking ----

    public void Patrol()
    {
        if (!working || attacking)
        {
            if (Time.Now > timeMaster)
                KeepWalking();
            return;
        }
        WalkBetweenBorders(speed);
        if (Time.Now > timeMaster)
            StandStill(timeIdle);
    }

    /// <summary>Towards one end of its patrol, and back from there.</summary>
    protected void WalkBetweenBorders(float pace)
    {
        step = pace * Time.Delta;
        if (IsStuck)
        {
            _stuck = 0;
            target = LooksLeft ? boInR : boInL;
        }
        WalkTo(target.X);
        var x = Transform.Position.X;
        if (target.Same(boInL))
        {
            if (x <= boInL.X + AtBorder)
                target = boInR;
        }
        else if (target.Same(boInR))
        {
            if (x >= boInR.X - AtBorder)
                target = boInL;
        }
        else
            target = x <= boInL.X + AtBorder || x < boInR.X - AtBorder && !LooksLeft ? boInR : boInL;
        TurnDirection();
    }

    /// <summary>Something bars its way that wasn't there when it searched its ground: a screen that was open, a block that was pushed.</summary>
    private bool IsStuck => _stuck >= StuckSeconds;

    protected void WalkTo(float x)
    {
        var place = Transform.Position;
        _stuck = MathF.Abs(place.X - _walkedFrom) < step / 10 ? _stuck + Time.Delta : 0;
        _walkedFrom = place.X;
        Transform.Position = new Vector3(place.X + Math.Clamp(x - place.X, -step, step), place.Y, 0);
    }

    /// <summary>From now on its patrol lies around that place, as far as its ground allows.</summary>
    internal override void ComeTo(Vector2 place)
    {
        if (canSeePlayer || attacking)
            return;
        SetupTarget(place);
        KeepWalking();
    }

    /// <summary>Walks for a full period from now on.</summary>
    protected void KeepWalking()
    {
        working = true;
        timeMaster = Time.Now + timeWork;
        anim.Set("Idle", false);
    }

    protected void StandStill(float seconds)
    {
        working = false;
        timeMaster = Time.Now + seconds;
        anim.Set("Idle", true);
    }

    /// <summary>Some patrol without a rest.</summary>
    protected void NeverPauses()
    {
        minTimeWork = Endless;
        maxTimeWork = Endless;
        minTimeIdle = 0;
        maxTimeIlde = 0;
    }

    /// <summary>From one end of its patrol to the other; whoever chases goes on.</summary>
    protected void TurnBack()
    {
        if (!canSeePlayer)
            target = target.Same(boInL) ? boInR : boInL;
    }

    /// <summary>Faces its target. In the endless run those who hold a place never turn back.</summary>
    public virtual void TurnDirection()
    {
        var x = Transform.Position.X;
        if (!LooksLeft && x >= target.X)
            Face(Left);
        if (isDungeonMode && !resetPatrolPath)
            return;
        if (LooksLeft && x <= target.X)
            Face(Right);
    }

    protected void Face(Vector2 side)
    {
        dir = side;
        if (MySpriteOBJ != null)
            MySpriteOBJ.Transform.Angles = side.X < 0 ? LeftEulerAngles : RightEulerAngles;
    }

    protected void LookAt(Vector3 place)
    {
        if (place.X != Transform.Position.X)
            Face(place.X < Transform.Position.X ? Left : Right);
    }

    // ---- chasing ----

    public virtual void Charge()
    {
        KeuAtt();
        var prey = hit.Collider.Alive() is { Tag: GameTags.PlayerClone, Entity.ActiveInScene: true } clone ? clone.Transform : Hero.Transform;
        target = prey.Position.Flat();
        step = speedCharge * Time.Delta;
        if (resetPatrolPath)
            WalkTo(target.X);
        TurnDirection();
        ChargeToAttack();
        if (resetPatrolPath)
        {
            KeepWalking();
            anim.Set("Idle", IsStuck);
        }
        else
            StandStill(PauseOfStanders);
    }

    /// <summary>Strikes when somebody is within reach. Kinds of enemies choose otherwise.</summary>
    public virtual void ChargeToAttack()
    {
        hit = Physics.Ray(Eye, dir, attackDistance - 0.5f, Targetlayer);
        if (HitsHeroOrClone)
            StartAttack("Attack", attackingTime);
    }

    protected void StartAttack(string movement, float seconds)
    {
        currentHit = 0;
        attacking = true;
        anim.Set(movement);
        Run(AttackCoolDown(seconds));
    }

    /// <summary>Each step while it attacks.</summary>
    public virtual void AttackingUpdate() { }

    /// <summary>Holds it for the length of an attack; ice makes that longer, and so does the slower pace of a crown.</summary>
    public virtual IEnumerator<Wait> AttackCoolDown(float t)
    {
        anim.Set("isAttack", true);
        while (t > 0)
        {
            if (!isFreeze)
                t -= Time.Delta * animator.Speed;
            yield return Wait.Frame;
        }
        EndAttack();
    }

    protected virtual void EndAttack()
    {
        anim.Set("isAttack", false);
        attacking = false;
    }
}

namespace Duskfable.Game;

/// <summary>
/// A clone that walks the ground where it has landed and goes for whoever it sees there. The moments of its attack clip make it turn to the
/// enemy (LookAtEnemy), dash (SetDash) and strike (Attack).
/// </summary>
public class HeroCloneMelee : HeroClone
{
    private const float FirstIdleSeconds = 2;
    private const float IdleSeconds = 4.5f;
    private const float PatrolSeconds = 1.5f;
    private const float PatrolPace = 0.25f;
    private const float DashPace = 3;
    /// <summary>The patrol stays so far inside the ground's ends.</summary>
    private const float PatrolGap = 0.7f;
    /// <summary>A clone turns so near to an end of its patrol.</summary>
    private const float TurnDistance = 0.1f;
    private const float EyeHeight = 0.3f;

    protected static readonly Predicate<Collider> IsFighter = static thing => thing.Get<EnemyBase>() is not null;

    // ---- set by content ----

    /// <summary>Units a second.</summary>
    public float speed = 5;
    /// <summary>How wide it patrols; on narrow ground less.</summary>
    public float patrolRank = 6;
    public float cloneMeleeRange = 1.8f;
    /// <summary>Seconds.</summary>
    public float dashTime = 0.25f, attackTime = 1.1f;
    public Transform attackPoint;

    // ---- what it does ----

    internal bool isCanSeeEnemy, isAttack, isDash;
    internal float dashTimer, idleTimer, patrolTimer;
    /// <summary>The ends of the ground, and of its patrol on it.</summary>
    internal Vector2 boOutL, boOutR, boInL, boInR;
    public Transform? target;
    internal EnemyBase? enemyBase;
    public readonly Collider[] targetCollider = new Collider[10];
    internal Routine? attackCour;

    protected override void Enabled()
    {
        base.Enabled();
        MeasureGround();
        SetupTarget(Transform.Position.X);
        idleTimer = FirstIdleSeconds;
        cloneAnimator.Set("isAttack", false);
        isAttack = isDash = isCanSeeEnemy = false;
        dashTimer = 0;
        CharacterStats.Instance.numsOfClones++;
    }

    protected override void Fight()
    {
        if (!isCanSeeEnemy)
            Patrol();
        else
            Approach();
        if (isDash)
            RunDash();
    }

    protected override void PhysicsStep()
    {
        base.PhysicsStep();
        if (!isGround)
            return;
        if (!isCanSeeEnemy)
            FindEnemy();
        else if (!isAttack)
            Chase();
    }

    public override void Despawn()
    {
        base.Despawn();
        isCanSeeEnemy = isAttack = false;
        attackCour = null;
        CharacterStats.Instance.numsOfClones--;
        StopAll();
    }

    // ---- the ground ----

    private void MeasureGround()
    {
        var under = Physics.Ray(Transform.Position.Flat(), new Vector2(0, -1), mask: PlatformLayer).Point + new Vector2(0, EyeHeight);
        boOutL = Walkway.End(under, -1, Sight, PlatformLayer, out _);
        boOutR = Walkway.End(under, 1, Sight, PlatformLayer, out _) with { Y = boOutL.Y };
    }

    /// <summary>Fits the patrol around a place.</summary>
    private void SetupTarget(float x)
    {
        var (least, most) = (boOutL.X + PatrolGap, boOutR.X - PatrolGap);
        var (left, right) = (x - patrolRank / 2, x + patrolRank / 2);
        if (left <= least)
        {
            left = least;
            right = MathF.Min(least + patrolRank, most);
        }
        if (right >= most)
        {
            left = MathF.Max(most - (right - left), least);
            right = most;
        }
        boInL = new Vector2(left, boOutL.Y + 0.2f);
        boInR = new Vector2(right, boOutR.Y + 0.2f);
    }

    // ---- nobody in sight ----

    private void Patrol()
    {
        if (MyUtilities.RunsOut(ref patrolTimer))
        {
            cloneAnimator.Set("Idle", true);
            idleTimer = IdleSeconds;
        }
        if (idleTimer > 0)
        {
            idleTimer -= Time.Delta;
            if (idleTimer > 0)
                return;
            cloneAnimator.Set("Idle", false);
            patrolTimer = PatrolSeconds;
            return;
        }
        var goal = new Vector3(FacesLeft ? boInL.X : boInR.X, Transform.Position.Y, 0);
        if (MathF.Abs(goal.X - Transform.Position.X) < TurnDistance)
            Face(!FacesLeft);
        else
            GoTo(goal, speed * PatrolPace);
    }

    public virtual void FindEnemy()
    {
        var seen = Look(Ahead);
        if (seen is null)
        {
            seen = Look(-Ahead);
            if (seen is not null)
                Face(!FacesLeft);
        }

        isCanSeeEnemy = seen is not null;
        if (seen is not null)
        {
            target = seen.Transform;
            enemyBase = seen.Get<EnemyBase>();
            See(seen.Transform);
            return;
        }
        cloneAnimator.Set("Follow", false);
        if (idleTimer > 0)
            cloneAnimator.Set("Idle", true);
        SetupTarget(Transform.Position.X);
    }

    protected virtual void See(Transform enemy)
    {
        cloneAnimator.Set("Follow", true);
        cloneAnimator.Set("Idle", false);
    }

    /// <summary>The first enemy in the way counts if he stands on the same ground. Nobody fights a plant.</summary>
    private Collider? Look(Vector2 way)
    {
        var hit = Physics.Ray(Transform.Position.Flat(), way, Sight, enemyLayer, IsFighter);
        return hit.Transform is { } thing && thing.Position.X > boOutL.X && thing.Position.X < boOutR.X ? hit.Collider : null;
    }

    // ---- an enemy in sight ----

    /// <summary>Goes toward the enemy, each frame.</summary>
    protected virtual void Approach()
    {
        if (!isAttack && target != null)
            GoTo(target.Position, speed);
    }

    private void Chase()
    {
        if (enemyBase == null || enemyBase.currentHealth <= 0)
            isCanSeeEnemy = false;
        else
            ChaseEnemy();
    }

    public virtual void ChaseEnemy()
    {
        if (InReach is not null)
            BeginAttack();
    }

    protected Collider? InReach => Physics.Circle(Transform.Position.Flat(), cloneMeleeRange, enemyLayer, IsFighter);

    protected void BeginAttack()
    {
        isAttack = true;
        cloneAnimator.Set("Attack");
        cloneAnimator.Set("isAttack", true);
        Face(Transform.Position.X > target!.Position.X);
        Stop(attackCour);
        attackCour = Run(Attack(attackTime));
    }

    public virtual IEnumerator<Wait> Attack(float seconds)
    {
        yield return Wait.Seconds(seconds);
        isAttack = false;
        cloneAnimator.Set("isAttack", false);
        FindEnemy();
    }

    // ---- moments of the clips ----

    public override void AttackMelee()
    {
        var count = Physics.Circle(attackPoint.Position.Flat(), attackRange, targetCollider, enemyLayer);
        for (var i = 0; i < count; i++)
            targetCollider[i].Get<EnemyBase>()?.HitCloneHoacAbilityBullet(Damage);
    }

    /// <summary>Dashes unless somebody is ahead already.</summary>
    public void SetDash()
    {
        isDash = !Physics.Ray(Transform.Position.Flat(), Ahead, cloneMeleeRange, enemyLayer, IsFighter).Found;
        if (isDash)
            dashTimer = dashTime;
    }

    public void LookAtEnemy()
    {
        if (target != null && target.Position.X != Transform.Position.X)
            Face(target.Position.X < Transform.Position.X);
    }

    // ---- moving ----

    private void RunDash()
    {
        dashTimer -= Time.Delta;
        if (MayDash)
            GoTo(Transform.Position + Ahead.Deep(), speed * DashPace);
        isDash = dashTimer > 0;
    }

    protected virtual bool MayDash => true;

    protected void GoTo(Vector3 goal, float pace) => Transform.Position = Transform.Approach(Transform.Position, goal, pace * Time.Delta);
}

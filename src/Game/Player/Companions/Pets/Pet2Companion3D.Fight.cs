namespace Duskfable.Game;

/// <summary>It dashes at enemies near the hero, and flies back to him with a buff.</summary>
public partial class Pet2Companion3D
{
    [OnMap] public bool enableAttack = true;
    public float enemyScanInterval = 0.5f, enemyScanRadius = 6;
    /// <summary>What an enemy must be called; empty takes anybody.</summary>
    [OnMap] public string enemyTag = GameTags.Enemy;
    [OnMap] public bool useEnemyLayerMask;
    public int enemyLayerMask = GameLayers.Enemies;
    /// <summary>An enemy farther from the hero than this is left alone; 0 never.</summary>
    public float enemyLoseDistance = 12;
    public float attackDashSpeed = 18, attackHitDistance = 0.35f, zHitTolerance = 1, attackCooldown = 0.35f;
    [OnMap] public bool attackBreakOffToRoam = true;
    [OnMap] public bool requireFacingBeforeAttackDash = true, requireFacingBeforeBuffReturn = true;
    /// <summary>Degrees, and how fast it turns until then.</summary>
    public float facingAngleThreshold = 35, facingRotateDamping = 10;

    [OnMap] public PetBuffType buffType;
    /// <summary>It must have hit somebody since the last buff.</summary>
    [OnMap] public bool buffAfterAttack;
    [OnMap] public bool buffOnceOnStart = true;
    public float buffReturnInterval = 8, buffReturnReachDistance = 0.6f, buffReturnSpeed = 10;
    /// <summary>What the buff does.</summary>
    public EventList onBuffApplied = new();

    private EnemyBase? _currentEnemy;
    private float _enemyScanTimer, _attackCooldownTimer, _buffReturnTimer;
    private bool _buffReturning, _hasAttackMark;
    private readonly List<Collider> _near = [];

    // ---- enemies ----

    /// <summary>True while it has an enemy.</summary>
    private bool Attacks()
    {
        if (_attackCooldownTimer > 0)
            _attackCooldownTimer -= Time.Delta;
        if (!IsWorthy(_currentEnemy))
            _currentEnemy = LookForEnemy();
        if (_currentEnemy is null)
        {
            if (mode == PetMode.Attack)
                BreakOff();
            return false;
        }
        LeavePerch();
        if (_attackCooldownTimer > 0)
            Roam();
        else
            DashAt(_currentEnemy);
        return true;
    }

    private EnemyBase? LookForEnemy()
    {
        _enemyScanTimer += Time.Delta;
        if (_enemyScanTimer < MathF.Max(enemyScanInterval, 0.02f))
            return null;
        _enemyScanTimer = 0;
        EnemyBase? best = null;
        var nearest = float.PositiveInfinity;
        var centre = anchor!.Position.Flat();
        Physics.CircleAll(centre, MathF.Max(enemyScanRadius, 0.01f), _near, useEnemyLayerMask ? enemyLayerMask : Physics.UsualMask);
        foreach (var collider in _near)
        {
            if (collider.GetUp<EnemyBase>() is not { } enemy || !IsWorthy(enemy))
                continue;
            var distance = Vector2.DistanceSquared(centre, enemy.Transform.Position.Flat());
            if (distance < nearest)
                (best, nearest) = (enemy, distance);
        }
        return best;
    }

    private bool IsWorthy(EnemyBase? enemy) => enemy != null && !enemy.isAlreadyDie && (enemyTag.Length == 0 || enemy.Tag == enemyTag)
        && (enemyLoseDistance <= 0 || Vector3.Distance(enemy.Transform.Position, anchor!.Position) <= enemyLoseDistance);

    private void DashAt(EnemyBase enemy)
    {
        if (mode != PetMode.Attack)
        {
            Enter(PetMode.Attack, "", 0);
            _hasCried = false;
        }
        _wayPoint = enemy.Transform.Position;
        _speed = Ease(_speed, attackDashSpeed, MathF.Max(speedLerp, 0.1f));
        FlyAt(_wayPoint, requireFacingBeforeAttackDash);

        var way = _wayPoint - Transform.Position;
        if (way.Flat().Length() > MathF.Max(attackHitDistance, 0.0001f) || MathF.Abs(way.Z) > zHitTolerance)
            return;
        enemy.HitNormal();
        PlayMaybe(attackClip, attackSfxChance);
        _attackCooldownTimer = MathF.Max(attackCooldown, 0.02f);
        if (buffAfterAttack && buffType != PetBuffType.None)
        {
            _hasAttackMark = true;
            _buffReturning |= _buffReturnTimer >= MathF.Max(buffReturnInterval, 0.1f);
        }
        if (attackBreakOffToRoam)
            BreakOff();
    }

    private void BreakOff()
    {
        _hasCried = false;
        Flap();
        Wander();
    }

    // ---- the buff ----

    /// <summary>True while it is on its way to the hero.</summary>
    private bool BringsBuff()
    {
        if (!_buffReturning)
        {
            _buffReturnTimer += Time.Delta;
            _buffReturning = _buffReturnTimer >= MathF.Max(buffReturnInterval, 0.1f) && (!buffAfterAttack || _hasAttackMark);
            return _buffReturning;
        }
        LeavePerch();
        var goal = anchor!.Position + anchorOffset * 0.25f;
        _speed = Ease(_speed, MathF.Max(buffReturnSpeed, 0.1f), speedLerp);
        if (FlyAt(goal, requireFacingBeforeBuffReturn) && !_hasCried)
        {
            _hasCried = true;
            PlayMaybe(attackStartClip ?? attackClip, attackStartSfxChance);
        }
        if (Vector3.Distance(Transform.Position, goal) > MathF.Max(buffReturnReachDistance, 0.01f))
            return true;
        GiveBuff();
        _buffReturnTimer = 0;
        _buffReturning = _hasAttackMark = false;
        Log.Info("buff 1");
        return true;
    }

    private void GiveBuff()
    {
        onBuffApplied.Raise();
        Log.Info("Buff");
    }
}

namespace Duskfable.Game;

/// <summary>
/// A copy of the hero that fights beside him for some seconds. This one stays where it lands and throws along the ground to either side.
/// Facing left, a clone is turned by 180 degrees about y.
/// </summary>
public class HeroClone : Component
{
    protected const float Sight = 30;
    private const float LifeSeconds = 10;
    private const float FirstAttackSeconds = 0.5f;
    /// <summary>A clone that falls so far has missed the ground.</summary>
    private const float DeepestFall = 60;

    // ---- set by content ----

    /// <summary>Seconds between two throws.</summary>
    public float ATTACK_COOLDOWN = 1;
    public float attackRange = 1.2f;
    public Entity arrowPrefab;
    public Transform arrowSpawn;
    public int enemyLayer = GameLayers.Enemies, PlatformLayer = GameLayers.Ground;
    public Animator cloneAnimator;
    public Transform groundCheck;
    public float groundCheckRadius = 0.15f;

    // ---- its life ----

    internal float cloneAttackTimer;
    internal int cloneCurrentHP;
    internal float despawnTimer;
    internal bool isGround;

    private float _spawnHeight, _spawnTime;

    /// <summary>What a clone's blow or throw deals.</summary>
    public static int Damage =>
        (int)MathF.Floor(CharacterStats.Instance.Clone_AttackRate * CharacterStatsInGame.Instance.GetPlayerDamage());

    /// <summary>Hit points of a fresh clone.</summary>
    protected virtual int FullHp => CharacterStats.Instance.Clone_HP;

    public bool FacesLeft => Transform.Rotation.Y != 0;
    protected Vector2 Ahead => new(FacesLeft ? -1 : 1, 0);

    protected override void Enabled()
    {
        despawnTimer = LifeSeconds;
        cloneAnimator.Set("Idle", true);
        isGround = false;
        _spawnHeight = Transform.Position.Y;
        _spawnTime = Time.Now;
    }

    protected override void Started()
    {
        cloneCurrentHP = FullHp;
        cloneAttackTimer = FirstAttackSeconds;
    }

    protected override void Frame()
    {
        if (isGround && !Ages())
            Fight();
    }

    protected override void PhysicsStep()
    {
        if (!isGround)
            Land();
    }

    /// <summary>What a landed clone does in each frame.</summary>
    protected virtual void Fight()
    {
        if (cloneAttackTimer > 0)
            cloneAttackTimer -= Time.Delta;
        if (cloneAttackTimer > 0)
            return;
        if (SeesEnemy(Ahead))
            Throw(FacesLeft);
        else if (SeesEnemy(-Ahead))
        {
            Throw(!FacesLeft);
            Face(!FacesLeft);
        }
    }

    /// <summary>The strike of the attack's clip.</summary>
    public virtual void AttackMelee() { }

    /// <summary>Something has hit this clone: one hit point less, whatever it was.</summary>
    public void CloneGetHit()
    {
        if (!Entity.Active)
            return;
        cloneCurrentHP--;
        Effects.ToeMau(Transform.Position.X, Transform.Position.Y);
        if (cloneCurrentHP <= 0)
            Despawn();
    }

    public virtual void Despawn()
    {
        Pool.Despawn(Entity);
        Effects.ToeTuyet(Transform.Position.X, Transform.Position.Y);
        cloneAttackTimer = FirstAttackSeconds;
        isGround = false;
        cloneCurrentHP = FullHp;

        if (CharacterStats.Instance.isCloneNoBang)
            PlayerShoot.Instance.CalculateBlastChilling(Transform);
        if (CharacterStats.Instance.isCloneNoThuong)
            PlayerShoot.Instance.CalculateBlastNormal(Transform);
        PrefabManager.Instance.currentTotalCloneInScreen--;
    }

    protected void Face(bool left) => Transform.Angles = new Vector3(0, left ? 180 : 0, 0);

    private static EffectController Effects => MainEventsLog.Instance.effController;

    private void Land()
    {
        if (Physics.Circle(groundCheck.Position.Flat(), groundCheckRadius, PlatformLayer) is null)
        {
            // One that hangs on an edge doesn't fall.
            if (Transform.Position.Y < _spawnHeight - DeepestFall || Time.Now > _spawnTime + LifeSeconds)
                Despawn();
            return;
        }
        isGround = true;
        cloneAnimator.Set("isGround", true);
    }

    /// <summary>True when its time is over.</summary>
    private bool Ages()
    {
        despawnTimer -= Time.Delta;
        if (despawnTimer > 0)
            return false;
        Despawn();
        return true;
    }

    private bool SeesEnemy(Vector2 way) =>
        Physics.Ray(Transform.Position.Flat(), way, Sight, enemyLayer).Collider?.Tag is GameTags.Enemy or GameTags.SummonTower;

    private void Throw(bool left)
    {
        cloneAnimator.Set("Fi");
        Pool.Spawn(arrowPrefab, arrowSpawn.Position, Rotations.FromAngles(0, left ? -90 : 90, 0));
        cloneAttackTimer = ATTACK_COOLDOWN;
    }
}

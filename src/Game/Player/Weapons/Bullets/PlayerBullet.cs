namespace Duskfable.Game;

/// <summary>
/// A thrown weapon: it flies on, and what lies just ahead of it decides what becomes of it. Cards let it pierce ("xuyên"), jump to
/// another enemy (ricochet) or bounce off a wall, each for a part of its damage. Its forward axis points where it flies.
/// </summary>
public partial class PlayerBullet : Component
{
    private const float LifeSeconds = 2;
    private const int Unstoppable = 1000;

    // ---- set by content ----

    /// <summary>Units a second.</summary>
    public float bulletSpeed = 25;
    /// <summary>Farther than this beside the camera it is gone.</summary>
    public float DistanceBulletRank = 25;
    /// <summary>The effect at an enemy that is hit.</summary>
    public Entity? hitParticle;
    public Entity? wallHitParticle;
    public int targetMask = GameLayers.ShotTargets, enemyMask = GameLayers.Enemies, PlatformMask = GameLayers.Ground;

    // ---- this flight ----

    internal float currentSpeed;
    /// <summary>The game time at which the shot ends by itself.</summary>
    internal float timeToLife;
    /// <summary>The place from which it was thrown.</summary>
    internal Vector3 originPos;
    internal int bulletDmg;
    /// <summary>The first of a volley; the others beside it count for less.</summary>
    internal bool isMainDMG = true;
    /// <summary>A sure critical hit.</summary>
    internal bool isCritChacChan;
    /// <summary>Every hit freezes.</summary>
    internal bool isAutoBang;
    internal Transform mainCam;

    protected override void Created() => TakeDamage();

    protected override void Enabled()
    {
        originPos = Transform.Position;
        _seenTo = originPos.Flat();
        timeToLife = Time.Now + LifeSeconds;
        ricochetObj.Clear();
        maxXuyen = AbilityManager.Instance.maxXuyen;
        RestartBullet();
    }

    /// <summary>Only what stays: by now the thrower has marked this flight.</summary>
    protected override void Started()
    {
        ricochetRadius = PlayerShoot.Instance.ricochetRadius;
        ricochetDamage = CharacterStats.Instance.ricochetDamage;
        mainCam = NinjaMovementScript.Instance.camRig.Transform;
    }

    protected override void Frame()
    {
        if (isHit && maxXuyen == 1 && !AbilityManager.Instance.isRicochet)
            return;
        BulletMove();
        if (MathF.Abs(Transform.Position.X - mainCam.Position.X) > DistanceBulletRank || Time.Now > timeToLife)
            DespawnBullet();
    }

    protected override void PhysicsStep() => LookAhead();

    /// <summary>Ready for the next flight.</summary>
    public virtual void RestartBullet()
    {
        TakeDamage();
        currentSpeed = bulletSpeed;
        isMainDMG = true;
        isHit = isCritChacChan = false;
        hitCount = numBounces = totalXuyen = 0;
        lastEnemies.Clear();

        var stats = CharacterStatsInGame.Instance;
        if (stats.GetDashXongDuocXuyen() || stats.isBienHinhXongXuyenVaBang)
            maxXuyen = Unstoppable;
        isAutoBang = stats.isBienHinhXongXuyenVaBang;
    }

    public void DespawnBullet()
    {
        RestartBullet();
        Pool.Despawn(Entity);
    }

    /// <summary>How this weapon flies; the plain one stays where it is.</summary>
    public virtual void BulletMove() { }

    public virtual void HitWall()
    {
        if (wallHitParticle != null)
            Pool.Spawn(wallHitParticle, Transform.Position);
        DespawnBullet();
    }

    public virtual void HitShield() => DespawnBullet();

    protected void FlyStraight() => Transform.Position += Transform.Forward * (Time.Delta * currentSpeed);

    private void TakeDamage() => bulletDmg = CharacterStatsInGame.Instance.GetPlayerDamage();
}

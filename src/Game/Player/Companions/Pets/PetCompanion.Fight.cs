/*
 * Finds a target, aims and shoots, once in each step after Follow has moved the pet. Fight leaves
 * its result in _hasAttackIntent, _attackHoldTimer and _attackDir, from which PhysicsStep then
 * picks the state and Face the side. PhysicsStep counts _shootTimer down, but the hold timer runs
 * down here.
 */
namespace Duskfable.Game;

/// <summary>It aims a little ahead of its target, and keeps its distance from those that are too near.</summary>
public partial class PetCompanion
{
    private const float TooNearSeconds = 0.06f;

    /// <summary>The point where its shots begin; its own middle when there is none.</summary>
    public Transform? firePoint;
    public Entity? bulletPrefab;
    public int enemyMask = GameLayers.Enemies;
    public float scanRadius = 6, minShootDistance = 1.2f;
    /// <summary>Seconds.</summary>
    public float shootCooldown = 0.35f, attackHoldTime = 0.25f, aimLead = 0.15f;
    /// <summary>Units a second.</summary>
    public float bulletSpeed = 14;
    public int damage = 1;
    /// <summary>The pet shoots at the nearest enemy, else at the first that it finds.</summary>
    public bool preferClosest = true;

    private float _shootTimer, _attackHoldTimer;
    private bool _hasAttackIntent;
    private Vector2 _attackDir;
    private readonly List<Collider> _inSight = [];

    private void Fight()
    {
        // The intent outlives a lost target by the hold time; the direction is zero then, so Face
        // keeps the side it has.
        _hasAttackIntent = _attackHoldTimer > 0;
        _attackDir = Vector2.Zero;
        if (_attackHoldTimer > 0)
            _attackHoldTimer -= Time.Delta;
        if (FindTarget() is not { } target)
            return;

        var muzzle = firePoint.Alive() ?? Transform;
        // The lead is a fixed time: an enemy at 4 units a second is aimed at 0.6 units ahead.
        var way = target.Transform.Position.Flat() + (target.Body?.Velocity ?? Vector2.Zero) * aimLead - muzzle.Position.Flat();
        // Within 0.01 units there is no usable direction, and normalising a zero vector gives NaN,
        // so it aims where the hero looks.
        _attackDir = way.LengthSquared() > 0.0001f ? Vector2.Normalize(way) : new Vector2(_playerDir, 0);
        _hasAttackIntent = true;
        _attackHoldTimer = attackHoldTime;
        if (_shootTimer > 0)
            return;
        var isFarEnough = Vector3.Distance(Transform.Position, target.Transform.Position) >= minShootDistance;
        if (isFarEnough)
            Shoot(muzzle.Position);
        // A target that is too near costs no full cooldown: the distance is tested again after
        // 0.06 seconds.
        _shootTimer = isFarEnough ? shootCooldown : TooNearSeconds;
    }

    private Collider? FindTarget()
    {
        Physics.CircleAll(Transform.Position.Flat(), scanRadius, _inSight, enemyMask);
        Collider? best = null;
        var nearest = float.PositiveInfinity;
        foreach (var collider in _inSight)
        {
            if (!preferClosest)
                return collider;
            var distance = Vector3.DistanceSquared(Transform.Position, collider.Transform.Position);
            // Of two equally near, the one found first stays.
            if (distance < nearest)
                (best, nearest) = (collider, distance);
        }
        return best;
    }

    private void Shoot(Vector3 place)
    {
        if (bulletPrefab == null)
            return;
        // The angle follows the aim: a direction of (0, 1) turns the shot by 90 degrees.
        var shot = Scene.Copy(bulletPrefab, place with { Z = 0 }, Rotations.AboutZ(MathHelper.ToDegrees(MathF.Atan2(_attackDir.Y, _attackDir.X))));
        shot.Get<PetBullet>()?.Init(_attackDir, bulletSpeed, damage, enemyMask);
    }
}

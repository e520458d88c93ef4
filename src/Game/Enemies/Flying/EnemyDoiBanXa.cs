namespace Duskfable.Game;

/// <summary>The bat that shoots: it flies to and fro, and stops for a shot at whom it sees.</summary>
public class EnemyDoiBanXa : EnemyFlying
{
    private const float ShotBeforeEnd = 1.2f;
    private const float Arrived = 0.1f;

    public float attackingTime = 2.5f, distancePatrol = 3;
    public Transform spawnBulletPoint;
    public Entity bullet;
    internal bool attacking;

    private float _attack;
    private bool _hasShot, _toLeft;
    private Vector3 _middle;

    public override float StrikesIn => attacking && !_hasShot ? _attack - ShotBeforeEnd : float.PositiveInfinity;

    protected override void Enabled()
    {
        base.Enabled();
        _middle = Transform.Position;
        attacking = _toLeft = false;
    }

    protected override void PhysicsStep()
    {
        if (attacking || currentHealth <= 0 || isFreeze || !FindEnemy())
            return;
        attacking = true;
        _hasShot = false;
        _attack = attackingTime;
        animator.Set("Attack");
        animator.Set("Idle", false);
    }

    protected override void Fly()
    {
        var goal = _middle + new Vector3(_toLeft ? -distancePatrol : distancePatrol, 0, 0);
        FlipUpdate(attacking && target.Alive() is { } prey ? prey.Position.X : goal.X);
        if (attacking)
        {
            Attack();
            return;
        }
        FlyTo(goal, flySpeed);
        if (MathF.Abs(Transform.Position.X - goal.X) <= Arrived)
            _toLeft = !_toLeft;
    }

    internal override void ComeTo(Vector2 place) => _middle.X = Beside(place);

    private void Attack()
    {
        _attack -= Time.Delta;
        if (!_hasShot && _attack <= ShotBeforeEnd)
        {
            _hasShot = true;
            Cry();
            var shot = Pool.Spawn(bullet, spawnBulletPoint.Position, Quaternion.Identity).Need<SpamDanMuiTen>();
            shot.damage = enemyDamage;
            shot.enemyBase = this;
            shot.enemyTransform = target;
        }
        if (_attack > 0)
            return;
        attacking = false;
        animator.Set("Idle", true);
    }
}

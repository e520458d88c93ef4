namespace Duskfable.Game;

/// <summary>A pet's shot: it flies by its body's speed and ends at the first enemy.</summary>
public class PetBullet : Component
{
    /// <summary>Seconds.</summary>
    public float lifeTime = 3;

    private Body? _rb;
    private int _damage, _enemyMask;

    protected override void Created() => _rb = Get<Body>();

    public void Init(Vector2 direction, float speed, int damage, int enemyMask)
    {
        _damage = damage;
        _enemyMask = enemyMask;
        if (_rb != null)
            _rb.Velocity = direction * speed;
        Entity.Destroy(lifeTime);
    }

    protected override void TriggerEnter(Collider other)
    {
        if ((_enemyMask & 1 << other.Entity.Layer) == 0)
            return;
        other.GetUp<EnemyBase>()?.HitCloneHoacAbilityBullet(_damage);
        Entity.Destroy();
    }
}

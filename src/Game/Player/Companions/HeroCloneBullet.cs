namespace Duskfable.Game;

/// <summary>A clone's throw that is only seen: it flies straight until it touches an enemy.</summary>
public class HeroCloneBullet : Component
{
    /// <summary>Units a second.</summary>
    public float bulletSpeed = 20;

    protected override void Frame() => Transform.Position += Transform.Forward * (bulletSpeed * Time.Delta);

    protected override void TriggerEnter(Collider other)
    {
        if (other.Tag is GameTags.Enemy or GameTags.EnemyMelee)
            Pool.Despawn(Entity);
    }
}

namespace Duskfable.Game;

/// <summary>What enemies throw and shoot. It is pooled; the shooter sets these right after the spawn.</summary>
public abstract class EnemyShot : Component
{
    public int damage;
    /// <summary>How heavy it is, as a share of a boss's other blows.</summary>
    public float force = 1;
    internal EnemyBase? enemyBase;
}

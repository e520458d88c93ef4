namespace Duskfable.Game;

/// <summary>What enemies throw and shoot. It is pooled; the shooter sets these right after the spawn.</summary>
public abstract class EnemyShot : Component
{
    public int damage;
    public EnemyBase? enemyBase;
}

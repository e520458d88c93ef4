namespace Duskfable.Game;

/// <summary>Stands beside a soldier's animator and hands him the moments of his movements; each kind has its own.</summary>
public abstract class SoldierAnimation<T> : MomentRelay where T : EnemyGround
{
    public T mainScript;
}

namespace Duskfable.Game;

/// <summary>The gnat: any blade ends it, too.</summary>
public class Enemy_FlyA : EnemyStinger
{
    public Enemy_FlyA() => AwakeDistance = 13;

    public void Hit() => iDied();
    public void DashOver() => iDied();
    public void DashOver2() => iDied();
}

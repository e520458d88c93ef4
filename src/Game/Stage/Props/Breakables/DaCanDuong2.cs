namespace Duskfable.Game;

/// <summary>A rock in the way that is struck like an enemy.</summary>
public class DaCanDuong2 : EnemyBase
{
    protected override void Frame()
    {
        base.Frame();
        if (currentHealth > 0 || isAlreadyDie)
            return;
        Die();
        Need<Collider>().Running = false;
        Entity.Destroy(dieTime);
    }
}

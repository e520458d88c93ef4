namespace Duskfable.Game;

/// <summary>The tumbler in arenas. Whoever he rolls over is hurt, too.</summary>
public class LinhChemLienTuc2 : LinhChemLienTuc
{
    /// <summary>Each touch takes this share of a blow.</summary>
    private const int Share = 7;

    public EnemyColliderDamage[] colliderDMG = [];

    public LinhChemLienTuc2() => JoinsArenas();

    protected override void Lon()
    {
        base.Lon();
        foreach (var box in colliderDMG)
        {
            box.damage = enemyDamage / Share;
            box.Entity.Active = true;
        }
    }

    public override void DieDifferent()
    {
        base.DieDifferent();
        foreach (var box in colliderDMG)
            box.Entity.Active = false;
    }
}

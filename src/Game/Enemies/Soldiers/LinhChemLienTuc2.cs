namespace Duskfable.Game;

/// <summary>The tumbler in arenas. Only what he touches is hurt: whoever he rolls over, or his blade sweeps.</summary>
public class LinhChemLienTuc2 : LinhChemLienTuc
{
    /// <summary>Each touch takes this share of a blow.</summary>
    private const int Share = 7;

    /// <summary>Himself while he rolls, and his blade.</summary>
    public EnemyColliderDamage[] colliderDMG = [];

    public LinhChemLienTuc2() => LearnsAnew();

    protected override void Lon()
    {
        base.Lon();
        Use(colliderDMG[0]);
    }

    public override void Chem()
    {
        Stage.EnemyChemK();
        Use(colliderDMG[^1]);
    }

    private void Use(EnemyColliderDamage box)
    {
        box.damage = enemyDamage / Share;
        box.Entity.Active = true;
    }
}

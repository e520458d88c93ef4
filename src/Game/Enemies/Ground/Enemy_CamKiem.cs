namespace Duskfable.Game;

/// <summary>The sword soldier; no two of his blows need look alike.</summary>
public class Enemy_CamKiem : EnemyMember
{
    public int ChemStyle = 1;
    internal int animAttNumb;
    public Entity? shield;

    public void Chem()
    {
        Chem1Hit();
        animAttNumb = Rng.Int(0, ChemStyle);
        anim.Set("AttNumb", animAttNumb);
    }

    protected override void Enabled()
    {
        base.Enabled();
        Show(shield, true);
    }

    protected override void Disabled()
    {
        base.Disabled();
        Show(shield, false);
    }
}

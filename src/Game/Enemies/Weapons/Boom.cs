namespace Duskfable.Game;

/// <summary>A bomb that a stage lays out: one hears its fuse from the moment in which it appears.</summary>
public class Boom : LinhOmBomQuaBom
{
    public Boom()
    {
        timeExplor = 2;
        ExplorRadius = 3;
    }

    protected override void Enabled()
    {
        base.Enabled();
        EffectController.Instance.BoomXi();
    }
}

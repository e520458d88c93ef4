namespace Duskfable.Game;

/// <summary>The guard with a gun who fights in arenas: no wall and no clone stops his bullet.</summary>
public class LinhGacSung2 : LinhGacSung
{
    private static readonly List<Hit> OnTheLine = [];

    public LinhGacSung2() => LearnsAnew();

    protected override void Fire()
    {
        Physics.RayAll(Eye, dir, attackDistance, OnTheLine, Targetlayer);
        foreach (var met in OnTheLine)
            Hurt(met);
    }
}

namespace Duskfable.Game;

/// <summary>The guard with sword and shield who fights in arenas.</summary>
public class LinhGacKG3 : LinhGacKG2
{
    public LinhGacKG3()
    {
        reelSeconds = 0.5f;
        BatForce = 75;
        LearnsAnew();
    }

    /// <summary>A step back is enough.</summary>
    public override void Chem() => Strike(attackDistance - 0.5f);
}

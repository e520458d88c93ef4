namespace Duskfable.Game;

/// <summary>The guard who charges with his pike, again and again.</summary>
public class LinhGacKK : Pursuer
{
    public override void Charge()
    {
        KeuAtt();
        PaceAcross();
        TouchAhead();
    }

    protected override void Shout() => Voices.KeuAttStrong(GetAudioSource(), thankinh);
}

namespace Duskfable.Game;

/// <summary>The guard with a bow, who holds his post.</summary>
public class LinhGacCungTen : Soldier
{
    public Entity muiTen;
    public Transform GunHead;

    public LinhGacCungTen()
    {
        countsShots = true;
        hasSecondVoice = false;
        StandsItsGround();
    }

    public virtual void Ban() => Loose(muiTen, GunHead);

    protected override void Shout() => Voices.KeuAttRanger(GetAudioSource(), thankinh);
}

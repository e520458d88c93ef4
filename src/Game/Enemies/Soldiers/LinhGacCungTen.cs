namespace Duskfable.Game;

/// <summary>The guard with a bow, who holds his post.</summary>
public class LinhGacCungTen : Soldier
{
    public Entity muiTen;
    public Transform GunHead;

    public LinhGacCungTen()
    {
        countsShots = true;
        StandsItsGround();
    }

    public virtual void Ban() => Loose(muiTen, GunHead);

    public override void KeuAtt()
    {
        if (MayCry())
            Voices.KeuAttRanger(GetAudioSource(), thankinh);
    }
}

namespace Duskfable.Game;

/// <summary>The guard ("lính gác") with sword and shield, who reels when he is parried.</summary>
public class LinhGacKG2 : Soldier
{
    public LinhGacKG2() => (loaiLinh, reelSeconds, countsShots) = (Linh.CoKhien, 0.8f, true);

    public override void KeuAtt()
    {
        if (MayCry())
            Voices.KeuAttStrong(GetAudioSource(), thankinh);
    }
}

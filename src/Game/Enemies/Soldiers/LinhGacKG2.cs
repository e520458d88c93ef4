namespace Duskfable.Game;

/// <summary>The guard ("lính gác") with sword and shield, who reels when he is parried.</summary>
public class LinhGacKG2 : Soldier
{
    public LinhGacKG2()
    {
        loaiLinh = Linh.CoKhien;
        reelSeconds = 0.8f;
        countsShots = true;
    }

    protected override void Shout() => Voices.KeuAttStrong(GetAudioSource(), thankinh);
}

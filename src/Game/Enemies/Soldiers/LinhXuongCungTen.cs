namespace Duskfable.Game;

/// <summary>The skeleton with a bow ("cung tên"): he stands where he is as long as he sees the hero.</summary>
public class LinhXuongCungTen : Skeleton
{
    public Entity muiTen;
    public Transform GunHead;
    public AudioSource? audios;
    public AudioClip? napdan;

    public LinhXuongCungTen() => StandsItsGround();

    public void Ban() => Loose(muiTen, GunHead);

    /// <summary>The next arrow on the string ("nạp").</summary>
    public void Nap()
    {
        if (napdan != null)
            audios.Alive()?.PlayOnce(napdan);
    }
}

namespace Duskfable.Game;

/// <summary>The skeleton behind a shield, who reels longer than others when he is parried.</summary>
public class LinhXuongKG : Skeleton
{
    public LinhXuongKG()
    {
        loaiLinh = Linh.CoKhien;
        borderPush = 1;
        borderSqueeze = 1;
        reelSeconds = 0.8f;
    }
}

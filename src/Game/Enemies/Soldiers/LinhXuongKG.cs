namespace Duskfable.Game;

/// <summary>The skeleton behind a shield, who reels longer than others when he is parried.</summary>
public class LinhXuongKG : Skeleton
{
    public LinhXuongKG() => (loaiLinh, borderPush, borderSqueeze, reelSeconds) = (Linh.CoKhien, 1, 1, 0.8f);
}

namespace Duskfable.Game;

/// <summary>Tells the plant on the wall when its movement throws.</summary>
public class CayTrenTuongAnim : Component
{
    public CayTrenTuong cayScript;

    public void BanHat() => cayScript.Nem();
}

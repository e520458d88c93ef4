namespace Duskfable.Game;

/// <summary>Tells the plant in the ground when its movement lets the seeds go.</summary>
public class CayDuoiDatAnim : Component
{
    public CayDuoiDat cayScript;

    public void BanHat() => cayScript.NhaHat();
}

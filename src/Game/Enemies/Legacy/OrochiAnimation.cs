namespace Duskfable.Game;

/// <summary>Tells the last boss when he thrusts, lands and calls the flame.</summary>
public class OrochiAnimation : Component
{
    public OrochiBoss mainScript;

    public void Xien() => mainScript.Xien();
    public void ChemFx() => mainScript.XienFx();
    public void Roi() => mainScript.RoiXuong();
    public void GoiQuai() => mainScript.SummonBee();
}

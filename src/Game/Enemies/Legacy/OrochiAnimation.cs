namespace Duskfable.Game;

/// <summary>His movements have names of their own for what others call an attack.</summary>
public class OrochiAnimation : EnemyBossEvent
{
    public OrochiBoss mainScript;

    public void Xien() => mainScript.Xien();
    public void ChemFx() => mainScript.XienFx();
    public void Roi() => mainScript.RoiXuong();
    public void GoiQuai() => mainScript.SummonBee();
}

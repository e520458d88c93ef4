namespace Duskfable.Game;

/// <summary>Tells the archer when to shoot, throw and leap.</summary>
public class Boss2Animation : Component
{
    public Boss2 mainScript;

    public void BanThuong() => mainScript.Ban();
    public void BanLen() => mainScript.BanLen();
    public void NemBom() => mainScript.NemNo();
    public void IaBom() => mainScript.IaBom();
    public void NhayGan() => mainScript.KickGan();
    public void NhayXa() => mainScript.KickXa();
}

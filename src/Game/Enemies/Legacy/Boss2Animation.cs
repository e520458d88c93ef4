namespace Duskfable.Game;

public class Boss2Animation : EnemyAnimSamurai
{
    public Boss2 mainScript;

    public void BanThuong() => mainScript.Ban();
    public void BanLen() => mainScript.BanLen();
    public void NemBom() => mainScript.NemNo();
    public void IaBom() => mainScript.IaBom();
    public void NhayGan() => mainScript.KickGan();
    public void NhayXa() => mainScript.KickXa();
}

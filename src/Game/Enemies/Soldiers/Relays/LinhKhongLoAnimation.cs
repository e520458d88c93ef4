namespace Duskfable.Game;

public class LinhKhongLoAnimation : SoldierAnimation<LinhKhongLo>
{
    public void Xien() => mainScript.Xien();
    public void Bo() => mainScript.Bo();
}

namespace Duskfable.Game;

public class LinhXuongPhoAninmation : SoldierAnimation<LinhXuongPho>
{
    public void Xien() => mainScript.Chem();
    public void Bo() => mainScript.Bo();
}

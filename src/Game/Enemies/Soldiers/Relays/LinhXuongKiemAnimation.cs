namespace Duskfable.Game;

public class LinhXuongKiemAnimation : SoldierAnimation<LinhXuongKiem>
{
    public void Chem() => mainScript.Chem();
}

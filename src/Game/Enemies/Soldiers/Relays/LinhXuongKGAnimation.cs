namespace Duskfable.Game;

public class LinhXuongKGAnimation : SoldierAnimation<LinhXuongKG>
{
    public void Chem() => mainScript.Chem();
}

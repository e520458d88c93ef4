namespace Duskfable.Game;

public class LinhXuongCungTenAnimation : SoldierAnimation<LinhXuongCungTen>
{
    public void Ban() => mainScript.Ban();
    public void nap() => mainScript.Nap();
}

namespace Duskfable.Game;

public class LinhGacCungTenAnimation : SoldierAnimation<LinhBanNo>
{
    public void Ban() => mainScript.BanMuiTen();
}

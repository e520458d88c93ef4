namespace Duskfable.Game;

public class LinhXuongOmBomAnimation : SoldierAnimation<LinhXuongOmBom>
{
    public void TuNo() => mainScript.AttackNo();
}

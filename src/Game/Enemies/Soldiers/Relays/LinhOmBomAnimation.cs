namespace Duskfable.Game;

public class LinhOmBomAnimation : SoldierAnimation<LinhOmBom2>
{
    public void TuNo() => mainScript.AttackNo();
}

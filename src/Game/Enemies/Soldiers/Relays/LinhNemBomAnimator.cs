namespace Duskfable.Game;

public class LinhNemBomAnimator : SoldierAnimation<LinhNemBom>
{
    public void Nem() => mainScript.Nem();
}

namespace Duskfable.Game;

public class LinhDashAnimator : SoldierAnimation<LinhDash>
{
    public void Chem() => mainScript.Chem();
}

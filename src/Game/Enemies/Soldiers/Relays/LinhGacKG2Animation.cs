namespace Duskfable.Game;

public class LinhGacKG2Animation : SoldierAnimation<LinhGacKG3>
{
    public void Chem() => mainScript.Chem();
}

namespace Duskfable.Game;

public class PhuThuyAnimation : SoldierAnimation<PhuThuy>
{
    public void Chem() => mainScript.Ban();
}

namespace Duskfable.Game;

public class LinhGacSungAnimation : SoldierAnimation<LinhGacSung2>
{
    public void Ban() => mainScript.Ban();
    public void nap() => mainScript.Nap();
}

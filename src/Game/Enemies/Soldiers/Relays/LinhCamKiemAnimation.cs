namespace Duskfable.Game;

public class LinhCamKiemAnimation : SoldierAnimation<LinhCamKiem>
{
    public void Chem() => mainScript.Chem();
}

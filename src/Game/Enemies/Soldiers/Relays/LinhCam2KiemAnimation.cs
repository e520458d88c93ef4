namespace Duskfable.Game;

public class LinhCam2KiemAnimation : SoldierAnimation<LinhCam2Kiem>
{
    public void Chem() => mainScript.Chem();
}

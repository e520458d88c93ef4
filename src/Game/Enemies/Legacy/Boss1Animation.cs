namespace Duskfable.Game;

public class Boss1Animation : EnemyAnimSamurai
{
    public Boss1 mainScript;

    public void kiemcam() => mainScript.KiemCamDat();
}

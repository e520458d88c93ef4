namespace Duskfable.Game;

/// <summary>Tells the sword boss when his sword goes into the ground.</summary>
public class Boss1Animation : Component
{
    public Boss1 mainScript;

    public void kiemcam() => mainScript.KiemCamDat();
}

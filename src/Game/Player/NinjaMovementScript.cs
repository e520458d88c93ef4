namespace Duskfable.Game;

/// <summary>The hero.</summary>
[Shell]
public partial class NinjaMovementScript : Component
{
    public static NinjaMovementScript Instance;

    public bool PlayerLooksRight = true;
    public bool isHurt;
    public bool isDieing;
    public CameraRig camRig;
}

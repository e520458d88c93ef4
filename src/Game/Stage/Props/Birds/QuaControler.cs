namespace Duskfable.Game;

/// <summary>Sends a flock of crows on to another place, once, and may change its number and its sky.</summary>
public class QuaControler : HeroTrigger
{
    public LandingSpots _landingSpotController;
    public CrowFlock _flockController;
    public Transform MoveHere;
    /// <summary>Whether the sky changes, and its new width ("rộng") and height ("cao").</summary>
    public bool ThayDoiSize;
    public float Rong = 12, Cao = 5;
    /// <summary>Whether the number of crows ("số quạ") changes.</summary>
    public bool ThayDoiSoLuong;
    public int SoQua = 6;

    protected override void Entered()
    {
        if (ThayDoiSoLuong)
            _flockController.SetCount(SoQua);
        if (ThayDoiSize)
            (_flockController.width, _flockController.height) = (Rong, Cao);
        _landingSpotController.ScareAll();
        _flockController.Transform.Position = MoveHere.Position;
        SwitchOff();
    }
}

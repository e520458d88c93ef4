namespace Duskfable.Engine.Drawing;

/// <summary>Moves the camera after its target within a window, and shakes it.</summary>
[Shell]
public class CameraRig : Component
{
    public Transform? Target { get; set; }
    /// <summary>The part of the view in which the target moves freely: left, width, bottom, height, each 0 to 1 of the view.</summary>
    public float WindowX, WindowWidth, WindowY, WindowHeight;
    public float Smoothness { get; set; } = 0.15f;
    public bool FollowX { get; set; } = true;
    public bool FollowY { get; set; } = true;
    public Bounds? Limits { get; set; }

    public void JumpToTarget() => throw new NotImplementedException();
    public void Shake(int preset) => throw new NotImplementedException();
    public void Shake(float strength, float seconds) => throw new NotImplementedException();
    public void StartShake(float strength) => throw new NotImplementedException();
    public void StopShake() => throw new NotImplementedException();
}

namespace Duskfable.Engine.Drawing;

/// <summary>Moves the camera on its entity after a target, keeps it within limits, and shakes it.</summary>
public partial class CameraRig : Component
{
    private Camera? _camera;

    public Transform? Target { get; set; }

    /// <summary>
    /// The part of the view in which the target moves without moving the camera, as shares of the view: its middle, measured from the
    /// view's middle, and its size.
    /// </summary>
    public float WindowX, WindowWidth, WindowY, WindowHeight;

    /// <summary>Seconds in which the camera makes up most of its way to the target; 0 follows at once.</summary>
    public float Smoothness { get; set; } = 0.15f;
    public float SmoothnessY { get; set; } = 0.15f;
    public bool FollowX { get; set; } = true;
    public bool FollowY { get; set; } = true;
    /// <summary>The view goes so many world units lower than to the target itself.</summary>
    public float Lower { get; set; }

    /// <summary>The part of the world that may be seen; where it is smaller than the view, its middle is shown.</summary>
    public Bounds? Limits { get; set; }

    /// <summary>Places the camera where it would come to rest, as at the start and after a respawn.</summary>
    public void JumpToTarget() => Follow(float.PositiveInfinity);

    protected internal override void Started()
    {
        _camera = Need<Camera>();
        JumpToTarget();
    }

    protected internal override void PhysicsStep()
    {
        Follow(Time.StepDelta);
        _camera!.Shake = MoveShakes(Time.StepDelta);
    }

    private void Follow(float seconds)
    {
        if (Target.Alive() is not { } target || (_camera ??= Get<Camera>()) is not { } camera)
            return;
        var view = camera.View.Size;
        var place = Transform.Position;
        var aim = target.Position;
        if (FollowX)
            place.X = Near(place.X, aim.X, WindowX * view.X, WindowWidth * view.X, Smoothness, seconds);
        if (FollowY)
            place.Y = Near(place.Y, aim.Y - Lower, WindowY * view.Y, WindowHeight * view.Y, SmoothnessY, seconds);
        if (Limits is { } limits)
        {
            place.X = Within(place.X, limits.Min.X + view.X / 2, limits.Max.X - view.X / 2);
            place.Y = Within(place.Y, limits.Min.Y + view.Y / 2, limits.Max.Y - view.Y / 2);
        }
        Transform.Position = place;
    }

    /// <summary>A step of the camera toward the nearest place from which the target is seen within the window.</summary>
    private static float Near(float camera, float target, float middle, float size, float smoothness, float seconds)
    {
        var rest = Math.Clamp(camera, target - middle - size / 2, target - middle + size / 2);
        return smoothness > 0 ? camera + (rest - camera) * (1 - MathF.Exp(-seconds / smoothness)) : rest;
    }

    private static float Within(float value, float least, float most) => least > most ? (least + most) / 2 : Math.Clamp(value, least, most);
}

namespace Duskfable.Engine.Drawing;

/// <summary>The eye on the world: upright, 17 units high, wide as the window.</summary>
[Shell]
public class Camera : Component
{
    public static Camera? Main => throw new NotImplementedException();
    /// <summary>Half of the visible height in world units.</summary>
    public float HalfHeight { get; set; } = 8.5f;
    public float Aspect => throw new NotImplementedException();
    public Bounds View => throw new NotImplementedException();
    public Vector2 ToScreen(Vector3 world) => throw new NotImplementedException();
    public Vector3 ToWorld(Vector2 screen) => throw new NotImplementedException();
}

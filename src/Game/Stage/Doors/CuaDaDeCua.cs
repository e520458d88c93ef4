namespace Duskfable.Game;

/// <summary>A stone door ("cửa đá") that is open as long as something lies on its plate.</summary>
public class CuaDaDeCua : Component
{
    public float speed = 4;
    /// <summary>The place of the open door.</summary>
    public Transform MovePosition;

    internal Vector3 StartPosition, EndPosition;
    /// <summary>The door is on its way to the closed place, or there.</summary>
    internal bool OnTheMove = true;

    protected override void Created() => (StartPosition, EndPosition) = (Transform.Position, MovePosition.Position);

    protected override void PhysicsStep() => Transform.StepTo(OnTheMove ? StartPosition : EndPosition, speed);

    public void Open() => OnTheMove = false;
    public void Close() => OnTheMove = true;
}

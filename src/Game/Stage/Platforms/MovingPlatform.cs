namespace Duskfable.Game;

/// <summary>Ground that shuttles between two places without a pause.</summary>
public class MovingPlatform : Component
{
    public float speed = 3;
    /// <summary>The far end.</summary>
    public Transform MovePosition;
    /// <summary>On its way back.</summary>
    public bool OnTheMove;

    public Vector3 StartPosition, EndPosition;

    protected override void Created() => (StartPosition, EndPosition) = (Transform.Position, MovePosition.Position);

    protected override void PhysicsStep()
    {
        if (!Transform.StepTo(OnTheMove ? StartPosition : EndPosition, speed))
            return;
        OnTheMove = !OnTheMove;
        Turned();
    }

    protected virtual void Turned() { }
}

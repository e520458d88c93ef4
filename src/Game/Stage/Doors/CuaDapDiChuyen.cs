namespace Duskfable.Game;

/// <summary>A door that moves ("di chuyển") once to its end when a lever tells it to.</summary>
public class CuaDapDiChuyen : Component, ITravels
{
    public float speed = 4, delay;
    public Transform MovePosition;
    public Animator? anim;

    internal bool moving;
    internal Vector3 EndPosition;

    protected override void Created() => EndPosition = MovePosition.Position;

    public void DiChuyen()
    {
        anim.Alive()?.Set("Hit");
        CallLater(nameof(MoveNow), delay);
    }

    public void MoveNow() => moving = true;

    protected override void PhysicsStep()
    {
        if (moving)
            moving = !Transform.StepTo(EndPosition, speed);
    }
}

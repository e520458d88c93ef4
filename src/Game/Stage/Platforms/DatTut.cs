namespace Duskfable.Game;

/// <summary>Ground that slides down ("đất tụt") with the hero on it, and back again.</summary>
public class DatTut : Component
{
    private const float BackSeconds = 3;

    public float speed = 4, TimeToFall = 0.5f;
    /// <summary>The place to which the ground sinks. The marker stays there when the ground moves.</summary>
    public Transform EndPos;

    /// <summary>Touched; sinking; rising.</summary>
    internal bool tg, falling, uping;
    internal Vector3 startPos;

    protected override void Created()
    {
        startPos = Transform.Position;
        EndPos.Attach(null);
    }

    protected override void ContactBegin(Contact contact)
    {
        if (tg || contact.Entity.Tag != GameTags.Player)
            return;
        tg = true;
        uping = false;
        CallLater(nameof(FallDown), TimeToFall);
        CallLater(nameof(Up), BackSeconds);
    }

    public void FallDown() => falling = true;

    public void Up()
    {
        tg = false;
        falling = false;
        uping = true;
    }

    protected override void PhysicsStep()
    {
        if (falling)
            Transform.StepTo(EndPos.Position, speed);
        else if (uping)
            Transform.StepTo(startPos, speed);
    }
}

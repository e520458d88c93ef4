namespace Duskfable.Game;

/// <summary>
/// A hook for a rope ("móc dây"): the hero throws his chain at its end, and a carrier takes him there along a path.
/// </summary>
public class MocDay : ActionProp
{
    /// <summary>The place where the hook holds; by default the end of the path.</summary>
    public Transform targetEnd;
    /// <summary>The first point moves to wherever the hero stands.</summary>
    public Transform[] path = [];
    public Collider col;
    /// <summary>How long the ride takes, and how long the chain flies before it, in seconds.</summary>
    public float flyTime = 1, delayBay = 0.5f;
    public Transform targetTG;

    protected override void Started()
    {
        base.Started();
        if (targetEnd == null)
            targetEnd = path[^1];
        path[^1].Position = targetEnd.Position;
    }

    public void ActiveNow()
    {
        var hero = NinjaMovementScript.Instance;
        if (!hero.IsGrounded)
            return;
        if (targetEnd.Position.X < Transform.Position.X)
            hero.TurnLeft();
        else
            hero.TurnRight();
        hero.PhiMoc(targetEnd);
        col.Running = false;
        CallLater(nameof(Fly), delayBay);
    }

    public void Fly()
    {
        var hero = NinjaMovementScript.Instance;
        if (hero.isDieing)
        {
            GetCol();
            return;
        }
        path[0].Position = targetTG.Position = hero.Transform.Position;
        targetTG.MoveAlong([.. path.Select(point => point.Position)], flyTime, done: Done);
        hero.BayToPoint(targetTG, targetEnd, Transform);
    }

    /// <summary>The carrier has arrived. Whoever died on the way can take the rope again.</summary>
    public void Done()
    {
        NinjaMovementScript.Instance.BayXong();
        GetCol();
    }

    public void GetCol() => col.Running = true;
}

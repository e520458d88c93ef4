namespace Duskfable.Game;

/// <summary>Stays where its target is.</summary>
public class FollowTarget : Component, ITravels
{
    public Transform target;

    protected override void PhysicsStep()
    {
        if (target != null)
            Transform.Position = target.Position;
    }
}

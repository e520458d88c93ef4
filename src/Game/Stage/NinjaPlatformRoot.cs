namespace Duskfable.Game;

/// <summary>
/// Carries the hero: it stays at the ground or wall that he touches, and he hangs below it.
/// It follows within the physics step, after the platforms have moved: a frame later, every step of a platform that sinks
/// would be a small fall.
/// </summary>
[Order(1)]
public class NinjaPlatformRoot : Component
{
    /// <summary>The thing that the root sticks to.</summary>
    public Entity? RootedTo;

    /// <summary>From now on somebody moves with a thing.</summary>
    public void Carry(Transform rider, Entity thing)
    {
        rider.Attach(null);
        Transform.Position = thing.Transform.Position;
        RootedTo = thing;
        rider.Attach(Transform);
    }

    protected override void PhysicsStep() => Follow();
    protected override void LateFrame() => Follow();

    private void Follow()
    {
        if (RootedTo.Alive() is { } ground)
            Transform.Position = ground.Transform.Position;
    }
}

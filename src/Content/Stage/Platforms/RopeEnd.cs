namespace Duskfable.Content;

/// <summary>Hangs the hook of a rope where its way ends, so low that the chain catches it. He holds on to the thread above it.</summary>
public sealed class RopeEnd : Component
{
    private static readonly Vector3 Above = new(0, 0.25f, 0);

    public Transform hook = null!;

    protected override void Created() => hook.Position = Need<MocDay>().path[^1].Position + Above;
}

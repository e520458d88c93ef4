namespace Duskfable.Content;

/// <summary>Hangs the hook of a rope where its way ends, an arm's length above the hands.</summary>
public sealed class RopeEnd : Component
{
    private static readonly Vector3 Above = new(0, 1, 0);

    public Transform hook = null!;

    protected override void Created() => hook.Position = Need<MocDay>().path[^1].Position + Above;
}

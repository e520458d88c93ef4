namespace Duskfable.Content;

/// <summary>Fades in while something holds, and out again.</summary>
internal sealed class ShownWhile : Component
{
    private const float Seconds = 0.5f;

    public Func<bool> holds = null!;

    protected override void Created() => Need<Group>().Alpha = 0;

    protected override void Frame()
    {
        var group = Need<Group>();
        var goal = holds() ? 1 : 0;
        if (group.Alpha != goal)
            group.Alpha = MathHelper.Clamp(group.Alpha + (2 * goal - 1) * Time.RealDelta / Seconds, 0, 1);
    }
}

namespace Duskfable.Content;

/// <summary>Lets the touch controls step back while the player uses the keyboard, so that they don't hide the road.</summary>
internal sealed class RestingHands : Component
{
    private const float Faint = 0.3f, Speed = 3;

    protected override void Frame()
    {
        var group = Need<Group>();
        var goal = Input.ByKeys ? Faint : 1;
        if (group.Alpha != goal)
            group.Alpha = MathF.Abs(group.Alpha - goal) < Speed * Time.Delta ? goal : group.Alpha + MathF.Sign(goal - group.Alpha) * Speed * Time.Delta;
    }
}

namespace Duskfable.Content;

/// <summary>Lets the touch controls step back while the player uses the keyboard, so that they don't hide the road.</summary>
internal sealed class RestingHands : Component
{
    private const float Faint = 0.3f, Speed = 3;

    private static readonly Engine.Hosting.Key[] PlayKeys =
        [Engine.Hosting.Key.Left, Engine.Hosting.Key.Right, Engine.Hosting.Key.A, Engine.Hosting.Key.S, Engine.Hosting.Key.D, Engine.Hosting.Key.W];

    private bool _rest;

    protected override void Frame()
    {
        if (Input.PointerHeld())
            _rest = false;
        else if (Array.Exists(PlayKeys, Input.Held))
            _rest = true;
        var group = Need<Group>();
        var goal = _rest ? Faint : 1;
        if (group.Alpha != goal)
            group.Alpha = MathF.Abs(group.Alpha - goal) < Speed * Time.Delta ? goal : group.Alpha + MathF.Sign(goal - group.Alpha) * Speed * Time.Delta;
    }
}

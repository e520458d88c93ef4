namespace Duskfable.Content;

/// <summary>Rises and sinks a little, each at its own moment.</summary>
public sealed class Hover : Component
{
    private const float Height = 0.09f;
    private const float Seconds = 1.8f;
    /// <summary>Farther from the hero nobody sees it.</summary>
    private const float Seen = 40;

    private float _x, _phase;
    private Vector3 _rest;

    protected override void Started()
    {
        _rest = Transform.LocalPosition;
        _x = Transform.Position.X;
        _phase = _x * 0.9f;
    }

    protected override void Frame()
    {
        if (Camera.Main is { } camera && MathF.Abs(camera.Transform.Position.X - _x) > Seen)
            return;
        Transform.LocalPosition = _rest with { Y = _rest.Y + MathF.Sin(Time.Now * MathF.Tau / Seconds + _phase) * Height };
    }
}

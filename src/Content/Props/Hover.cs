namespace Duskfable.Content;

/// <summary>Rises and sinks a little, each at its own moment.</summary>
public sealed class Hover : Component
{
    private const float Height = 0.09f, Seconds = 1.8f;

    private float _phase;
    private Vector3 _rest;

    protected override void Started()
    {
        _rest = Transform.LocalPosition;
        _phase = Transform.Position.X * 0.9f;
    }

    protected override void Frame() =>
        Transform.LocalPosition = _rest with { Y = _rest.Y + MathF.Sin(Time.Now * MathF.Tau / Seconds + _phase) * Height };
}

namespace Duskfable.Content;

/// <summary>Points where it flies.</summary>
internal sealed class Headlong : Component
{
    private Vector2 _last;

    protected override void Enabled() => _last = Transform.Position.Flat();

    protected override void Frame()
    {
        var way = Transform.Position.Flat() - _last;
        _last += way;
        if (way != Vector2.Zero)
            Transform.Angles = new Vector3(0, 0, MathHelper.ToDegrees(MathF.Atan2(way.Y, way.X)));
    }
}

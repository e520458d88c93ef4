namespace Duskfable.Engine.Bodies;

/// <summary>A touch as one side feels it.</summary>
public sealed class Contact
{
    private readonly Touch _touch;
    private readonly bool _isA;

    internal Contact(Touch touch, bool isA) => (_touch, _isA) = (touch, isA);

    /// <summary>The other side.</summary>
    public Collider Collider => _isA ? _touch.B : _touch.A;
    public Entity Entity => Collider.Entity;

    /// <summary>One point for each direction in which they touch.</summary>
    public int PointCount => _touch.SpotCount;

    public ContactPoint Point(int index)
    {
        ref readonly var spot = ref _touch[index];
        return new ContactPoint(Collider, spot.Position, _isA ? -spot.Normal : spot.Normal);
    }
}

namespace Duskfable.Content;

/// <summary>Points where it flies.</summary>
internal sealed class Headlong : Component
{
    private Vector3 _last;

    protected override void Enabled() => _last = Transform.Position;

    protected override void Frame()
    {
        var place = Transform.Position;
        if (place != _last)
            Transform.LookAt2D(place + place - _last);
        _last = place;
    }
}

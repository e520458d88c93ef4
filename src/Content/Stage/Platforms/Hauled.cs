namespace Duskfable.Content;

/// <summary>Hangs on a rope. When something plays its path it is hauled up, and let down again when that is played back.</summary>
public sealed class Hauled : Component
{
    private const float Seconds = 1.6f;

    public float height = 4;

    protected override void Started()
    {
        var place = Transform.Position;
        Entity.With(new Tween { kind = TweenKind.Path, points = [place, place + new Vector3(0, height, 0)], duration = Seconds, ease = Ease.InOut });
    }
}

namespace Duskfable.Game;

/// <summary>Lets a figure slide some way when it falls ("ngã"), and shows that it is startled.</summary>
public class AvatarMove : Component
{
    public float speedNga = 6, thoiGianNga = 0.5f;
    /// <summary>What moves, and whose facing decides where to.</summary>
    public Transform avaTransform, objTransform;
    internal float originEulerAngles;
    public Transform limitPoint1, limitPoint2;
    /// <summary>An exclamation mark ("chấm than").</summary>
    public Entity chamThan;

    protected override void Created()
    {
        originEulerAngles = objTransform.Angles.Y;
        Log.Info(FormattableString.Invariant($"{originEulerAngles}"), this);
    }

    public void StartNga() => Run(Slide());
    public void HienChamThan() => chamThan.Active = true;

    private IEnumerator<Wait> Slide()
    {
        var way = objTransform.Angles.Y == originEulerAngles ? 1 : -1;
        for (var left = thoiGianNga; left > 0; left -= Time.Delta)
        {
            var place = avaTransform.Position;
            if (way > 0 ? place.X <= limitPoint2.Position.X : place.X >= limitPoint1.Position.X)
                avaTransform.Position = place with { X = place.X + way * speedNga * Time.Delta };
            yield return Wait.Frame;
        }
    }
}

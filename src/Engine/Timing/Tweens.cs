namespace Duskfable.Engine.Timing;

/// <summary>Changes over time started from code. Each ends with its entity and is gone when it is done.</summary>
public static class Tweens
{
    public static Tween MoveTo(this Component owner, Vector3 target, float seconds, Ease ease = Ease.Linear, float delay = 0, Action? done = null) =>
        Start(owner, new Tween { kind = TweenKind.MoveTo, points = [target] }, seconds, ease, delay, done);

    public static Tween MoveBy(this Component owner, Vector3 by, float seconds, Ease ease = Ease.Linear, float delay = 0, Action? done = null) =>
        Start(owner, new Tween { kind = TweenKind.MoveBy, points = [by] }, seconds, ease, delay, done);

    /// <summary>Along points; with <paramref name="travelToFirst"/> from the present place to the first one before.</summary>
    public static Tween MoveAlong(this Component owner, Vector3[] points, float seconds, bool travelToFirst = false, Ease ease = Ease.Linear,
        float delay = 0, Action? done = null) =>
        Start(owner, new Tween { kind = TweenKind.Path, points = travelToFirst ? [owner.Transform.Position, .. points] : points },
            seconds, ease, delay, done);

    public static Tween Value(this Component owner, float from, float to, float seconds, Action<float> update, Ease ease = Ease.Linear,
        float delay = 0, Action? done = null, bool realTime = false)
    {
        var tween = new Tween { from = from, to = to, realTime = realTime };
        tween.Updated.Add(update);
        return Start(owner, tween, seconds, ease, delay, done);
    }

    private static Tween Start(Component owner, Tween tween, float seconds, Ease ease, float delay, Action? done)
    {
        (tween.duration, tween.ease, tween.delay, tween.discardAtEnd, tween.EndsWithActivity) = (seconds, ease, delay, true, true);
        if (done is not null)
            tween.Completed.Add(done);
        owner.Entity.Add(tween);
        tween.Play();
        return tween;
    }
}

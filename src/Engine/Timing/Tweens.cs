namespace Duskfable.Engine.Timing;

/// <summary>Changes over time started from code. Each ends with its entity.</summary>
[Shell]
public static class Tweens
{
    public static Tween MoveTo(this Component owner, Vector3 target, float seconds, Ease ease = Ease.Linear, float delay = 0, Action? done = null) => throw new NotImplementedException();
    public static Tween MoveBy(this Component owner, Vector3 by, float seconds, Ease ease = Ease.Linear, float delay = 0, Action? done = null) => throw new NotImplementedException();
    /// <summary>Along points; with <paramref name="travelToFirst"/> from the present place to the first one before.</summary>
    public static Tween MoveAlong(this Component owner, Vector3[] points, float seconds, bool travelToFirst = false, Ease ease = Ease.Linear, float delay = 0, Action? done = null) => throw new NotImplementedException();
    public static Tween Value(this Component owner, float from, float to, float seconds, Action<float> update, Ease ease = Ease.Linear, float delay = 0, Action? done = null, bool realTime = false) => throw new NotImplementedException();
}

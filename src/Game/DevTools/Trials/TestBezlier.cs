namespace Duskfable.Game;

/// <summary>Tells now and then how far somebody has come along a curve.</summary>
public class TestBezlier : Component
{
    private const int Samples = 100;

    public BezierSpline? bezierSpline;
    public Transform? player;
    /// <summary>Seconds between two lines of the log.</summary>
    public float timeToCheck = 1;

    private float _timeToCheckTimer;

    protected override void Started() => _timeToCheckTimer = timeToCheck;

    protected override void Frame()
    {
        if (_timeToCheckTimer > 0)
        {
            _timeToCheckTimer -= Time.Delta;
            return;
        }
        if (bezierSpline.Alive() is null || player.Alive() is not { } walker)
            return;
        Log.Info($"Player Progress: {100 * GetClosestPointOnCurve(walker.Position)}%");
        _timeToCheckTimer = timeToCheck;
    }

    public float GetClosestPointOnCurve(Vector3 place)
    {
        var (nearest, shortest) = (0, float.MaxValue);
        for (var i = 0; i <= Samples; i++)
        {
            var distance = Vector3.Distance(place, bezierSpline!.GetPoint((float)i / Samples));
            if (distance < shortest)
                (nearest, shortest) = (i, distance);
        }
        return (float)nearest / Samples;
    }
}

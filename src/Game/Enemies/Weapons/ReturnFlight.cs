namespace Duskfable.Game;

/// <summary>The way of things that fly out, hang in the air for a moment and return.</summary>
public struct ReturnFlight
{
    private const float Arrived = 0.1f;

    private Vector3 _home, _far;
    private float _wait;
    private bool _goesBack;

    public static ReturnFlight From(Vector3 home, float distance, bool toRight, float wait) =>
        new() { _home = home, _far = home + new Vector3(toRight ? distance : -distance, 0, 0), _wait = wait };

    /// <summary>One frame of it; false when it is back. Some return to whoever threw them.</summary>
    public bool Move(Transform thing, float speed, Transform? thrower = null)
    {
        if (_goesBack && _wait > 0)
        {
            _wait -= Time.Delta;
            return true;
        }
        var goal = !_goesBack ? _far : thrower?.Position ?? _home;
        if (MyUtilities.DistanceVector2(thing.Position.Flat(), goal.Flat()) > Arrived * Arrived)
            thing.Position = Transform.Approach(thing.Position, goal, speed * Time.Delta);
        else if (_goesBack)
            return false;
        else
            _goesBack = true;
        return true;
    }
}

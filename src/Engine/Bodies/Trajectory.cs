namespace Duskfable.Engine.Bodies;

/// <summary>Where a thrown thing would come down.</summary>
public static class Trajectory
{
    /// <summary>Coarse, but a search for the right throw traces dozens of flights at once.</summary>
    private const float SecondsOfStep = 0.05f;

    /// <summary>
    /// The first point at which the flight meets a collider, else the last one traced. What it starts in does not count:
    /// a thrower reaches out of its own body.
    /// </summary>
    public static Vector2 Trace(Vector2 start, Vector2 velocity, Vector2 gravity, int steps, int mask = Physics.UsualMask)
    {
        var place = start;
        for (var i = 0; i < steps; i++)
        {
            var next = place + velocity * SecondsOfStep + gravity * (SecondsOfStep * SecondsOfStep / 2);
            var hit = Physics.LineAhead(place, next, mask);
            if (hit.Found)
                return hit.Point;
            velocity += gravity * SecondsOfStep;
            place = next;
        }
        return place;
    }
}

namespace Duskfable.Game;

/// <summary>Small sums that many components share.</summary>
public static class MyUtilities
{
    /// <summary>The squared distance: compare it with the <see cref="Square"/> of a range.</summary>
    public static float DistanceVector2(Vector2 a, Vector2 b) => Square(a.X - b.X) + Square(a.Y - b.Y);

    /// <inheritdoc cref="DistanceVector2"/>
    public static float DistanceVector3(Vector3 a, Vector3 b) => Square(a.X - b.X) + Square(a.Y - b.Y) + Square(a.Z - b.Z);

    public static float Square(float a) => a * a;

    /// <summary>Counts a timer down; true at the moment it ends.</summary>
    public static bool RunsOut(ref float timer) => timer > 0 && (timer -= Time.Delta) <= 0;

    /// <summary>A point of an arc over the straight line from start to end. Past the end the arc goes on falling.</summary>
    public static Vector3 Parabola(Vector3 start, Vector3 end, float height, float t) =>
        Vector3.Lerp(start, end, Math.Clamp(t, 0, 1)) + new Vector3(0, Arc(height, t), 0);

    /// <inheritdoc cref="Parabola(Vector3, Vector3, float, float)"/>
    public static Vector2 Parabola(Vector2 start, Vector2 end, float height, float t) =>
        Vector2.Lerp(start, end, Math.Clamp(t, 0, 1)) + new Vector2(0, Arc(height, t));

    /// <summary>A physics step straight toward a place, at so many units a second; true when it is there.</summary>
    public static bool StepTo(this Transform thing, Vector3 target, float speed)
    {
        target.Z = thing.Position.Z;
        thing.Position = Transform.Approach(thing.Position, target, speed * Time.StepDelta);
        return thing.Position == target;
    }

    /// <summary>Puts a list in a random order.</summary>
    public static void Shuffle<T>(IList<T> list)
    {
        for (var n = list.Count; n > 1; n--)
        {
            var k = Rng.Int(0, n);
            (list[k], list[n - 1]) = (list[n - 1], list[k]);
        }
    }

    private static float Arc(float height, float t) => 4 * height * t - 4 * height * t * t;
}

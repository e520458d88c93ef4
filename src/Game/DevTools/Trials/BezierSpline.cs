namespace Duskfable.Game;

/// <summary>A curve from its first place to its last one, drawn towards those between.</summary>
public class BezierSpline : Component
{
    public Vector3[] points = [];

    public Vector3 GetPoint(float t)
    {
        var places = points.ToArray();
        for (var left = places.Length - 1; left > 0; left--)
            for (var i = 0; i < left; i++)
                places[i] = Vector3.Lerp(places[i], places[i + 1], t);
        return places[0];
    }
}

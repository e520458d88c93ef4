namespace Duskfable.Game;

/// <summary>Foretells where something thrown comes down.</summary>
public static class Flight
{
    private const float StepSeconds = 0.04f;
    private const int MostSteps = 75;

    /// <summary>The first point where its way meets the ground; the last one looked at when it meets none.</summary>
    public static Vector2 Landing(Vector2 start, Vector2 velocity, Vector2 gravity, int ground)
    {
        var place = start;
        for (var i = 0; i < MostSteps; i++)
        {
            velocity += gravity * StepSeconds;
            var next = place + velocity * StepSeconds;
            if (Physics.Line(place, next, ground) is { Found: true } met)
                return met.Point;
            place = next;
        }
        return place;
    }
}

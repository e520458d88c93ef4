namespace Duskfable.Game;

/// <summary>Finds targets for what flies by itself.</summary>
internal static class Nearest
{
    private static readonly List<Collider> Near = [];

    /// <summary>The nearest enemy around a place whom no wall hides.</summary>
    public static Transform? Enemy(Vector2 from, float reach, int enemies, int walls)
    {
        Transform? best = null;
        var nearest = float.PositiveInfinity;
        Physics.CircleAll(from, reach, Near, enemies);
        foreach (var collider in Near)
        {
            var place = collider.Transform.Position.Flat();
            var distance = Vector2.DistanceSquared(from, place);
            if (collider.Tag != GameTags.Enemy || distance > nearest || Physics.Line(from, place, walls).Found)
                continue;
            (best, nearest) = (collider.Transform, distance);
        }
        return best;
    }
}

namespace Duskfable.Game;

/// <summary>Things that are thrown into the air: loot out of jars, floating numbers.</summary>
public static class Toss
{
    /// <summary>Upward, at most so far to the side as content says.</summary>
    public static void Up(Entity thing, float force, float side = 0.5f)
    {
        var way = new Vector2(Rng.Float(-side, side), 1);
        way.Normalize();
        thing.Get<Body>()?.AddForce(way * force);
    }
}

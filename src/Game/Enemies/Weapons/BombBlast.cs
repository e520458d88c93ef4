namespace Duskfable.Game;

/// <summary>How the soldiers' bombs explode: everything near takes the blast, and whoever stands a little farther is thrown down by it.</summary>
public static class BombBlast
{
    private static readonly List<Collider> Near = [];

    /// <param name="shakesProtected">A protected hero falls, too, however near he stands.</param>
    public static void At(Vector2 centre, float radius, bool shakesProtected = false)
    {
        Reach(centre, radius);
        var hero = NinjaMovementScript.Instance;
        var distance = Vector2.Distance(centre, hero.Transform.Position.Flat());
        if ((distance > radius || shakesProtected && hero.BVed) && distance < MainEventsLog.Instance.explorRadiusContact)
            hero.NgaNgua(centre.Deep());
    }

    /// <summary>The blast alone, which throws nobody down.</summary>
    public static void Reach(Vector2 centre, float radius)
    {
        Spread(centre, radius);
        EffectController.Instance.BoomNo(centre.X, centre.Y);
    }

    /// <summary>Everything near feels it.</summary>
    public static void Spread(Vector2 centre, float radius)
    {
        Physics.CircleAll(centre, radius, Near);
        foreach (var collider in Near)
            if (collider != null)
                collider.Entity.Send("Exp", centre.Deep());
    }
}

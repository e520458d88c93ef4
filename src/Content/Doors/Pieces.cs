namespace Duskfable.Content;

/// <summary>What the things of a stage are put together from: pictures, zones, solid parts and markers.</summary>
internal static class Pieces
{
    /// <summary>Drawn behind the ground, so that it hides what slides away; before it; and before the hero.</summary>
    public const int Behind = -8, Middle = 8, Front = 30;

    public static Entity Picture(string name, float x = 0, float y = 0, int order = Behind, string folder = "doors") =>
        Place(name, x, y).With(new SpriteRenderer { Sprite = Sprite(name, folder), Order = order });

    public static Sprite Sprite(string name, string folder = "doors") => Assets.Get<Sprite>($"{folder}/{name}")!;

    /// <summary>An empty place: a marker, or something to turn and move.</summary>
    public static Entity Place(string name, float x = 0, float y = 0) => new(name) { Transform = { LocalPosition = new Vector3(x, y, 0) } };

    /// <summary>A box on the ground that notices who is inside.</summary>
    public static BoxCollider Reach(float width, float height, float x = 0, float y = 0) =>
        new() { Size = new Vector2(width, height), Offset = new Vector2(x, y + height / 2), Trigger = true };

    /// <summary>Something solid that stands in the way and can't be climbed.</summary>
    public static Entity Barrier(float width, float height, float x = 0, float y = 0) =>
        new Entity("barrier") { Tag = GameTags.TuongReu, Layer = GameLayers.Obstacle, Transform = { LocalPosition = new Vector3(x, y + height / 2, 0) } }
            .With(new BoxCollider { Size = new Vector2(width, height), Friction = 0 });

    /// <summary>A part that hurts as its tag says. Iron and wood strike sparks; sprays, fire and lightning only touch the hero.</summary>
    public static Entity Harm(string tag, Collider shape, float x = 0, float y = 0)
    {
        shape.Trigger = true;
        return new Entity("harm") { Tag = tag, Layer = tag == GameTags.Trap ? GameLayers.Trap : GameLayers.HeroZone, Transform = { LocalPosition = new Vector3(x, y, 0) } }.With(shape);
    }

    /// <summary>Lightning from one place to another.</summary>
    public static Entity Bolt(string name, Entity from, Entity to, float width = 0.09f) => new Entity(name).With(
        new LineRenderer { Mode = LineMode.Beam, From = from.Transform, To = to.Transform, Width = width, Colour = StageColours.Cream, Order = Front });

    /// <summary>The thread on which paper hangs from above the stage.</summary>
    public static Entity Thread(float x, float y)
    {
        const float height = 20;
        var (foot, top) = (Place("foot", x, y), Place("top", x, y + height));
        return new Entity("thread").With(new LineRenderer { From = foot.Transform, To = top.Transform, Width = 0.03f, Colour = new Color(StageColours.Cream, 110), Order = Behind })
            .Holding(foot, top);
    }

    /// <summary>A system that waits until it is told to play.</summary>
    public static ParticleSystem Waiting(this ParticleSystem system)
    {
        system.PlayOnStart = false;
        return system;
    }
}

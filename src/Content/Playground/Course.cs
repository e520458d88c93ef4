namespace Duskfable.Content;

/// <summary>Writes a stage from left to right: its ground, and what stands on it.</summary>
internal sealed class Course
{
    public const float Floor = 2.6f;
    private const float Bottom = -4;
    private const float Sky = 31;
    private const float Height = 17;
    private const float Headroom = 3.3f;
    private const float DeadlyDepth = 4;

    private readonly Entity _level = Scene.Add(new Entity("Level") { Tag = GameTags.LevelRoot });
    private readonly List<Vector2> _ground = [new(-2, Bottom), new(-2, 20), new(0, 20), new(0, Floor)];
    private readonly List<List<Vector2>> _rocks = [];

    /// <summary>How far it is written.</summary>
    public float X { get; private set; }

    public void Walk(float length) => X += length;

    /// <summary>Uneven ground: its corners, so far from here and so high above the floor. The way goes on from the last one.</summary>
    public void Shape(params ReadOnlySpan<(float X, float Y)> corners)
    {
        _ground.Add(new Vector2(X, Floor));
        foreach (var (x, y) in corners)
            _ground.Add(new Vector2(X + x, Floor + y));
        X += corners[^1].X;
    }

    /// <summary>A gap in the ground; whoever falls into a deep one is lost.</summary>
    public void Pit(float width, float depth = 4.4f)
    {
        _ground.AddRange([new(X, Floor), new(X, Floor - depth), new(X + width, Floor - depth), new(X + width, Floor)]);
        if (depth > DeadlyDepth)
            Put("abyss", width / 2, 0.5f - depth).Need<BoxCollider>().Size = new Vector2(width, 1);
        X += width;
    }

    /// <summary>A gap full of water.</summary>
    public void Pond()
    {
        const float width = 10;
        const float depth = 3.6f;
        const float below = 0.3f;
        var water = new Vector2(width, depth - below);
        Put("water/pond", width / 2, -below - water.Y / 2).Need<Pond>().Size = water;
        Pit(width, depth);
    }

    /// <summary>Rock above the way: nobody gets past but through what stands below it, unless it ends at some height.</summary>
    public void Rock(float width = 2.6f, float headroom = Headroom, float top = Sky - Floor)
    {
        _rocks.Add([new(X, Floor + headroom), new(X, Floor + top), new(X + width, Floor + top), new(X + width, Floor + headroom)]);
        X += width;
    }

    /// <summary>A thing in the middle of a passage through rock.</summary>
    public Entity Passage(string prefab, float width = 2.6f, float headroom = Headroom, float top = Sky - Floor)
    {
        Rock(width, headroom, top);
        return Put(prefab, -width / 2);
    }

    /// <summary>Places a thing so far from here, and so high above the floor.</summary>
    public Entity Put(string prefab, float x = 0, float y = 0) => Put(Prefabs.Build(prefab)!, x, y);

    public Entity Put(Entity thing, float x = 0, float y = 0)
    {
        thing.Transform.Position = new Vector3(X + x, Floor + y, 0);
        return Scene.Add(thing, _level);
    }

    public void Sign(string text, float x = 0) => Put(Board(text, 0.3f), x);

    /// <summary>A board with words on it.</summary>
    public static Entity Board(string words, float size) => ThingKit.Picture("sign", order: 2).Holding(
        ThingKit.Place("text", 0.04f, 1.1f).With(new TextRenderer { Text = words, Size = size, Colour = StageColours.Cream, Order = 3 }));

    public Bounds Build(StageTheme theme)
    {
        _ground.AddRange([new(X, Floor), new(X, 20), new(X + 2, 20), new(X + 2, Bottom)]);
        Engine.Maps.Stage.PlaceScenery(theme);
        Engine.Maps.Stage.PlaceGround([_ground, .. _rocks], theme, new Bounds(new Vector2(-2, Bottom), new Vector2(X + 2, Sky)));
        return new Bounds(Vector2.Zero, new Vector2(X, Height));
    }
}

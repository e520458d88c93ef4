namespace Duskfable.Engine.Maps;

/// <summary>
/// A stage is a row of map segments in one theme. Placing it builds everything: ground that can be walked on, its dress,
/// the layers behind and in front, and every placed thing with its fields set.
/// </summary>
public static class Stage
{
    /// <summary>The tag of the entity that holds all placed things.</summary>
    public const string RootTag = "LevelRoot";

    /// <summary>That entity, for the scene's builder, too; null where there is none.</summary>
    public static Entity? Root => SceneWorld.TopEntities.Find(static root => root.Tag == RootTag);

    /// <summary>Behind all that belongs to the stage, and before it.</summary>
    public const int FarOrder = -1000, NearOrder = 1000;

    /// <summary>What is drawn before this stands behind the road, in the haze.</summary>
    public const int HazeOrder = -20;

    /// <summary>Where the maps are: the content's, unless a developer draws them elsewhere.</summary>
    public static string Folder { get; set; } = Path.Combine(App.ContentFolder, "stages");

    /// <summary>
    /// Places the segments, which are the files of <see cref="Folder"/> without their ending, from x = 0 to the right.
    /// Called by a scene's builder; gives back the stage's bounds, within which the camera stays.
    /// </summary>
    public static Bounds Place(StageTheme theme, params ReadOnlySpan<string> segments)
    {
        var root = new Entity("Level") { Tag = RootTag };
        var outlines = new List<List<Vector2>>();
        float right = 0, top = 0;
        foreach (var name in segments)
        {
            if (MapSegment.Read(name, right) is not { } segment)
                continue;
            segment.PlaceThings(root);
            GroundSeam.Join(outlines, segment.Outlines, right);
            right += segment.Size.X;
            top = MathF.Max(top, segment.Size.Y);
        }

        var bounds = new Bounds(Vector2.Zero, new Vector2(right, top));
        PlaceScenery(theme, bounds);
        PlaceWings(theme, bounds);
        PlaceGround(outlines, theme, bounds);
        Scene.Add(root);
        return bounds;
    }

    /// <summary>Where a segment begins in the row that it belongs to.</summary>
    public static float LeftOf(string segment, params ReadOnlySpan<string> segments)
    {
        var left = 0f;
        foreach (var name in segments)
        {
            if (name == segment)
                break;
            left += SizeOf(name).X;
        }
        return left;
    }

    /// <summary>A segment's width and height.</summary>
    public static Vector2 SizeOf(string segment) => MapSegment.Open(segment, 0)?.Size ?? Vector2.Zero;

    /// <summary>How much of a stage's evening has passed at a place on the way, from 0 to 1. Its first and last views keep their hour.</summary>
    public static float HourAt(Bounds stage, float x)
    {
        const float view = 30;
        return stage.Size.X > 2 * view ? MathHelper.SmoothStep(0, 1, Math.Clamp((x - stage.Min.X - view) / (stage.Size.X - 2 * view), 0, 1)) : 0;
    }

    /// <summary>
    /// One segment as an entity of its own, which is placed later: rows of these can be put together anew each time. Its floors must be
    /// of one height where they meet their neighbours'.
    /// </summary>
    public static Entity Piece(StageTheme theme, string name)
    {
        var piece = new Entity(name) { Active = false };
        if (MapSegment.Read(name, 0) is not { } segment)
            return piece;
        segment.PlaceThings(piece);
        return piece.Holding(Ground(segment.Outlines, theme, new Bounds(Vector2.Zero, segment.Size), openEnds: true));
    }

    /// <summary>Places the sheets behind and before the stage, and what drifts on the wind.</summary>
    /// <param name="stage">On the way through it the hour changes.</param>
    public static void PlaceScenery(StageTheme theme, Bounds stage = default)
    {
        const int lateAir = 140;
        var art = theme.Backdrop ?? theme.Art;
        var late = theme.Late ?? Color.White;
        Scene.Add(new Entity("Behind").With(
            new SceneryRenderer { Art = art, Layers = theme.Behind, Order = FarOrder, Stage = stage, Late = late },
            new Haze { Colour = theme.Haze, Order = HazeOrder, Stage = stage, Late = theme.Late is null ? theme.Haze : new Color(late, lateAir) }));
        Scene.Add(new Entity("Before").With(
            new SceneryRenderer { Art = art, Layers = theme.Before, Order = NearOrder, KeepsRoadClear = true }));
        if (theme.Weather?.Invoke() is { } weather)
        {
            weather.Order = NearOrder - 1;
            if (theme.ClearsUp && weather is Drift drift)
                drift.ShareAt = x => 1 - HourAt(stage, x);
            Scene.Add(new Entity("Weather").With(weather));
        }
    }

    /// <summary>Closes the stage at both ends.</summary>
    public static void PlaceWings(StageTheme theme, Bounds bounds) => Scene.Add(new Entity("Wings").With(
        new Wings { Piece = theme.Piece("wing"), Left = bounds.Min.X, Right = bounds.Max.X, Order = NearOrder - 2 }));

    /// <summary>Places pieces of ground by their outlines: what to walk on, and how it looks.</summary>
    public static void PlaceGround(List<List<Vector2>> outlines, StageTheme theme, Bounds bounds) =>
        Scene.Add(Ground(outlines, theme, bounds));

    private static Entity Ground(List<List<Vector2>> outlines, StageTheme theme, Bounds bounds, bool openEnds = false)
    {
        var ground = new Entity("Ground");
        var terrain = new Terrain { Theme = theme, Area = bounds };
        ground.With(terrain);
        foreach (var outline in outlines)
        {
            var edges = GroundOutline.Split(outline);
            terrain.Add(edges);
            foreach (var edge in edges)
            {
                // Nobody may trip over the end of a piece that goes on in the next.
                if (openEnds && edge.Face == Face.Wall && (IsAt(edge, bounds.Min.X) || IsAt(edge, bounds.Max.X)))
                    continue;
                ground.Holding(new Entity(edge.Face.ToString()).With(new ChainCollider { Points = edge.Points }));
            }
        }
        return ground;
    }

    private static bool IsAt(GroundEdge edge, float x) => Array.TrueForAll(edge.Points, point => MathF.Abs(point.X - x) < 0.01f);
}

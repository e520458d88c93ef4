using System.Text.Json;

namespace Duskfable.Engine.Maps;

/// <summary>
/// One map file on its way into a stage. An outline or rectangle without a class is ground, a line without one a path, a point
/// without one a marker; everything else is a prefab by its class.
/// </summary>
internal sealed class MapSegment
{
    /// <summary>How the editor shows a unit of the world.</summary>
    public const float PixelsPerUnit = 64;

    private readonly string _file;
    private readonly TiledMap _map;
    private readonly Vector2 _origin;
    private readonly List<(TiledObject Object, Entity Entity)> _things = [];
    private readonly Dictionary<int, object> _byNumber = [];

    private MapSegment(string file, TiledMap map, float x)
    {
        _file = file;
        _map = map;
        Size = new Vector2(map.Width * map.TileWidth, map.Height * map.TileHeight) / PixelsPerUnit;
        _origin = new Vector2(x, Size.Y);
    }

    public Vector2 Size { get; }
    public List<List<Vector2>> Outlines { get; } = [];

    /// <summary>Reads a file of the stages' folder and builds its things; a broken one is reported and left out.</summary>
    public static MapSegment? Read(string name, float x)
    {
        if (Open(name, x) is not { } segment)
            return null;
        segment.Gather(segment._map.Layers, Vector2.Zero);
        GroundSeam.JoinFloors(segment.Outlines);
        return segment;
    }

    /// <summary>The same without its things.</summary>
    public static MapSegment? Open(string name, float x)
    {
        var file = $"stages/{name}.tmj";
        try
        {
            using var stream = File.OpenRead(Path.Combine(Stage.Folder, name + ".tmj"));
            var map = JsonSerializer.Deserialize(stream, TiledJson.Default.TiledMap) ?? throw new JsonException("it is empty");
            if (map is not { Width: > 0, Height: > 0, TileWidth: > 0, TileHeight: > 0 })
                throw new JsonException("it has no size");
            if (map.Orientation != TiledMap.Straight)
                throw new JsonException($"it is {map.Orientation}: set its orientation to {TiledMap.Straight}");
            return new MapSegment(file, map, x);
        }
        catch (Exception mistake) when (mistake is IOException or UnauthorizedAccessException or JsonException)
        {
            new MapPlace(file).Report($"the map cannot be read: {mistake.Message}");
            return null;
        }
    }

    /// <summary>Sets the fields of all things, which may name each other, and hands them to the stage.</summary>
    public void PlaceThings(Entity root)
    {
        foreach (var (thing, entity) in _things)
        {
            foreach (var property in thing.Properties)
                MapValues.Set(entity, property, _byNumber, new MapPlace(_file, thing, property.Name));
            MapValues.Finish(entity, new MapPlace(_file, thing));
            root.Holding(entity);
        }
    }

    private void Gather(TiledLayer[] layers, Vector2 offset)
    {
        foreach (var layer in layers)
        {
            if (!layer.Visible)
                continue;
            if (layer.HasPictures)
            {
                new MapPlace(_file).Report(
                    $"the game shows no tiles or pictures of the layer \"{layer.Name}\": draw ground as rectangles and outlines on a layer of objects");
            }
            var place = offset + new Vector2(layer.OffsetX, layer.OffsetY);
            foreach (var thing in layer.Objects)
                Gather(thing, place);
            Gather(layer.Layers, place);
        }
    }

    private void Gather(TiledObject thing, Vector2 offset)
    {
        thing.X += offset.X;
        thing.Y += offset.Y;

        if (thing.Misfit is { } mistake)
        {
            new MapPlace(_file, thing).Report(mistake);
            return;
        }

        if (thing.Class.Length == 0)
        {
            if (thing.Polygon is { } corners)
                Outlines.Add([.. corners.Select(corner => World(thing, corner.X, corner.Y))]);
            else if (thing.Polyline is { } line)
                Number(thing, PathOf(thing, line));
            else if (thing is { Width: > 0, Height: > 0 })
                Outlines.Add(BoxOf(thing));
            else
                Keep(thing, new Entity(thing.Name), World(thing, 0, 0));
            return;
        }

        if (Prefabs.Build(thing.Class) is not { } entity)
        {
            new MapPlace(_file, thing).Report($"there is no prefab of this class{Spelling.Hint(thing.Class, Prefabs.Names)}");
            return;
        }
        if (thing.Name.Length > 0)
            entity.Name = thing.Name;

        if (thing.Polyline is { } way)
        {
            var path = PathOf(thing, way);
            if (!MapValues.SetPath(entity, path))
                new MapPlace(_file, thing).Report("nothing of it follows a line");
            Keep(thing, entity, path.Points[0].Flat());
        }
        else
        {
            // What can be stretched fills the rectangle; everything else stands on its lower side.
            var size = new Vector2(thing.Width, thing.Height);
            var fills = size != Vector2.Zero && MapValues.SetSize(entity, size / PixelsPerUnit);
            Keep(thing, entity, World(thing, size.X / 2, fills ? size.Y / 2 : size.Y));
        }
    }

    private void Keep(TiledObject thing, Entity entity, Vector2 place)
    {
        var pose = entity.Transform;
        pose.Position = place.Deep(pose.Position.Z);
        if (thing.Rotation != 0)
            pose.Angles += new Vector3(0, 0, -thing.Rotation);
        if (!thing.Visible)
            entity.Active = false;
        _things.Add((thing, entity));
        Number(thing, entity);
    }

    /// <summary>Two branches that were merged may both have given the next number.</summary>
    private void Number(TiledObject thing, object what)
    {
        if (!_byNumber.TryAdd(thing.Id, what))
            new MapPlace(_file, thing).Report("another object has this number, too, and others may mean either: cut it and paste it again");
    }

    private MapPath PathOf(TiledObject thing, TiledPoint[] line) =>
        new([.. line.Select(corner => World(thing, corner.X, corner.Y).Deep())]);

    private List<Vector2> BoxOf(TiledObject thing) =>
        [World(thing, 0, 0), World(thing, thing.Width, 0), World(thing, thing.Width, thing.Height), World(thing, 0, thing.Height)];

    /// <summary>A place counted from the object's, which is also the point it is turned about.</summary>
    private Vector2 World(TiledObject thing, float x, float y)
    {
        var (sin, cos) = MathF.SinCos(MathHelper.ToRadians(thing.Rotation));
        float right = thing.X + x * cos - y * sin, down = thing.Y + x * sin + y * cos;
        return _origin + new Vector2(right, -down) / PixelsPerUnit;
    }
}

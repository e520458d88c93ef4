namespace Duskfable.Engine.Maps;

/// <summary>A line drawn on a map: points for whoever follows it, or markers for those who ask for places.</summary>
internal sealed class MapPath(Vector3[] points)
{
    public Vector3[] Points { get; } = points;

    /// <summary>The path as a field of this type wants it.</summary>
    public object As(Type type)
    {
        var item = type.IsArray ? type.GetElementType()! : type.IsGenericType ? type.GetGenericArguments()[0] : type;
        object?[] items = [.. Points.Select(point => (object?)(
            item == typeof(Vector3) ? point :
            item == typeof(Vector2) ? point.Flat() :
            item == typeof(Transform) ? Marker(point).Transform :
            item == typeof(Entity) ? Marker(point) :
            throw new FormatException($"a path does not fit a {type.Name}")))];
        return item == type ? items[0]! : MapValues.ListOf(type, item, items);
    }

    private static Entity Marker(Vector3 place)
    {
        var marker = new Entity("point");
        marker.Transform.Position = place;
        return Scene.Add(marker);
    }
}

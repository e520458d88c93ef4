namespace Duskfable.Engine.Maps;

/// <summary>Where in a map a value stands, for messages that an author can act on.</summary>
internal readonly record struct MapPlace(string Map, TiledObject? Object = null, string? Property = null)
{
    public void Report(string mistake) => Log.Error($"{this}: {mistake}");

    public override string ToString()
    {
        var text = Map;
        if (Object is { } thing)
        {
            text += $", object {thing.Id}";
            if (thing.Name.Length > 0)
                text += $" \"{thing.Name}\"";
            if (thing.Class.Length > 0)
                text += $" ({thing.Class})";
        }
        return Property is null ? text : $"{text}, property \"{Property}\"";
    }
}

namespace Duskfable.Content;

/// <summary>Deep and shallow water.</summary>
internal static class Waters
{
    public static void Register()
    {
        Prefabs.Register("water/pond", () => new Entity("pond").With(new Pond()));
        Prefabs.Register("water/wet-wall", () => new Entity("wet wall").With(new WetWall()));
        Prefabs.Register("water/shallows", () => new Entity("shallows").With(new Shallows()));
    }

    /// <summary>A picture of water, as large as it is told.</summary>
    public static Entity Sheet(string name, Vector2 size, float x, float y)
    {
        var sheet = ThingKit.Picture(name, x, y, WorldOrder.Front);
        sheet.Need<SpriteRenderer>().Size = size;
        return sheet;
    }
}

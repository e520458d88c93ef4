namespace Duskfable.Engine.Drawing;

/// <summary>All renderers that are on, kept in the order in which they are drawn: layer, order, depth (far first), creation.</summary>
internal static class Renderers
{
    private static readonly List<Renderer> On = [];

    public static void Add(Renderer renderer) => On.Add(renderer);
    public static void Remove(Renderer renderer) => On.Remove(renderer);
    public static void Reset() => On.Clear();

    public static void Draw(DrawList list)
    {
        foreach (var renderer in On) renderer.Draw(list);
    }
}

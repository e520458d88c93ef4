namespace Duskfable.Engine.Widgets;

/// <summary>The root of a screen: 1080 units high at any window size, drawn above the world, alive at time scale 0.</summary>
[Shell]
public class Canvas : Component
{
    public int Order { get; set; }
    public Canvas Root => throw new NotImplementedException();
    public Vector2 PixelSize => throw new NotImplementedException();

    /// <summary>Hands in every canvas, lowest order first, above the world.</summary>
    internal static void DrawAll(DrawList list) { }
}

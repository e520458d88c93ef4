namespace Duskfable.Content;

/// <summary>A line of an old tale that can still be read on a wall of paper. Its place is the middle of its foot.</summary>
public sealed class WallWriting : Component
{
    public string words = "";
    /// <summary>The height of its letters.</summary>
    public float size = 0.6f;
    public Color ink = new(0x3A, 0x2C, 0x55, 150);

    protected override void Created() => Entity.Holding(ThingKit.Place("words", 0, size / 2).With(
        new TextRenderer { Text = words, Size = size, Colour = ink, Order = WorldOrder.Scenery }));
}

namespace Duskfable.Content;

/// <summary>
/// What every screen is built of. A screen reads like a plan: sheets that hold texts, buttons and bars, each with its place.
/// <code>
/// Kit.Popup("PauseCanvas", ScreenLayer.Popups, Kit.Panel("PausePanel", 640, 560).At(Spot.Middle).Holding(
///     Kit.Heading("Paused").At(Spot.Top, 0, 48),
///     Kit.Button("Resume", "Resume", Accent.Ember).At(Spot.Bottom, 0, 48)));
/// </code>
/// </summary>
public static partial class Kit
{
    /// <summary>An empty rectangle, to hold others.</summary>
    public static Entity Box(string name, float width = 100, float height = 100, params ReadOnlySpan<Entity> children) =>
        new Entity(name, new RectTransform { SizeDelta = new Vector2(width, height) }).Holding(children);

    /// <summary>A picture of the game's art in its own size: "icons/gold".</summary>
    public static Entity Picture(string picture, float width = 0, float height = 0)
    {
        var sprite = Sprite(picture);
        var size = width > 0 ? new Vector2(width, height > 0 ? height : width) : Image.NativeSize(sprite);
        return Box(Path.GetFileName(picture), size.X, size.Y).With(new Image { Sprite = sprite });
    }

    /// <summary>Children side by side, one below the other, or in a grid. The box grows with them.</summary>
    public static Entity Row(float gap, params ReadOnlySpan<Entity> children) =>
        Box("row", 0, 0, children).With(new Layout { Kind = LayoutKind.Row, Gap = gap, FitContent = true });

    /// <inheritdoc cref="Row"/>
    public static Entity Column(float gap, params ReadOnlySpan<Entity> children) =>
        Box("column", 0, 0, children).With(new Layout { Kind = LayoutKind.Column, Gap = gap, FitContent = true, Align = TextAlign.Centre });

    /// <inheritdoc cref="Row"/>
    public static Entity Grid(int columns, float cell, float gap, params ReadOnlySpan<Entity> children) =>
        Box("grid", 0, 0, children).With(new Layout { Kind = LayoutKind.Grid, Columns = columns, Cell = new Vector2(cell), Gap = gap, FitContent = true });

    internal static Sprite Sprite(string picture) => Pictures.Find(picture) ?? throw new FileNotFoundException($"There is no drawing art/{picture}.svg.");
}

namespace Duskfable.Engine.Widgets;

/// <summary>
/// A picture on a canvas; without one a plain rectangle. Kit pieces stretch between their corners and reach beyond the rectangle with their
/// shadow.
/// </summary>
public partial class Image : Graphic
{
    private float _fill = 1;

    public Sprite? Sprite
    {
        get;
        set
        {
            field = value;
            if (IsEnabled)
                value?.Expect();
        }
    }

    /// <summary>How much of it shows, 0 to 1; not a number counts as 0.</summary>
    public float Fill
    {
        get => _fill;
        set => _fill = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
    }

    /// <summary>From where it fills. A piece with corners keeps its end while it fills sideways or upwards.</summary>
    public FillMode FillMode { get; set; }
    public bool KeepAspect { get; set; }
    /// <summary>This image's own; null draws the picture as it is.</summary>
    public Material? Material { get; set; }
    /// <summary>Light that lies over the picture: 0.06 is a touch brighter, 1 makes it white.</summary>
    public float Light { get; set; }

    public void UseNativeSize()
    {
        if (Sprite is { } sprite)
            Rect.Size = NativeSize(sprite);
    }

    protected internal override void Enabled() => Sprite?.Expect();

    /// <summary>The size of the box that the picture stands for, in canvas units.</summary>
    public static Vector2 NativeSize(Sprite sprite) => (sprite.Size - new Vector2(2 * sprite.Outset)) * Sprite.Detail;
}

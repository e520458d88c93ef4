namespace Duskfable.Engine.Widgets;

/// <summary>
/// The root of a screen: 1080 units high at any window size, drawn above the world, alive at time scale 0. Give it a
/// <see cref="RectTransform.Filling"/>. One below another is drawn along with it, unless it has a place in the order of its own.
/// </summary>
public partial class Canvas : Component
{
    private const float Height = 1080;

    private static int _made;

    private readonly int _creation = ++_made;

    /// <summary>Higher ones are drawn above lower ones; of equals, the later made one.</summary>
    public int Order { get; set; }
    /// <summary>Lets a canvas below another one use its <see cref="Order"/>.</summary>
    public bool OverridesOrder { get; set; }

    public RectTransform Rect => Transform as RectTransform ??
        throw new InvalidOperationException($"The canvas {Name} needs a rectangle: make its entity with RectTransform.Filling().");

    /// <summary>The topmost canvas above this one, or itself.</summary>
    public Canvas Root
    {
        get
        {
            var root = this;
            for (var entity = Entity; entity is not null; entity = entity.Parent)
                if (entity.Get<Canvas>() is { } canvas)
                    root = canvas;
            return root;
        }
    }

    /// <summary>The whole screen in canvas units.</summary>
    public static Vector2 ScreenSize => new(Height * Display.Size.X / Display.Size.Y, Height);

    /// <summary>A place in the picture (pixels from the upper left) in canvas units.</summary>
    public static Vector2 FromScreen(Vector2 pixel) => new Vector2(pixel.X, Display.Size.Y - pixel.Y) * (Height / Display.Size.Y);

    /// <summary>A place on a canvas in pixels of the picture, from the upper left.</summary>
    public static Vector2 ToScreen(Vector2 place) => new(place.X * Display.Size.Y / Height, Display.Size.Y * (1 - place.Y / Height));

    /// <summary>The point of the canvas that lies over a place in the world, as the camera sees it.</summary>
    public static Vector2 Over(Vector3 world) => Camera.Main is { } camera ? FromScreen(camera.ToScreen(world)) : Vector2.Zero;

    /// <summary>The same for a thing that moves: where the coming picture shows it, so that a bar above its head doesn't tremble.</summary>
    public static Vector2 Over(Transform thing, Vector2 above) =>
        Camera.Main is { } camera ? FromScreen(camera.ToScreen(thing, above)) : Vector2.Zero;

    protected internal override void Enabled()
    {
        _ = Rect;
        Shown.Add(this);
    }

    protected internal override void Disabled() => Shown.Remove(this);
}

using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Duskfable.Engine.Drawing;

/// <summary>
/// What the player sees: the world through the main camera, and the canvases above it.
/// The picture keeps its proportions of 16 to 9; a window of another shape has bars beside it.
/// </summary>
public static class Display
{
    private static readonly Color Bars = new(0x15, 0x0E, 0x2C);
    private static DrawList? _list;
    private static RenderTarget2D? _sheet;
    private static Rectangle _area;

    /// <summary>The picture in pixels. Pointers and <see cref="Camera.ToScreen"/> count in them, from the upper left.</summary>
    public static Vector2 Size { get; internal set; } = new(1280, 720);

    /// <summary>Its width by its height. Set before the game starts.</summary>
    public static float Proportions { get; set; } = 16 / 9f;

    /// <summary>Off, the next frames run without being drawn.</summary>
    public static bool Draws { get; set; } = true;

    /// <summary>
    /// On, things are drawn between their places of two physics steps, for more frames than steps. Set before the game starts.
    /// </summary>
    public static bool Smooths { get => Transform.Smooths; set => Transform.Smooths = value; }

    /// <summary>How much of the last physics step the coming picture shows.</summary>
    internal static float PartOfStep => Smooths ? Time.StepFraction : 1;

    /// <summary>The window's graphics; null without a window, when nothing is drawn.</summary>
    internal static GraphicsDevice? Device { get; private set; }

    /// <summary>It is drawn on a sheet from which pictures are taken.</summary>
    internal static bool IsFilmed => _sheet is not null;

    /// <summary>Called by the window once its graphics work.</summary>
    /// <param name="sheet">What is drawn on, in place of the window.</param>
    public static void Open(GraphicsDevice device, RenderTarget2D? sheet = null)
    {
        Device = device;
        _sheet = sheet;
        _list?.Dispose();
        _list = new DrawList(device);
        FitWhole(device);
        Atlas.Open();
    }

    /// <summary>A place in the window as a place in the picture.</summary>
    public static Vector2 FromWindow(Vector2 place) => place - _area.Location.ToVector2();

    /// <summary>Draws the frame; the host calls it after layout and before destroyed entities leave.</summary>
    internal static void Draw()
    {
        if (Device is not { } device || _list is not { } list || !Draws)
            return;
        var whole = FitWhole(device);
        Atlas.Prepare();
        device.SetRenderTarget(_sheet);
        device.Clear(Bars);
        device.Viewport = new Viewport(_area);
        list.Begin();
        Transform.ShownPart = PartOfStep;
        list.Look(Camera.Main?.ShownView ?? Camera.ViewAround(Vector2.Zero, Camera.UsualHalfHeight));
        Renderers.Draw(list);
        Transform.ShownPart = 1;
        Canvas.DrawAll(list);
        list.Flush();
        device.Viewport = new Viewport(whole);
        if (_sheet is not null)
            device.SetRenderTarget(null);
    }

    /// <summary>Gives back all that can be drawn on.</summary>
    private static Rectangle FitWhole(GraphicsDevice device)
    {
        var window = device.PresentationParameters;
        var whole = _sheet?.Bounds ?? new Rectangle(0, 0, window.BackBufferWidth, window.BackBufferHeight);
        Fit(whole.Width, whole.Height);
        return whole;
    }

    /// <summary>The largest picture of the right shape in the middle of the window.</summary>
    internal static void Fit(int width, int height)
    {
        (width, height) = (Math.Max(width, 16), Math.Max(height, 9));
        var pictureWidth = Math.Min(width, (int)MathF.Round(height * Proportions));
        var pictureHeight = Math.Min(height, (int)MathF.Round(width / Proportions));
        _area = new((width - pictureWidth) / 2, (height - pictureHeight) / 2, pictureWidth, pictureHeight);
        Size = new(pictureWidth, pictureHeight);
    }
}

using Microsoft.Xna.Framework.Graphics;

namespace Duskfable.Engine.Drawing;

/// <summary>
/// What the player sees: the world through the main camera, and the canvases above it. It keeps the proportions of 16 to 9 within any window.
/// </summary>
public static class Display
{
    private static readonly List<Renderer> Renderers = [];
    private static DrawList? s_list;

    /// <summary>In pixels. Pointers and <see cref="Camera.ToScreen"/> count in them, from the upper left.</summary>
    public static Vector2 Size { get; internal set; } = new(1280, 720);

    /// <summary>The window's graphics; null without a window, when nothing is drawn.</summary>
    internal static GraphicsDevice? Device { get; private set; }

    /// <summary>Called by the window once its graphics work.</summary>
    public static void Open(GraphicsDevice device)
    {
        Device = device;
        s_list = new DrawList(device);
    }

    internal static void Add(Renderer renderer) => Renderers.Add(renderer);
    internal static void Remove(Renderer renderer) => Renderers.Remove(renderer);

    /// <summary>Draws the frame; the host calls it after layout and before destroyed entities leave.</summary>
    internal static void Draw()
    {
        if (s_list is null) return;
        Atlas.Prepare(Device!);
        s_list.Begin();
        foreach (var renderer in Renderers) renderer.Draw(s_list);
        Canvas.DrawAll(s_list);
        s_list.Flush();
    }
}

using Microsoft.Xna.Framework.Graphics;

namespace Duskfable.Engine.Drawing;

/// <summary>
/// The pages that hold every picture in use. A picture of the world is painted on another thread from the moment it is asked for, and
/// laid on a page before the next frame is drawn. One of a screen is painted from the moment something shows it, or earlier when there is
/// nothing else to do, and only a frame that draws it waits for it. When the window has got another size, all are painted anew.
/// </summary>
internal static class Atlas
{
    private const int PageSize = 2048;
    /// <summary>A larger picture gets a page of its own.</summary>
    private const int LargestShared = 1024;
    /// <summary>While the player drags the window's edge, the old pictures are stretched.</summary>
    private const int FramesToSettle = 12;

    private static readonly List<Painted> Paintings = [];
    private static readonly List<Painted> Waiting = [];
    private static readonly List<Painted> Shown = [];
    /// <summary>Pictures of screens that were not open yet, and the one of them that is being painted.</summary>
    private static readonly Queue<Painted> Later = [];
    private static Painted? _ahead;
    private static readonly List<AtlasPage> Pages = [];
    private static float _height;
    private static int _unsettled;

    public static void Add(Painted painted)
    {
        if (painted.OnlyWhenShown)
        {
            Later.Enqueue(painted);
            return;
        }
        Paintings.Add(painted);
        Waiting.Add(painted);
        if (Display.Device is not null)
            Begin(painted);
    }

    /// <summary>Begins to paint a picture of a screen, since something shows it now.</summary>
    public static void Expect(Painted painted)
    {
        if (painted.IsShown)
            return;
        painted.IsShown = true;
        Shown.Add(painted);
        if (Display.Device is not null)
            Begin(painted);
    }

    /// <summary>Waits for a picture of a screen that is being drawn.</summary>
    public static void Finish(Painted painted)
    {
        if (Display.Device is not { } device)
            return;
        Expect(painted);
        if (painted.Work is null)
            Begin(painted);
        // One that can't be drawn keeps its work, so it is tried only once.
        if (painted.Work!.Result is not { } raster)
            return;
        painted.Work = null;
        Lay(device, painted, raster);
    }

    /// <summary>The window can draw now: begins what was shown before.</summary>
    public static void Open()
    {
        foreach (var painted in Shown)
            Begin(painted);
    }

    /// <summary>Makes every picture that was asked for ready to be drawn.</summary>
    public static void Prepare(GraphicsDevice device)
    {
        if (Display.Size.Y != _height)
            Resize();
        if (Waiting.Count == 0)
        {
            PaintAhead();
            return;
        }

        foreach (var painted in Waiting)
        {
            if (painted.Work is null)
                Begin(painted);
        }
        foreach (var painted in Waiting)
        {
            if (painted.Work!.Result is { } raster)
                Lay(device, painted, raster);
            painted.Work = null;
        }
        Waiting.Clear();
    }

    /// <summary>One picture at a time, so that a screen opens without a stop.</summary>
    private static void PaintAhead()
    {
        if (_ahead?.Work is { } work)
        {
            if (!work.IsCompleted)
                return;
            Finish(_ahead);
        }
        if (Later.TryDequeue(out _ahead))
            Expect(_ahead);
    }

    private static void Begin(Painted painted)
    {
        if (Pages.Count == 0)
            _height = Display.Size.Y;
        var height = _height;
        painted.Work = Task.Run(() =>
        {
            try
            {
                return painted.Paint(height);
            }
            catch (Exception problem)
            {
                Log.Error($"{painted} can't be drawn: {problem.Message}");
                return null;
            }
        });
    }

    private static void Lay(GraphicsDevice device, Painted painted, Raster raster)
    {
        var own = raster.FullWidth > LargestShared || raster.FullHeight > LargestShared;
        if (!own)
        {
            foreach (var page in Pages)
            {
                if (!page.TryLay(raster, out var source))
                    continue;
                painted.Lay(page.Texture, source, raster);
                return;
            }
        }
        var fresh = own ? new AtlasPage(device, raster.FullWidth, raster.FullHeight) : new AtlasPage(device, PageSize, PageSize);
        Pages.Add(fresh);
        fresh.TryLay(raster, out var place);
        painted.Lay(fresh.Texture, place, raster);
    }

    private static void Resize()
    {
        if (Pages.Count > 0 && ++_unsettled < FramesToSettle)
            return;
        _unsettled = 0;
        _height = Display.Size.Y;
        foreach (var page in Pages)
            page.Texture.Dispose();
        Pages.Clear();
        Waiting.Clear();
        Waiting.AddRange(Paintings);
        foreach (var painted in Waiting)
            painted.Work = null;
        foreach (var painted in Shown)
        {
            painted.Lift();
            Begin(painted);
        }
    }
}

using Microsoft.Xna.Framework.Graphics;

namespace Duskfable.Engine.Drawing;

/// <summary>
/// The pages that hold every picture in use. A picture is painted on another thread: one of the world from the moment it is asked for, one
/// of a screen from the moment something shows it, or earlier when there is nothing else to do. Only a frame that draws it waits for it.
/// When the window has got another size, all are painted anew. Large pictures that nobody has looked at for long give their pages back.
/// </summary>
internal static class Atlas
{
    private const int PageSize = 2048;
    /// <summary>A larger picture gets a page of its own.</summary>
    private const int LargestShared = 1024;
    /// <summary>While the player drags the window's edge, the old pictures are stretched.</summary>
    private const int FramesToSettle = 12;
    /// <summary>A picture is shown blurred for so long before a finer one takes its place.</summary>
    private const int FramesToRefine = 6;
    /// <summary>How many pictures that nobody has drawn yet a frame lays on their pages, and how many are painted at a time.</summary>
    private const int LaidInFrame = 3, PaintedAtOnce = 6;
    /// <summary>Pages with room that are ready when a scene has been seen first: to make one may take longer than a frame lasts.</summary>
    private const int SparePages = 4;
    /// <summary>Two or three stages' sheets of scenery, each as large as the window, and the pages kept for those to come.</summary>
    private const int MostLarge = 24, MostFree = 8;
    /// <summary>A large picture that was shown so lately stays in any case.</summary>
    private const int FramesToKeep = 600;

    /// <summary>All that was ever begun.</summary>
    private static readonly List<Painted> Expected = [];
    /// <summary>Pictures of screens that were not open yet.</summary>
    private static readonly Queue<Painted> Later = [];
    /// <summary>Pictures that were begun before something drew them.</summary>
    private static readonly Queue<Painted> Ahead = [];
    /// <summary>Finer ones of what is shown already, with the frame from which on they take its place.</summary>
    private static readonly Queue<(Painted Painted, int Frame)> Finer = [];
    private static readonly List<AtlasPage> Pages = [];
    /// <summary>The pictures with a page of their own.</summary>
    private static readonly List<(Painted Painted, AtlasPage Page)> Large = [];
    /// <summary>Pages that large pictures have given back, or will want soon: to make one takes longer than to paint a frame.</summary>
    private static readonly List<AtlasPage> Free = [];
    private static float _height;
    private static int _unsettled;
    private static int _frame;
    /// <summary>The one that first shows the present scene.</summary>
    private static int _firstFrame;

    /// <summary>The number of the frame that is being drawn.</summary>
    public static int Frame => _frame;

    public static void Add(Painted painted)
    {
        if (painted.OnlyWhenShown)
            Later.Enqueue(painted);
        else
            Expect(painted);
    }

    /// <summary>Begins to paint a picture, since something is going to show it.</summary>
    public static void Expect(Painted painted)
    {
        if (painted.IsExpected)
            return;
        Ahead.Enqueue(painted);
        Begin(painted);
    }

    /// <summary>Begins a finer picture of something that is shown meanwhile, so no frame waits for it.</summary>
    public static void Refine(Painted painted)
    {
        Finer.Enqueue((painted, _frame + FramesToRefine));
        Begin(painted);
    }

    /// <summary>Waits for a picture that is being drawn.</summary>
    public static void Finish(Painted painted)
    {
        if (Display.Device is not { } device)
            return;
        if (painted.Work is null)
            Begin(painted);
        // One that can't be drawn keeps its work, so it is tried only once.
        if (painted.Work!.Value is not { } raster)
            return;
        painted.Work = null;
        Lay(device, painted, raster);
        painted.IsLaid = true;
        painted.LastShown = _frame;
    }

    /// <summary>The window can draw now: begins what was asked for before.</summary>
    public static void Open()
    {
        foreach (var painted in Expected)
            Paint(painted);
    }

    /// <summary>The next frame is the first of a scene.</summary>
    public static void BeginScene() => _firstFrame = _frame + 1;

    /// <summary>Called before each frame that is drawn.</summary>
    public static void Prepare()
    {
        _frame++;
        if (Display.Size.Y != _height)
            Resize();
        // Who takes pictures waits, so that he gets the same ones each time; a player doesn't.
        while (Finer.TryPeek(out var finer) && finer.Frame <= _frame && (Display.IsFilmed || finer.Painted.Work is not { IsValueCreated: false }))
            Finish(Finer.Dequeue().Painted);
        if (_frame == _firstFrame + 1)
            MakeRoom();
        LayAhead();
        while (Large.Count > MostLarge && LiftOldest()) { }
    }

    /// <summary>
    /// For the pictures and letters that a scene doesn't show at once, and for as many sheets as it has: those of the next one come soon.
    /// While it opens nobody minds a longer frame.
    /// </summary>
    private static void MakeRoom()
    {
        var sheets = Large.FindAll(large => large.Painted.LastShown >= _firstFrame);
        foreach (var (_, page) in sheets.Take(MostFree).Skip(Free.Count))
            Free.Add(new AtlasPage(Display.Device!, page.Width, page.Height));
        for (var spare = Pages.Count(page => page.IsSpare); spare < SparePages; spare++)
            Pages.Add(new AtlasPage(Display.Device!, PageSize, PageSize));
        Typeface.MakeRoom();
    }

    /// <summary>Gives back the page that was not shown for the longest time. Whoever asks for its picture again has it painted anew.</summary>
    private static bool LiftOldest()
    {
        var (painted, page) = Large.MinBy(large => large.Painted.LastShown);
        if (painted.LastShown > _frame - FramesToKeep)
            return false;
        Large.Remove((painted, page));
        Pages.Remove(page);
        page.Clear();
        Free.Add(page);
        if (Free.Count > MostFree)
        {
            Free[0].Texture.Dispose();
            Free.RemoveAt(0);
        }
        Expected.Remove(painted);
        painted.Lift();
        painted.IsLaid = painted.IsExpected = false;
        return true;
    }

    /// <summary>A few small pictures or a large one in each frame, so that neither a screen nor an enemy comes with a stop.</summary>
    private static void LayAhead()
    {
        while (Ahead.Count < PaintedAtOnce && Later.TryDequeue(out var painted))
            Expect(painted);
        var large = Large.Count;
        for (var i = 0; i < LaidInFrame && Large.Count == large && Ahead.TryPeek(out var next) && next.Work is not { IsValueCreated: false }; i++)
        {
            Ahead.Dequeue();
            if (!next.IsLaid)
                Finish(next);
        }
    }

    private static void Begin(Painted painted)
    {
        if (!painted.IsExpected)
            Expected.Add(painted);
        painted.IsExpected = true;
        if (Display.Device is not null)
            Paint(painted);
    }

    /// <summary>On another thread, or on the game's own when that draws it before another was free.</summary>
    private static void Paint(Painted painted)
    {
        if (Pages.Count == 0)
            _height = Display.Size.Y;
        var height = _height;
        var work = new Lazy<Raster?>(() =>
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
        painted.Work = work;
        Task.Run(() => work.Value);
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
        var fresh = own ? TakePage(device, raster.FullWidth, raster.FullHeight) : new AtlasPage(device, PageSize, PageSize);
        Pages.Add(fresh);
        if (own)
            Large.Add((painted, fresh));
        fresh.TryLay(raster, out var place);
        painted.Lay(fresh.Texture, place, raster);
    }

    private static AtlasPage TakePage(GraphicsDevice device, int width, int height)
    {
        var free = Free.FindIndex(page => page.Width == width && page.Height == height);
        if (free < 0)
            return new AtlasPage(device, width, height);
        var page = Free[free];
        Free.RemoveAt(free);
        return page;
    }

    private static void Resize()
    {
        if (Pages.Count > 0 && ++_unsettled < FramesToSettle)
            return;
        _unsettled = 0;
        _height = Display.Size.Y;
        foreach (var page in Pages.Concat(Free))
            page.Texture.Dispose();
        Pages.Clear();
        Free.Clear();
        Large.Clear();
        Ahead.Clear();
        Finer.Clear();
        foreach (var painted in Expected)
        {
            painted.Lift();
            painted.IsLaid = false;
            Paint(painted);
            Ahead.Enqueue(painted);
        }
    }
}

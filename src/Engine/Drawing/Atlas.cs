using Microsoft.Xna.Framework.Graphics;

namespace Duskfable.Engine.Drawing;

/// <summary>
/// The pages that hold every picture in use. A picture is painted on another thread: one of the world from the moment it is asked for, one
/// of a screen from the moment something shows it, or earlier when there is nothing else to do. Only a frame that draws it waits for it.
/// When the window has got another size, all are painted anew. What the last scenes neither asked for nor showed leaves its page.
/// </summary>
internal static class Atlas
{
    private const int PageSize = 2048;
    /// <summary>A larger picture gets a page of its own.</summary>
    public const int LargestShared = 1024;
    /// <summary>Sheets with different borders may take each other's pages: their sizes go in such steps.</summary>
    private const int SizeStep = 8;
    /// <summary>While the player drags the window's edge, the old pictures are stretched.</summary>
    private const int FramesToSettle = 12;
    /// <summary>A picture is shown blurred for so long before a finer one takes its place.</summary>
    private const int FramesToRefine = 6;
    /// <summary>How many pictures that nobody has drawn yet a frame lays on their pages, and how many are painted at a time.</summary>
    private const int LaidInFrame = 3, PaintedAtOnce = 6;
    /// <summary>So much room is ready when a scene has been seen first: to make a page may take longer than a frame lasts.</summary>
    private const int LeastSpare = 3, MostSpare = 4;
    /// <summary>With so many pages the gaps between pictures are enough.</summary>
    private const int ManyPages = 10;
    /// <summary>Pages for sheets of scenery to come, each as large as the window. Mostly those that have just left are enough.</summary>
    private const int LeastFree = 4, MostFree = 10;

    /// <summary>All that was begun and hasn't left.</summary>
    private static readonly List<Painted> Expected = [];
    /// <summary>Pictures of screens that were not open yet.</summary>
    private static readonly Queue<Painted> Later = [];
    /// <summary>Pictures that were begun before something drew them.</summary>
    private static readonly Queue<Painted> Ahead = [];
    /// <summary>Finer ones of what is shown already, with the frame from which on they take its place.</summary>
    private static readonly Queue<(Painted Painted, int Frame)> Finer = [];
    /// <summary>Each holds many small pictures.</summary>
    private static readonly List<AtlasPage> Pages = [];
    /// <summary>Each holds a large one.</summary>
    private static readonly List<AtlasPage> Sheets = [];
    /// <summary>Pages that large pictures have left, or will want soon: to make one takes longer than to paint a frame.</summary>
    private static readonly List<AtlasPage> Free = [];
    private static float _height;
    private static int _unsettled;
    private static int _frame;
    /// <summary>The one that first shows the present scene.</summary>
    private static int _firstFrame;

    /// <summary>The number of the scene that plays, or is being built.</summary>
    public static int Scene { get; private set; } = 1;

    /// <summary>What all pages take, in millions of bytes.</summary>
    public static float Megabytes => Pages.Concat(Sheets).Concat(Free).Sum(static page => page.Width * page.Height * 4e-6f);

    /// <summary>Something in the scene may show it sooner or later.</summary>
    public static void Ask(Painted painted)
    {
        var isNew = painted.LastScene < Scene;
        painted.LastScene = Scene;
        if (!painted.OnlyWhenShown)
            Expect(painted);
        else if (isNew && !painted.IsExpected)
            Later.Enqueue(painted);
    }

    /// <summary>Begins to paint a picture, since something is going to show it.</summary>
    public static void Expect(Painted painted)
    {
        painted.LastScene = Scene;
        PaintAhead(painted);
    }

    /// <summary>Begins a finer picture of something that is shown meanwhile, so no frame waits for it.</summary>
    public static void Refine(Painted painted)
    {
        painted.LastScene = Scene;
        if (painted.IsExpected)
            return;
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
    }

    /// <summary>The window can draw now: begins what was asked for before.</summary>
    public static void Open()
    {
        foreach (var painted in Expected)
        {
            if (!painted.IsLaid)
                Paint(painted);
        }
    }

    /// <summary>From now on a scene is built that takes the place of the present one, and asks for what it may show.</summary>
    public static void ExpectScene() => Scene++;

    /// <summary>It stands, and the next frame is its first: nobody minds if that takes longer.</summary>
    public static void BeginScene()
    {
        _firstFrame = _frame + 1;
        foreach (var painted in Expected)
        {
            if (painted.IsLaid && IsForgotten(painted))
                Lift(painted);
        }
        Expected.RemoveAll(static painted => !painted.IsExpected);
        Free.AddRange(Sheets.FindAll(static page => page.IsEmpty));
        Sheets.RemoveAll(static page => page.IsEmpty);
        DropSpare(Free, MostFree);
        DropSpare(Pages, MostSpare);
    }

    /// <summary>Called before each frame that is drawn.</summary>
    public static void Prepare()
    {
        _frame++;
        if (Display.Size.Y != _height)
            Resize();
        // Who takes pictures waits, so that he gets the same ones each time; a player doesn't.
        while (Finer.TryPeek(out var finer) && finer.Frame <= _frame && (Display.IsFilmed || finer.Painted.Work is not { IsValueCreated: false }))
            LayDone(Finer.Dequeue().Painted);
        if (_frame == _firstFrame + 1)
            MakeRoom();
        LayAhead();
    }

    /// <summary>For the pictures and letters that a scene doesn't show at once. While it opens nobody minds a longer frame.</summary>
    private static void MakeRoom()
    {
        while (Pages.Count < ManyPages && Pages.Sum(static page => page.Spare) < LeastSpare)
            Pages.Add(new AtlasPage(Display.Device!, PageSize, PageSize));
        var sheet = Display.Size * MathF.Min(1, SpritePainting.TallestSheet / Display.Size.Y);
        var (width, height) = ((int)sheet.X + SizeStep / 2, (int)sheet.Y + SizeStep / 2);
        for (var fitting = Free.Count(page => IsFor(page, width, height)); fitting < LeastFree; fitting++)
            Free.Add(MakeSheet(width, height));
        Typeface.MakeRoom();
    }

    /// <summary>Small pictures stay for one scene more, since the menu lies between two stages. Large ones are soon read again.</summary>
    private static bool IsForgotten(Painted painted) => !painted.IsKept && painted.LastScene < (painted.IsLarge ? Scene : Scene - 1);

    /// <summary>Whoever asks for it again has it painted anew.</summary>
    private static void Lift(Painted painted)
    {
        painted.Leave();
        painted.IsExpected = false;
    }

    /// <summary>Of the empty pages only so many stay, the latest.</summary>
    private static void DropSpare(List<AtlasPage> pages, int most)
    {
        foreach (var page in pages.FindAll(static page => page.IsEmpty).SkipLast(most))
        {
            page.Texture.Dispose();
            pages.Remove(page);
        }
    }

    /// <summary>A few small pictures or a large one in each frame, so that neither a screen nor an enemy comes with a stop.</summary>
    private static void LayAhead()
    {
        while (Ahead.Count < PaintedAtOnce && Later.TryDequeue(out var painted))
        {
            // The screens of a scene that has ended are painted when one asks for them again.
            if (painted.LastScene == Scene || painted.IsKept)
                PaintAhead(painted);
        }
        var sheets = Sheets.Count;
        for (var i = 0; i < LaidInFrame && Sheets.Count == sheets && Ahead.TryPeek(out var next) && next.Work is not { IsValueCreated: false }; i++)
        {
            Ahead.Dequeue();
            LayDone(next);
        }
    }

    /// <summary>Without any work it has been laid by whoever drew it, and may even have left since.</summary>
    private static void LayDone(Painted painted)
    {
        if (painted.Work is not null)
            Finish(painted);
    }

    private static void PaintAhead(Painted painted)
    {
        if (painted.IsExpected)
            return;
        Ahead.Enqueue(painted);
        Begin(painted);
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
        if (Pages.Count + Sheets.Count == 0)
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
        if (Math.Max(raster.FullWidth, raster.FullHeight) > LargestShared)
        {
            Sheets.Add(TakeSheet(raster.FullWidth, raster.FullHeight));
            painted.TryLie(Sheets[^1], raster);
            return;
        }
        foreach (var page in Pages)
        {
            if (painted.TryLie(page, raster))
                return;
        }
        Pages.Add(new AtlasPage(device, PageSize, PageSize));
        painted.TryLie(Pages[^1], raster);
    }

    private static AtlasPage TakeSheet(int width, int height)
    {
        var free = Free.FindIndex(page => IsFor(page, width, height));
        if (free < 0)
            return MakeSheet(width, height);
        var page = Free[free];
        Free.RemoveAt(free);
        return page;
    }

    private static bool IsFor(AtlasPage page, int width, int height) => page.Width == InSteps(width) && page.Height == InSteps(height);

    private static AtlasPage MakeSheet(int width, int height) => new(Display.Device!, InSteps(width), InSteps(height));

    private static int InSteps(int size) => (size + SizeStep - 1) / SizeStep * SizeStep;

    private static void Resize()
    {
        if (Pages.Count + Sheets.Count > 0 && ++_unsettled < FramesToSettle)
            return;
        _unsettled = 0;
        _height = Display.Size.Y;
        foreach (var page in Pages.Concat(Sheets).Concat(Free))
            page.Texture.Dispose();
        Pages.Clear();
        Sheets.Clear();
        Free.Clear();
        Ahead.Clear();
        Finer.Clear();
        foreach (var painted in Expected)
        {
            painted.Leave();
            Paint(painted);
            Ahead.Enqueue(painted);
        }
    }
}

namespace Duskfable.Content;

/// <summary>Rows of lists, the pages above them, and what shows how far something has come.</summary>
public static partial class Kit
{
    /// <summary>
    /// A row of a list: a picture in a dark window, two lines and a bar, and at the right what can be done. <see cref="PaperStrip.Show"/>
    /// tells whether something waits there, and the seal takes the action's place when it is over.
    /// </summary>
    public static Entity Strip(out PaperStrip strip, float width, Entity action)
    {
        strip = new PaperStrip { faces = [Sprite("screens/row-lit"), Sprite("screens/row"), Sprite("screens/row-done")] };
        var row = Box("strip", width, 140).With(new Image { Sprite = strip.faces[1] }).Into(out strip.face).With(strip);
        return row.Holding(
            Box("window", 100, 100).At(Spot.Left, 20).With(new Image { Sprite = Sprite("screens/bar-window") }).Into(out strip.window)
                .Holding(Box("picture", 74, 74).At(Spot.Middle).With(new Image { KeepAspect = true }).Into(out strip.picture)),
            Number("", size: 30).Into(out strip.title).At(Spot.TopLeft, 144, 15),
            Words("", size: 24).Into(out strip.text).At(Spot.TopLeft, 144, 56),
            Row(16, Gauge(out strip.filled, 300, 18).Into(out strip.track), Number("", size: 22).Into(out strip.amount)).At(Spot.TopLeft, 144, 98),
            action.Into(out strip.action).At(Spot.Right, 24, 2),
            Picture("screens/seal-taken").Into(out strip.seal).At(Spot.Right, 42).Hidden());
    }

    /// <summary>A thin bar with a blade-cut end, for night paper; set the fill and the colour of its filled part.</summary>
    public static Entity Gauge(out Image filled, float width, float height = 24, Color? colour = null)
    {
        var full = Box("filled").Filling().With(new Image
        {
            Sprite = Sprite("screens/bar-plain"), FillMode = FillMode.FromLeft, Colour = colour ?? Palette.Gold, Fill = 0,
        }).Into(out filled);
        return Box("gauge", width, height, full).With(new Image { Sprite = Sprite("screens/bar-plain"), Colour = Palette.OnNight });
    }

    /// <summary>The pages of one screen, above its list. Q and E turn them; each word is the name of its button.</summary>
    public static Entity Pages(out TabStrip pages, float width, params ReadOnlySpan<string> words)
    {
        const float height = 80;
        pages = new TabStrip { tabs = new PaperTab[words.Length], gap = 12 };
        var box = Box("pages", (width + pages.gap) * words.Length - pages.gap, height);
        for (var i = 0; i < words.Length; i++)
        {
            var tab = pages.tabs[i] = new PaperTab
            {
                normal = Sprite("screens/page"), lit = Sprite("screens/page-lit"),
                width = width, chosenWidth = width, height = height, rise = 0,
            };
            box.Holding(Box(words[i], width, height).At(Spot.BottomLeft).Holding(
                    Box("face").Filling().With(new Image()).Into(out tab.face),
                    Heading(words[i], Palette.Mist).FontSize(36).At(Spot.Middle).Into(out tab.waiting),
                    Heading(words[i], Palette.Ink).FontSize(36).At(Spot.Middle).Into(out tab.chosen))
                .With(new Button(), tab).OnClick(pages, nameof(TabStrip.Select), i));
        }
        return box.With(pages, new PageKeys());
    }

    /// <summary>A long bar with stops at equal distances, the last one near its end. <see cref="Stop"/> builds the usual ones.</summary>
    public static Entity Track(out Track track, float width, params ReadOnlySpan<Entity> stops)
    {
        const float height = 42;
        const float end = 40;
        var bar = Box("track", width, height).With(new Image { Sprite = Sprite("screens/bar-back") });
        bar.Holding(Box("filled").Filling(5, 5, 8, 5)
            .With(new Image { Sprite = Sprite("screens/bar-fill-energy"), FillMode = FillMode.FromLeft, Fill = 0 }).Into(out Image filled));
        track = new Track { filled = filled, stops = new TrackStop[stops.Length] };
        for (var i = 0; i < stops.Length; i++)
        {
            var place = width * (i + 1) / stops.Length - end;
            bar.Holding(stops[i].Into(out track.stops[i]).At(Spot.Left, place - stops[i].Rect().Size.X / 2));
        }
        return bar.With(track);
    }

    /// <summary>A stop of a <see cref="Track"/> with its number below.</summary>
    public static Entity Stop(string number) => Box("stop", 72, 72).Holding(
        Box("light", 240, 240).At(Spot.Middle).With(new Image { Sprite = Sprite("effects/glow"), Colour = new Color(Palette.Gold, 0.7f) })
            .Into(out Entity light).Hidden(),
        Picture("screens/stop-closed").At(Spot.Middle).Into(out Entity waiting),
        Picture("screens/stop-open").At(Spot.Middle).Into(out Entity reached).Hidden(),
        Picture("screens/seal-taken").At(Spot.Middle).Into(out Entity taken).Hidden(),
        Number(number, size: 24).At(Spot.Bottom, 0, -40))
        .With(new TrackStop { waiting = waiting, reached = reached, taken = taken, light = light });

    /// <summary>A clock and how long something still takes.</summary>
    public static Entity Timer(out Countdown timer, string before = "", float size = 24)
    {
        timer = new Countdown { before = before };
        return Row(10, Picture("glyphs/clock", size * 1.1f), Number("", Palette.Mist, size).Into(out timer.label)).With(timer);
    }

    /// <summary>Not open yet, and what opens it: "Win level 15".</summary>
    public static Entity Locked(string what) => Row(12, Picture("screens/seal-locked", 52), Number(what, Palette.Mist, 24));

    /// <summary>Lays a seal on a button until the player has won so many stages, and names the last of them.</summary>
    public static Entity Sealed(this Entity button, int stages) =>
        button.Holding(Box("seal", 80, 68, Picture("screens/seal-locked", 40).At(Spot.TopRight), Number($"Level {stages}", Palette.Mist, 20).At(Spot.BottomRight))
            .At(Spot.TopRight, 8, 2).Into(out Entity seal))
            .With(new OpensLater { stages = stages, seal = seal });

    /// <summary>What a list says that holds nothing.</summary>
    public static Entity Nothing(string sentence) => Words(sentence, Palette.Mist);

    /// <summary>A button that switches something on and off, with a word for how it stands. Its whole width can be pressed.</summary>
    public static Entity Switch(string name, out PaperSwitch state, float width = 200, bool lit = false)
    {
        state = new PaperSwitch();
        return Box(name, width, 72,
            Number("", lit ? Palette.Dusk : Palette.Mist, 26).Into(out state.word).At(Spot.Right, 132),
            Picture(lit ? "screens/switch-on-lit" : "screens/switch-on").Into(out state.on).At(Spot.Right),
            Picture("screens/switch-off").Into(out state.off).At(Spot.Right).Hidden()).With(new Button(), state);
    }
}

namespace Duskfable.Engine.Tests.Widgets;

/// <summary>Rectangles and layouts: right when they are read, shown or not.</summary>
public sealed class RectTests : IDisposable
{
    private readonly Host _host = new(new HostOptions());

    public void Dispose() => _host.Dispose();

    // Anchors, pivot, anchored position and size delta in a parent of 400 by 200 with its middle at (960, 540)
    // → size and centre in the world.
    [Theory]
    [InlineData(0.5, 0.5, 0.5, 0.5, 0.5, 0.5, 0, 0, 100, 50, 100, 50, 960, 540)]
    [InlineData(0, 0, 0, 0, 0, 0, 10, 20, 100, 50, 100, 50, 820, 485)]
    [InlineData(1, 1, 1, 1, 1, 1, -10, -20, 100, 50, 100, 50, 1100, 595)]
    [InlineData(0, 0, 1, 1, 0.5, 0.5, 0, 0, -20, -40, 380, 160, 960, 540)]
    [InlineData(0, 0.5, 1, 0.5, 0, 0, 0, 0, 0, 60, 400, 60, 960, 570)]
    [InlineData(0.25, 0, 0.75, 1, 1, 0.5, 30, 0, 0, 0, 200, 200, 990, 540)]
    public void Anchors_give_size_and_place(float minX, float minY, float maxX, float maxY, float pivotX, float pivotY, float x, float y,
        float deltaX, float deltaY, float width, float height, float centreX, float centreY)
    {
        var rect = new RectTransform
        {
            AnchorMin = new(minX, minY), AnchorMax = new(maxX, maxY), Pivot = new(pivotX, pivotY),
            AnchoredPosition = new(x, y), SizeDelta = new(deltaX, deltaY),
        };
        // Never activated: it stands in no scene.
        _ = new Entity("parent", new RectTransform { SizeDelta = new(400, 200) }).Holding(new Entity("child", rect));

        Assert.Equal(new Vector2(width, height), rect.Size);
        Assert.Equal(new Vector2(centreX, centreY), rect.CentreInWorld);
        Assert.Equal(new Vector2(centreX, centreY), new Vector2(rect.Position.X, rect.Position.Y) + (new Vector2(0.5f) - rect.Pivot) * rect.Size);

        var (place, size) = (rect.LocalPosition, rect.Size);
        rect.LocalPosition = place;
        rect.Size = size;
        (rect.OffsetMin, rect.OffsetMax) = (rect.OffsetMin, rect.OffsetMax);
        Assert.Equal((place, size), (rect.LocalPosition, rect.Size));
    }

    /// <summary>Also while the sheet around them is folded up.</summary>
    [Fact]
    public void A_point_finds_its_way_through_turns_and_scales()
    {
        var turned = new RectTransform { AnchoredPosition = new(100, 0), LocalAngles = new(0, 0, 90), Scale = new(2, 2, 1) };
        var page = new RectTransform { AnchoredPosition = new(-50, 0) };
        _ = new Entity("sheet", new RectTransform { Scale = new(1, 0, 1) }).Holding(new Entity("page", page).Holding(new Entity("turned", turned)));

        var point = turned.PointIn(page, new(10, 0));
        Assert.Equal(100, point.X, 0.001f);
        Assert.Equal(20, point.Y, 0.001f);
    }

    // Children of 100 by 40, 80 by 60 and 60 by 40, with a hidden one between them → lower left corners, and the fitted size.
    // Things stand in the middle of their cell.
    [Theory]
    [InlineData(LayoutKind.Row, TextAlign.Left, "5,15 115,5 205,15", 270, 70)]
    [InlineData(LayoutKind.Column, TextAlign.Centre, "5,125 15,55 25,5", 110, 170)]
    [InlineData(LayoutKind.Column, TextAlign.Right, "5,125 25,55 45,5", 110, 170)]
    [InlineData(LayoutKind.Grid, TextAlign.Left, "2,78 118,68 22,12", 210, 130)]
    public void Layouts_arrange_what_is_shown(LayoutKind kind, TextAlign align, string corners, float width, float height)
    {
        var box = new Entity("box", new RectTransform { SizeDelta = Vector2.Zero }).With(new Layout
        {
            Kind = kind, Align = align, Gap = 10, Columns = 2, Cell = new(95, 55), Padding = (5, 5, 5, 5), FitContent = true,
        });
        Add(100, 40);
        Add(80, 60);
        Add(70, 70).Active = false;
        Add(60, 40);
        Add(500, 500).Rect().Floats = true;

        box.Need<Layout>().Now();
        Assert.Equal(new Vector2(width, height), box.Rect().Size);
        Assert.Equal(corners, string.Join(' ', new[] { 0, 1, 3 }.Select(i => Corner(box.Child(i).Rect()))));

        Entity Add(float w, float h)
        {
            var child = new Entity("child", new RectTransform { SizeDelta = new(w, h) });
            box.Holding(child);
            return child;
        }

        string Corner(RectTransform rect)
        {
            var corner = rect.PointIn(box.Rect(), -rect.Size / 2) + box.Rect().Size / 2;
            return $"{MathF.Round(corner.X)},{MathF.Round(corner.Y)}";
        }
    }

    [Fact]
    public void A_box_follows_the_words_in_it()
    {
        var label = new Label { Text = "Reroll", Wrap = false, FitsText = true };
        var chip = new Entity("chip", new RectTransform()).Holding(new Entity("text", new RectTransform()).With(label))
            .With(new Layout { Padding = (20, 0, 20, 0), FitContent = true });
        Scene.Add(new Entity("canvas", RectTransform.Filling()).With(new Canvas()).Holding(chip));
        _host.Step();
        Assert.Equal(label.TextSize.X + 40, chip.Rect().Size.X, 0.01f);
        label.Text = "Reroll once more";
        _host.Step();
        Assert.Equal(label.TextSize.X + 40, chip.Rect().Size.X, 0.01f);
    }

    [Fact]
    public void A_steady_frame_allocates_nothing()
    {
        var rows = new Entity("rows", new RectTransform()).With(new Layout { Kind = LayoutKind.Column, FitContent = true });
        for (var i = 0; i < 20; i++)
            rows.Holding(new Entity("row", new RectTransform()).With(new Label { Text = "Row " + i, FitsText = true }, new Button()));
        Scene.Add(new Entity("canvas", RectTransform.Filling()).With(new Canvas()).Holding(rows));
        _host.PointerMove(0, new(640, 360));
        _host.Step(100);

        var before = GC.GetAllocatedBytesForCurrentThread();
        _host.Step(100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Theory]
    [InlineData(float.NaN, 0)]
    [InlineData(float.PositiveInfinity, 1)]
    [InlineData(float.NegativeInfinity, 0)]
    [InlineData(0.3f, 0.3f)]
    public void A_fill_stays_within_its_ends(float set, float shown) => Assert.Equal(shown, new Image { Fill = set }.Fill);
}

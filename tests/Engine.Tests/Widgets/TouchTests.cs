namespace Duskfable.Engine.Tests.Widgets;

/// <summary>What fingers do to the things on a canvas.</summary>
public sealed class TouchTests : IDisposable
{
    private readonly Host _host = new(new HostOptions());
    private readonly List<string> _heard = [];
    private readonly Entity _canvas = new Entity("canvas", RectTransform.Filling()).With(new Canvas());

    public void Dispose() => _host.Dispose();

    public static TheoryData<string> WaysToGo => ["hide", "hide the canvas", "switch off", "not usable", "group not usable", "destroy", "lift"];

    [Theory]
    [MemberData(nameof(WaysToGo))]
    public void A_button_that_goes_under_the_finger_is_released_once(string way)
    {
        var button = Add("jump", 300, 300);
        Scene.Add(_canvas);
        _host.PointerDown(1, Pixel(300, 300));
        _host.Step();
        Assert.Equal(["jump pressed"], _heard);
        Assert.True(button.Held);

        switch (way)
        {
            case "hide": button.Entity.Active = false; break;
            case "hide the canvas": _canvas.Active = false; break;
            case "switch off": button.Running = false; break;
            case "not usable": button.Usable = false; break;
            case "group not usable": _canvas.Add(new Group { Usable = false }); break;
            case "destroy": button.Entity.Destroy(); break;
            default: _host.PointerUp(1, Pixel(900, 900)); break;
        }
        _host.Step(3);
        Assert.Equal(["jump pressed", "jump released"], _heard);
        Assert.False(button.Held);

        _host.PointerUp(1, Pixel(300, 300));
        _host.Step(2);
        Assert.Equal(2, _heard.Count);
    }

    [Fact]
    public void The_last_finger_releases_and_each_button_has_its_own()
    {
        Add("left", 300, 300);
        Add("jump", 900, 300);
        Scene.Add(_canvas);
        _host.PointerDown(0, Pixel(300, 300));
        _host.PointerDown(1, Pixel(310, 310));
        _host.PointerDown(2, Pixel(900, 300));
        _host.Step();
        _host.PointerUp(0, Pixel(300, 300));
        _host.Step();
        Assert.Equal(["left pressed", "jump pressed", "left clicked"], _heard);
        _host.PointerUp(1, Pixel(300, 300));
        _host.Step();
        Assert.Equal("left released", _heard[^2]);
    }

    [Fact]
    public void A_touch_in_the_first_frame_finds_what_has_started()
    {
        Add("jump", 300, 300);
        Scene.Add(_canvas);
        Scene.Add(new Entity("opening").With(new Opening { Controls = _canvas }));
        _host.Tap(Pixel(300, 300));
        _host.Step();
        Assert.Empty(_heard);
    }

    [Fact]
    public void The_topmost_wins()
    {
        Add("below", 300, 300);
        Add("above", 320, 300);
        var popup = new Entity("popup", RectTransform.Filling()).With(new Canvas { Order = 5 });
        var over = Add("over", 340, 300, popup);
        var group = over.Entity.Add(new Group { BlocksTouches = false });
        Scene.Add(popup);
        Scene.Add(_canvas);

        Assert.Equal("above clicked", Tap(310, 300));
        group.BlocksTouches = true;
        Assert.Equal("over clicked", Tap(310, 300));
        popup.Active = false;
        Assert.Equal("above clicked", Tap(310, 300));
        Assert.Equal("below clicked", Tap(260, 300));
    }

    /// <summary>
    /// Whoever clicks twice has seen only the first, also when what lies below it was long in coming. Whoever hammers has seen it in the end, and
    /// whoever clicks calmly loses one click at most.
    /// </summary>
    [Theory]
    [InlineData(0.15f, 2.15f)]
    [InlineData(0.35f, 2.15f)]
    [InlineData(0.5f, 0.65f)]
    [InlineData(0.7f, 0.65f)]
    public void Whoever_clicks_on_presses_nothing_at_first_that_a_click_has_uncovered(float between, float heardAfter)
    {
        Add("below", 300, 300);
        var above = Add("above", 300, 300);
        above.Clicked.Add(() => above.Entity.Active = false);
        Scene.Add(_canvas);
        Tap(300, 300);
        var clicked = Time.SeenNow;
        _host.Frame(2);
        for (var click = 0; click < 30 && _heard[^1] == "above clicked"; click++)
        {
            _host.Advance(between);
            _host.Tap(Pixel(305, 300));
            _host.Step();
        }
        Assert.Equal("below clicked", _heard[^1]);
        Assert.InRange(Time.SeenNow - clicked, heardAfter, heardAfter + between + 0.1f);
    }

    [Fact]
    public void A_finger_slides_only_between_those_that_take_it()
    {
        Add("left", 300, 300).TakesSliding = true;
        Add("right", 500, 300).TakesSliding = true;
        Add("jump", 700, 300);
        Scene.Add(_canvas);
        Drag(new(500, 300), new(300, 300));
        Assert.Equal(["right pressed", "right released", "left pressed", "left released", "left clicked"], _heard);
        Drag(new(500, 300), new(700, 300));
        Assert.Equal(["right pressed", "right released"], _heard[5..]);
        Drag(new(700, 300), new(500, 300));
        Assert.Equal(["jump pressed", "jump released"], _heard[7..]);
    }

    /// <summary>Controls of play take each other's place.</summary>
    [Fact]
    public void What_acts_when_pressed_misses_no_press()
    {
        Add("strike", 300, 300).Clicked = new();
        var action = Add("action", 300, 300);
        action.Clicked.Add(() => action.Entity.Active = false);
        Scene.Add(_canvas);
        Tap(300, 300);
        _host.Advance(0.1f);
        _host.Tap(Pixel(300, 300));
        _host.Step();
        Assert.Equal("strike released", _heard[^1]);
    }

    [Fact]
    public void A_click_needs_no_time_and_works_while_the_game_stands_still()
    {
        Add("resume", 300, 300);
        Scene.Add(_canvas);
        Time.Scale = 0;
        Assert.Equal("resume clicked", Tap(300, 300));
        _host.Click("resume");
        _host.Step();
        Assert.Equal(["resume pressed", "resume released", "resume clicked"], _heard[^3..]);
    }

    [Fact]
    public void Dragging_a_list_moves_it_and_clicks_nothing()
    {
        var viewport = new Entity("viewport", RectTransform.Filling());
        var content = new Entity("content",
            new RectTransform { AnchorMin = new(0.5f, 1), AnchorMax = new(0.5f, 1), Pivot = new(0.5f, 1), SizeDelta = new(400, 2000) });
        var list = new Entity("list", new RectTransform { SizeDelta = new(400, 600) })
            .With(new ScrollView { Viewport = viewport.Rect(), Content = content.Rect() });
        Scene.Add(_canvas.Holding(list.Holding(viewport.Holding(content))));
        Add("row", 200, 1900, content);
        Add("last row", 200, 100, content);

        // The screen's middle is (960, 540), so the row stands at y 740.
        Drag(new(960, 740), new(960, 750));
        Assert.Equal("row clicked", _heard[^1]);
        Drag(new(960, 740), new(960, 790));
        Assert.Equal("row released", _heard[^1]);
        Assert.True(content.Rect().AnchoredPosition.Y > 40);

        _host.Advance(3);
        Drag(new(960, 740), new(960, 300)); // beyond the top, from where it springs back
        _host.Advance(3);
        Assert.Equal(0, content.Rect().AnchoredPosition.Y, 0.01f);

        _host.Click("last row");
        _host.Step();
        Assert.Equal("last row clicked", _heard[^1]);
        Assert.Equal(0, Log.ErrorCount);
    }

    [Fact]
    public void A_slider_follows_the_finger_and_tells_of_every_change()
    {
        var slider = new Slider { Min = 10, Max = 20 };
        Scene.Add(_canvas.Holding(new Entity("volume", new RectTransform { SizeDelta = new(400, 40) }).With(slider)));
        List<float> changes = [];
        slider.Changed.Add(changes.Add);

        slider.Value = 12;
        slider.Value = 12;
        slider.Value = 99;
        Drag(new(860, 540), new(960, 540));
        Assert.Equal([12, 20, 12.5f], changes[..3]);
        Assert.Equal(15, changes[^1], 0.001f);
    }

    [Fact]
    public void Copies_of_a_row_work_on_their_own()
    {
        var slider = new Slider { Max = 10, Value = 5 };
        var row = new Row();
        var template = new Entity("row", new RectTransform { SizeDelta = new(400, 100) }).With(row).Holding(
            new Entity("value", new RectTransform()).With(slider),
            new Entity("reset", new RectTransform { AnchorMin = new(1, 0), AnchorMax = Vector2.One, SizeDelta = new(100, 0) }).With(new Button()));
        template.Child(1).Need<Button>().Clicked.Bind(row, nameof(Row.Set), 1f);
        Scene.Add(_canvas);
        var first = Scene.Copy(template, _canvas);
        var second = Scene.Copy(template, _canvas);
        second.Rect().AnchoredPosition = new(0, 300);
        second.Name = "second";
        Assert.Equal(new Vector2(100, 100), second.Child(1).Rect().Size);

        _host.Tap(Pixel(960 + 200, 540 + 300));
        _host.Step();
        Assert.Equal((5, 5, 1), (slider.Value, first.GetDown<Slider>()!.Value, second.GetDown<Slider>()!.Value));
    }

    [Fact]
    public void A_thing_in_the_world_is_touched_where_no_canvas_is()
    {
        Scene.Add(new Entity("camera").With(new Camera()));
        Scene.Add(Listen(new Entity("sign").With(new BoxCollider { Size = new(2, 2) }), "sign"));
        Scene.Add(_canvas);
        Assert.Equal("sign clicked", Tap(960, 540));
        Add("popup", 960, 540);
        Assert.Equal("popup clicked", Tap(960, 540));
    }

    [Fact]
    public void A_key_without_a_name_is_no_finger()
    {
        _host.Press(Keys.None);
        _host.Step();
        Assert.False(Input.PointerPressed());
    }

    /// <summary>The finger goes 600 pixels a second, which are 900 units of the canvas.</summary>
    [Theory]
    [InlineData(60)]
    [InlineData(30)]
    [InlineData(15)]
    public void A_list_glides_on_as_fast_as_it_was_dragged_at_any_frame_rate(int framesPerSecond)
    {
        var list = new ScrollView { Content = new RectTransform { Size = new(400, 20_000) }, Viewport = new RectTransform { Size = new(400, 400) } };
        Scene.Add(_canvas.Holding(new Entity("list", list.Viewport).With(list).Holding(new Entity("rows", list.Content))));
        _host.Step();
        var place = Canvas.ToScreen(list.Rect.CentreInWorld);
        _host.PointerDown(0, place);
        for (var i = 0; i < framesPerSecond / 2; i++)
        {
            _host.Frame(1.0 / framesPerSecond);
            _host.PointerMove(0, place -= new Vector2(0, 600f / framesPerSecond));
        }
        _host.PointerUp(0, place);
        _host.Frame(1.0 / framesPerSecond);
        Assert.InRange(list.Velocity.Y, 700, 900);
    }

    [Fact]
    public void A_click_that_nobody_could_make_is_an_error()
    {
        Add("covered", 300, 300);
        Add("cover", 300, 300);
        Scene.Add(_canvas);
        _host.Click("covered");
        _host.Click("missing");
        _host.Step();
        Assert.Empty(_heard);
        Assert.Equal(2, Log.ErrorCount);
    }

    /// <summary>A button of 100 by 100 with its middle here, from the lower left of its parent.</summary>
    private Button Add(string name, float x, float y, Entity? parent = null)
    {
        var entity = new Entity(name, new RectTransform { AnchorMin = Vector2.Zero, AnchorMax = Vector2.Zero, AnchoredPosition = new(x, y) });
        (parent ?? _canvas).Holding(Listen(entity, name));
        return entity.Need<Button>();
    }

    private Entity Listen(Entity entity, string name)
    {
        var button = entity.Add<Button>();
        button.Pressed.Add(() => _heard.Add(name + " pressed"));
        button.Released.Add(() => _heard.Add(name + " released"));
        button.Clicked.Add(() => _heard.Add(name + " clicked"));
        return entity;
    }

    /// <summary>By a hand that has rested.</summary>
    private string Tap(float x, float y)
    {
        _host.Advance(0.8f);
        _host.Tap(Pixel(x, y));
        _host.Step();
        return _heard[^1];
    }

    private void Drag(Vector2 from, Vector2 to)
    {
        _host.PointerDown(0, Pixel(from.X, from.Y));
        _host.Step();
        for (var i = 1; i <= 5; i++)
        {
            var place = Vector2.Lerp(from, to, i / 5f);
            _host.PointerMove(0, Pixel(place.X, place.Y));
            _host.Step();
        }
        _host.PointerUp(0, Pixel(to.X, to.Y));
        _host.Step();
    }

    private static Vector2 Pixel(float x, float y) => new Vector2(x, 1080 - y) * Display.Size.Y / 1080;

    private sealed class Opening : Component
    {
        public required Entity Controls;

        protected internal override void Started() => Controls.Active = false;
    }

    private sealed class Row : Component
    {
        public void Set(float value) => GetDown<Slider>()!.Value = value;
    }
}

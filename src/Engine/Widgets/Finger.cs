namespace Duskfable.Engine.Widgets;

/// <summary>
/// One finger from its touch to its lift. It presses the topmost thing and the button that this belongs to, until it begins to drag
/// what both lie in: then they are let go, and no click follows.
/// </summary>
internal sealed class Finger(int finger)
{
    /// <summary>In canvas units.</summary>
    private const float DoubleClickWay = 24;

    private static readonly Predicate<Collider> IsButton = static collider => collider.GetUp<Button>() is not null;

    private Touchable? _top, _over;
    private Button? _button;
    private Draggable? _drag;
    private Button? _clicked;
    private TimeToLook _looks;
    private Vector2 _start, _clickedPlace;
    private bool _down, _drags, _slides;

    public void Update()
    {
        var place = Canvas.FromScreen(Input.Pointer(finger));
        bool pressed = Input.PointerPressed(finger), released = Input.PointerReleased(finger), wasDown = _down;
        if (wasDown && released)
            Lift(place);
        if (pressed)
        {
            // Down and up in one frame is a tap; up and down again is a new touch.
            Press(place);
            if (released && !wasDown)
                Lift(place);
        }
        else if (_down)
        {
            if (Input.PointerHeld(finger))
                Move(place);
            else
                Lift(place);
        }
        if (finger == 0)
            Hover(place);
    }

    /// <summary>Touches and lifts at once.</summary>
    public void Tap(Vector2 place)
    {
        Press(place);
        Lift(place);
    }

    private void Press(Vector2 place)
    {
        // In the first frame of a scene nothing has started yet.
        SceneWorld.StartPending();
        _down = true;
        _drags = false;
        _start = place;
        _top = Below(place);
        _button = _top?.GetUp<Button>();
        _drag = _top?.GetUp<Draggable>();
        _slides = _top is null || _button is { TakesSliding: true };
        if (IsMeantForTheLast(place))
        {
            _looks.Prolong();
            _top = _button = null;
        }

        if (_top is not Button)
            Press(_top);
        Press(_button);
        Move(place);
    }

    private void Press(Touchable? widget)
    {
        if (widget.Alive() is { } alive && Touches.IsUsable(alive))
            alive.Press(finger);
    }

    private void Move(Vector2 place)
    {
        if (_slides)
            SlideTo(Canvas.Touched(place)?.GetUp<Button>());
        if (!_drags && _drag.Alive() is { } drag && Touches.IsUsable(drag) && drag.Takes(place - _start))
        {
            _drags = true;
            Release(_top);
            Release(_button);
            drag.Press(finger);
            drag.BeginDrag(_start);
        }
        LetGoIfUseless(_drags ? _drag : _button);
        if (_drags && _drag.Alive() is { Held: true } held)
            held.Drag(place);
    }

    /// <summary>One that was hidden under the finger meanwhile takes it again, too.</summary>
    private void SlideTo(Button? button)
    {
        if (button is not { TakesSliding: true } || button.IsHeldBy(finger) || !Touches.IsUsable(button))
            return;
        Release(_button);
        _top = _button = button;
        button.Press(finger);
    }

    private void Lift(Vector2 place)
    {
        _down = false;
        var below = _drags ? null : Below(place);
        var clicksTop = _top is not Button && Release(_top) && below == _top;
        var clicksButton = Release(_button) && below?.GetUp<Button>() == _button;
        if (_drags)
            Release(_drag);

        if (clicksTop)
            Click(_top);
        if (clicksButton)
        {
            (_clicked, _clickedPlace) = (_button, place);
            _looks.Begin();
            Click(_button);
        }
        _top = _button = null;
        _drag = null;
    }

    /// <summary>
    /// Whoever clicks twice means one button: for a moment nothing else is pressed in its place, whatever the click has uncovered there. But for what
    /// acts as soon as it is pressed, such as the controls of play, which take each other's place.
    /// </summary>
    private bool IsMeantForTheLast(Vector2 place) =>
        _clicked is not null && _looks.Runs && _button is { Clicked.IsEmpty: false } && _button != _clicked
        && Vector2.Distance(place, _clickedPlace) < DoubleClickWay;

    /// <summary>The topmost thing here; where no canvas is touched, a button in the world by its collider.</summary>
    private static Touchable? Below(Vector2 place)
    {
        if (Canvas.Touched(place) is { } widget)
            return widget;
        if (Camera.Main is not { } camera)
            return null;
        var world = camera.ToWorld(Canvas.ToScreen(place));
        return Physics.At(new Vector2(world.X, world.Y), filter: IsButton)?.GetUp<Button>();
    }

    /// <summary>A group above may have been switched off meanwhile.</summary>
    private static void LetGoIfUseless(Touchable? widget)
    {
        if (widget.Alive() is { } alive && !Touches.IsUsable(alive))
            alive.LetGo();
    }

    private bool Release(Touchable? widget) => widget.Alive() is { } alive && alive.Release(finger);

    private static void Click(Touchable? widget)
    {
        if (widget.Alive() is { } alive && Touches.IsUsable(alive))
            Touches.Raise(alive.Clicked, alive);
    }

    /// <summary>The mouse is over the topmost thing and over all that hold it.</summary>
    private void Hover(Vector2 place)
    {
        var top = Canvas.Touched(place);
        if (ReferenceEquals(top, _over) && top is null or { Hovered: true })
            return;

        for (var entity = _over?.Entity; entity is not null; entity = entity.Parent)
            if (!Holds(entity, top?.Entity))
                Hover(entity, false);
        for (var entity = top?.Entity; entity is not null; entity = entity.Parent)
            Hover(entity, true);
        _over = top;
    }

    private static void Hover(Entity entity, bool over)
    {
        foreach (var component in entity.Components)
            if (component is Touchable widget && widget.IsEnabled)
                widget.Hover(over);
    }

    private static bool Holds(Entity outer, Entity? inner)
    {
        for (; inner is not null; inner = inner.Parent)
            if (ReferenceEquals(inner, outer))
                return true;
        return false;
    }
}

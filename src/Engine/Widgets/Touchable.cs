namespace Duskfable.Engine.Widgets;

/// <summary>
/// Something on a canvas that fingers can meet. Several may hold it at once: it is pressed with the first and released with the last.
/// When it is hidden, switched off or destroyed under a finger, it is released at that moment, once.
/// </summary>
public abstract class Touchable : Component
{
    public EventList Entered = new(), Left = new(), Pressed = new(), Released = new(), Clicked = new();

    private int _fingers;

    public RectTransform Rect => Transform as RectTransform ??
        throw new InvalidOperationException($"{Name} has a {GetType().Name}, so it belongs on a canvas: make it with a RectTransform.");

    /// <summary>True while a finger holds it.</summary>
    public bool Held => _fingers != 0;
    /// <summary>True while the mouse or a finger is over it or over what it holds.</summary>
    public bool Hovered { get; private set; }

    /// <summary>Stops what lies behind it from being touched.</summary>
    internal virtual bool Catches => true;
    /// <summary>Off, it neither feels nor passes on a touch.</summary>
    internal virtual bool Feels => true;
    /// <summary>How far beyond its edges it can be touched.</summary>
    internal virtual float Reach => 0;

    protected internal override void Disabled()
    {
        LetGo();
        Hover(false);
    }

    internal bool IsHeldBy(int finger) => (_fingers & 1 << finger) != 0;

    internal void Press(int finger)
    {
        var first = !Held;
        _fingers |= 1 << finger;
        if (first)
            Touches.Raise(Pressed, this);
    }

    /// <summary>False when the finger did not hold it any more.</summary>
    internal bool Release(int finger)
    {
        if (!IsHeldBy(finger))
            return false;
        _fingers &= ~(1 << finger);
        if (!Held)
            Touches.Raise(Released, this);
        return true;
    }

    /// <summary>Released at once, whoever holds it.</summary>
    internal void LetGo()
    {
        if (!Held)
            return;
        _fingers = 0;
        Touches.Raise(Released, this);
    }

    internal void Hover(bool over)
    {
        if (Hovered == over)
            return;
        Hovered = over;
        Touches.Raise(over ? Entered : Left, this);
    }
}

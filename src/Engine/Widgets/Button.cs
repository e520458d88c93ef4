namespace Duskfable.Engine.Widgets;

/// <summary>A thing to press: its whole rectangle takes touches, whatever is drawn on it.</summary>
public class Button : Touchable
{
    private bool _usable = true;

    /// <summary>Off, it still covers what lies behind it, but nothing happens.</summary>
    public bool Usable
    {
        get => _usable;
        set
        {
            _usable = value;
            if (!value) LetGo();
        }
    }

    /// <summary>True when a touch would press it: it is shown, and neither it nor a group above is switched off.</summary>
    public bool Answers => Touches.IsUsable(this);

    /// <summary>How far beyond its edges it can be touched, so that small things are easy to hit.</summary>
    public float TouchMargin { get; set; }

    internal override bool Feels => _usable;
    internal override float Reach => TouchMargin;
}

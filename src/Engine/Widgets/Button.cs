namespace Duskfable.Engine.Widgets;

/// <summary>
/// A thing to press: its whole rectangle takes touches, whatever is drawn on it. In the world, its colliders and those below it do.
/// </summary>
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
            if (!value)
                LetGo();
        }
    }

    /// <summary>Shown, and neither it nor a group above is switched off.</summary>
    public bool UsableInScene => Touches.IsUsable(this);

    /// <summary>Usable, and no group above lets touches through.</summary>
    public bool Answers => UsableInScene && !Canvas.LetsThrough(Entity);

    /// <summary>How far beyond its edges it can be touched, so that small things are easy to hit.</summary>
    public float TouchMargin { get; set; }

    /// <summary>Takes a finger that slides here from another such button or from where nothing is: between the arrows of play no thumb lifts.</summary>
    public bool TakesSliding { get; set; }

    /// <summary>Presses and releases it, as the keyboard does. Nothing happens when it doesn't answer.</summary>
    public void Click()
    {
        if (!Answers)
            return;
        const int keyboard = Input.MostPointers + 1;
        Press(keyboard);
        if (Release(keyboard) && Answers)
            Touches.Raise(Clicked, this);
    }

    internal override bool Feels => _usable;
    internal override float Reach => TouchMargin;
}

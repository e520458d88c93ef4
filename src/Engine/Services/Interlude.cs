namespace Duskfable.Engine.Services;

/// <summary>Something that is shown over the game, which stands still meanwhile and hears no key. Escape leaves it.</summary>
public abstract class Interlude : Component
{
    private bool _wasSeen;

    /// <summary>Told once when it is gone, with true when it was seen to its end. A scene that changes underneath takes it away, too.</summary>
    internal Action<bool>? Over { get; set; }

    public void Leave() => Entity.Destroy();

    protected internal override void Started() => Time.Covered = Input.Covered = true;

    protected internal override void Frame()
    {
        if (Input.LeavesCover)
            Leave();
    }

    protected internal override void Destroyed()
    {
        Time.Covered = Input.Covered = false;
        Over?.Invoke(_wasSeen);
    }

    /// <summary>It has come to its end.</summary>
    protected void End()
    {
        _wasSeen = true;
        Entity.Destroy();
    }
}

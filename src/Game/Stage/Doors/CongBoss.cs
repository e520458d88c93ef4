namespace Duskfable.Game;

/// <summary>The gate ("cổng") of a boss. Once it is armed it closes behind whoever has gone in.</summary>
public class CongBoss : HeroTrigger
{
    private const float RearmSeconds = 2;

    public float TimeToClose = 2;
    /// <summary>Opened, and not yet ready to open again; armed by "Active".</summary>
    internal bool open, active;
    internal Animator anim;

    protected override void Created() => anim = Need<Animator>();

    /// <summary>Put to sleep while it closes, it is never told that it has: whoever comes back must get in.</summary>
    protected override void Enabled()
    {
        if (active)
            TriggerOn();
    }

    protected override void Entered()
    {
        if (open)
            return;
        open = true;
        anim.Set("Open");
        if (active)
            CallLater(nameof(Close), TimeToClose);
    }

    public void Active()
    {
        active = true;
        Close();
    }

    public void Close() => anim.Set("Close");

    /// <summary>Called by the closing movement.</summary>
    public void Closed() => CallLater(nameof(TriggerOn), RearmSeconds);

    public void TriggerOn() => open = false;
}

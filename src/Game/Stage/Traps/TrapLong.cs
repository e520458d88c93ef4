namespace Duskfable.Game;

/// <summary>A trap that drops a cage ("lồng") over the hero. The cage's own movement calls <see cref="TrapBreak"/>.</summary>
public class TrapLong : TrapBayGau
{
    private const float BreakDelay = 0.5f;

    public Entity CaiLong;
    /// <summary>It works once.</summary>
    internal bool used;

    protected override void Snap(Collider other)
    {
        if (used)
            return;
        used = true;
        base.Snap(other);
    }

    protected override void Caught() => CaiLong.Active = true;

    protected override void Hold()
    {
        base.Hold();
        if (Hero.isDieing)
            CallLater(nameof(TrapBreak), BreakDelay);
    }

    public void TrapBreak() => BreakAndGo();
}

namespace Duskfable.Game;

/// <summary>A plant that opens when the hero comes near and attacks as long as it is open. It sleeps while he is far away.</summary>
public abstract class Plant : Component
{
    /// <summary>It is seen, and looks for the hero.</summary>
    internal bool active = true;
    /// <summary>The animator, on a thing of its own which is hidden while the plant sleeps.</summary>
    public Animator anim;
    public int hp;
    /// <summary>Seconds from opening to the first attack.</summary>
    public float firstDelay;
    internal bool closing = true;
    /// <summary>The health that it began with ("chuẩn", standard).</summary>
    internal int hpChuan;

    protected static NinjaMovementScript Hero => NinjaMovementScript.Instance;
    protected static MainEventsLog Stage => MainEventsLog.Instance;

    protected override void Started()
    {
        closing = true;
        hpChuan = hp;
    }

    /// <summary>False while the hero is too far away for it to be seen.</summary>
    protected bool IsAwake()
    {
        var awake = MathF.Abs(Transform.Position.X - Hero.Transform.Position.X) <= HeroWatch.Awake;
        if (awake != active)
        {
            active = awake;
            anim.Entity.Active = awake;
            // Its movements begin anew, closed.
            closing = true;
        }
        return awake;
    }

    protected void Open()
    {
        closing = false;
        anim.Set("Mo");
    }

    protected void Close()
    {
        if (closing)
            return;
        closing = true;
        anim.Set("Dong");
    }
}

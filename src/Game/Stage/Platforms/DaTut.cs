namespace Duskfable.Game;

/// <summary>A stone that sinks ("đá tụt") under whoever stands on it, and comes up again.</summary>
public class DaTut : Component
{
    /// <summary>The hero's height above the stone's middle when he stands on top.</summary>
    private const float OnTop = 1.5f;

    /// <summary>Seconds from the first touch until it sinks and until it rises, and how long the rise takes.</summary>
    public float TimeToFall = 0.6f, TimeToUp = 3, TimeTransform = 0.5f;
    /// <summary>It never rises again.</summary>
    public bool staysDown;
    public Animator anim;
    /// <summary>What the hero stands on.</summary>
    public Collider colli;
    /// <summary>Touched: it will sink.</summary>
    internal bool tg;

    protected override void ContactBegin(Contact contact)
    {
        if (tg || contact.Entity.Tag != GameTags.Player || contact.Entity.Transform.Position.Y <= Transform.Position.Y + OnTop)
            return;
        tg = true;
        CallLater(nameof(FallDown), TimeToFall);
        if (!staysDown)
            CallLater(nameof(Up), TimeToUp);
    }

    public void FallDown()
    {
        anim.Set("Down");
        colli.Running = false;
        AudioPlus.Instance.DaTut(Transform.Position);
    }

    public void Up()
    {
        tg = false;
        anim.Set("Up");
        CallLater(nameof(OK), TimeTransform);
    }

    /// <summary>It carries again.</summary>
    public void OK() => colli.Running = true;
}

namespace Duskfable.Game;

/// <summary>The ground before one who lies in wait: he gets up when the hero steps on it.</summary>
public class LinhXuongPhoTrigger : Component
{
    public Soldier linh;
    /// <summary>He has been woken.</summary>
    internal bool active;

    protected override void Enabled() => active = false;

    protected override void TriggerEnter(Collider other)
    {
        if (active || other.Tag != GameTags.Player)
            return;
        active = true;
        Wake();
    }

    protected virtual void Wake() => linh.Len();
}

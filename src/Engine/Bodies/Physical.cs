namespace Duskfable.Engine.Bodies;

/// <summary>
/// What takes part in physics. Changes only put it on a list; the list is settled before the next step or question to the world,
/// so that ten changes in a row cost one.
/// </summary>
public abstract class Physical : Component
{
    internal Physical? NextFollower;
    internal bool IsQueued;

    /// <summary>The library's body that carries this.</summary>
    internal Carrier? Carrier { get; private protected set; }

    /// <summary>In play: enabled, and not destroyed a moment ago.</summary>
    internal bool IsPresent => IsEnabled && !IsGone;

    /// <summary>Brings the library's world in line with the component.</summary>
    internal abstract void Settle();

    internal void PoseChanged()
    {
        // The solver's own result needs no answer.
        if (Carrier is null || !ReferenceEquals(Carrier, BodyWorld.Writing))
            BodyWorld.Queue(this);
    }

    protected internal override void Enabled()
    {
        NextFollower = Transform.Followers;
        Transform.Followers = this;
        BodyWorld.Queue(this);
    }

    protected internal override void Disabled()
    {
        if (ReferenceEquals(Transform.Followers, this))
            Transform.Followers = NextFollower;
        else
            for (var follower = Transform.Followers; follower is not null; follower = follower.NextFollower)
                if (ReferenceEquals(follower.NextFollower, this))
                    follower.NextFollower = NextFollower;
        NextFollower = null;
        BodyWorld.Queue(this);
    }

    private protected void Change()
    {
        if (IsEnabled)
            BodyWorld.Queue(this);
    }
}

using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Duskfable.Engine.Bodies;

/// <summary>
/// Lets the entity's body swing about a point of another one. It may be made switched off, and connected while the game runs;
/// without another body it does nothing.
/// </summary>
public class Hinge : Component
{
    private RevoluteJoint? _joint;

    public Body? Connected
    {
        get;
        set
        {
            field = value;
            Part();
        }
    }

    /// <summary>In the entity's own units.</summary>
    public Vector2 Anchor { get; set; }

    /// <summary>In the other entity's units; by default the point where both meet when they are joined.</summary>
    public Vector2? ConnectedAnchor { get; set; }

    /// <summary>How far it swings to either side of the pose in which they are joined, in degrees: for elbows and knees.</summary>
    public (float Least, float Most)? Limits { get; set; }

    protected internal override void Enabled() => BodyWorld.Hinges.Add(this);

    protected internal override void Disabled()
    {
        BodyWorld.Hinges.Remove(this);
        Part();
    }

    /// <summary>Joins the bodies as soon as both are in play.</summary>
    internal void Join()
    {
        if (_joint is { World: not null })
            return;
        if (Connected.Alive()?.Carrier is not { IsIn: true } other || Get<Body>()?.Carrier is not { IsIn: true } own)
            return;

        var place = Transform.ToWorld(Anchor.Deep()).Flat();
        var otherPlace = ConnectedAnchor is { } anchor ? other.Transform.ToWorld(anchor.Deep()).Flat() : place;
        _joint = new RevoluteJoint(other.Rigid, own.Rigid, otherPlace, place, useWorldCoordinates: true);
        if (Limits is var (least, most))
        {
            _joint.SetLimits(MathHelper.ToRadians(least), MathHelper.ToRadians(most));
            _joint.LimitEnabled = true;
        }
        BodyWorld.Solver.Add(_joint);
    }

    private void Part()
    {
        _joint?.World?.Remove(_joint);
        _joint = null;
    }
}

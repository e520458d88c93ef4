namespace Duskfable.Engine.Animation;

/// <summary>
/// Makes a limb of the puppet above a place of its own: the entity goes where the limb's joint goes, and when it is scaled to nothing, the
/// limb is gone.
/// </summary>
public sealed class PuppetLimb : Component
{
    private Puppet? _puppet;
    private bool _isGone;

    public string Limb { get; set; } = "head";

    protected internal override void LateFrame()
    {
        if ((_puppet ??= GetUp<Puppet>()) is not { } puppet)
            return;
        var isGone = Transform.Scale == Vector3.Zero;
        if (isGone != _isGone)
            puppet.Hide(Limb, _isGone = isGone);
        var place = puppet.PlaceOf(Limb);
        Transform.Position = new Vector3(place.X, place.Y, Transform.Position.Z);
    }
}

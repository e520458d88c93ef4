namespace Duskfable.Engine.Animation;

/// <summary>Keeps its entity, which hangs on a puppet's, at the joint of a limb and turned with it: for what the figure wears.</summary>
public sealed class PuppetLink : Component
{
    private Puppet _puppet = null!;

    public string Limb { get; set; } = "";

    protected internal override void Created() => _puppet = GetUp<Puppet>() ?? throw new InvalidOperationException($"{Name} follows a limb, so it belongs on a puppet.");

    /// <summary>After the animators, which pose the limbs.</summary>
    protected internal override void LateFrame()
    {
        Transform.Position = _puppet.PlaceOf(Limb).Deep(Transform.Position.Z);
        Transform.LocalAngles = new Vector3(0, 0, -_puppet.TurnOf(Limb));
    }
}

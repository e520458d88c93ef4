namespace Duskfable.Game;

/// <summary>Spikes on which a corpse stays hanging.</summary>
public class DinhBay : Component
{
    private const float Radius = 1;
    private const float Delay = 0.04f;

    private static readonly List<Collider> Around = [];

    public Transform connectPoint;
    public bool active;

    protected override void ContactBegin(Contact contact) => Pierce(contact.Collider);
    protected override void TriggerEnter(Collider other) => Pierce(other);

    /// <summary>Pins the limbs of the ragdoll ("dính").</summary>
    public void DinhRagdollVaoDay()
    {
        Log.Info("ddm");
        active = false;
        Physics.CircleAll(connectPoint.Position.Flat(), Radius, Around);
        foreach (var limb in Around)
            limb.Entity.Send("DinhVaoDay", connectPoint);
    }

    private void Pierce(Collider other)
    {
        if (active || other.Tag != GameTags.Player)
            return;
        active = true;
        CallLater(nameof(DinhRagdollVaoDay), Delay);
    }
}

namespace Duskfable.Content;

/// <summary>Two moon gates: the second stands where a map wants it, and both light up when somebody steps through.</summary>
public sealed class PadPair : Component
{
    public Transform second = null!;
    public ParticleSystem[] lights = [];
    /// <summary>The second one's place on the ground; without it the two stand a little apart.</summary>
    public Transform? end;

    private TeleportManager _way = null!;
    private float _locked;

    protected override void Created()
    {
        _way = Need<TeleportManager>();
        if (end != null)
            second.Position = end.Position;
    }

    protected override void LateFrame()
    {
        if (_way.teleTimer > _locked)
            SendOff();
        _locked = _way.teleTimer;
    }

    private void SendOff()
    {
        Need<Noises>().Make("moon-gate");
        foreach (var light in lights)
            light.Play();
        // Who dashes in leaves no streak between the two.
        foreach (var trail in NinjaMovementScript.Instance.Entity.GetAllDown<LineRenderer>())
            trail.Clear();
    }
}

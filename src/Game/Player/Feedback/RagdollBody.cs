namespace Duskfable.Game;

/// <summary>A limb of a corpse that a trap may nail fast.</summary>
public class RagdollBody : Component
{
    /// <summary>Switched off until a nail holds the limb.</summary>
    public Hinge hiJoin;
    internal bool active;

    /// <summary>Nailed to a trap's point ("dính vào đây", stick here).</summary>
    public void DinhVaoDay(Transform tar)
    {
        Log.Info("aaaa");
        if (active)
            return;
        active = true;
        hiJoin.Running = true;
        // Other limbs may hang there already.
        var nail = tar.Get<Body>() ?? tar.Entity.Add(new Body());
        nail.Kind = BodyKind.Kinematic;
        hiJoin.Connected = nail;
    }
}

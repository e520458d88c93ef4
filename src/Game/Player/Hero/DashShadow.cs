namespace Duskfable.Game;

/// <summary>The shadow that a dash leaves where it began, on whatever stands or moves there, and the icon that offers the way back to it.</summary>
internal sealed class DashShadow
{
    public bool IsThere { get; private set; }
    public Vector3 LeftAt { get; private set; }
    /// <summary>The game time at which the shadow is gone.</summary>
    public float GoneFrom { get; private set; }
    /// <summary>What it rides on, and how far from that it stands.</summary>
    public Entity? Ground { get; private set; }
    public Vector3 Offset { get; private set; }
    /// <summary>Made once, and shown again.</summary>
    public Entity? Marker { get; private set; }
    public bool IsOffered { get; private set; }

    public Vector3 Place => Ground.Alive() is { ActiveInScene: true } ground ? ground.Transform.Position + Offset : LeftAt;

    public void Leave(Vector3 place, float seconds, Entity? ground)
    {
        IsThere = true;
        GoneFrom = Time.Now + seconds;
        LeftAt = place;
        Ground = ground;
        if (ground != null)
            Offset = place - ground.Transform.Position;
    }

    /// <summary>Facing is 1 to the right, -1 to the left.</summary>
    public void Show(Entity template, int facing)
    {
        if (Marker == null)
            Marker = Scene.Copy(template, LeftAt, Quaternion.Identity);
        var marker = Marker!.Transform;
        marker.Scale = marker.Scale with { X = MathF.Abs(marker.Scale.X) * facing };
        marker.Position = LeftAt;
        // It appears anew.
        Marker.Active = false;
        Marker.Active = true;
    }

    public void Follow()
    {
        if (Marker.Alive() is { Active: true } marker)
            marker.Transform.Position = Place;
    }

    public void Remove()
    {
        IsThere = false;
        Ground = null;
        Optional.Set(Marker, false);
    }

    public void Offer(bool offered, Entity? icon)
    {
        if (IsOffered == offered)
            return;
        IsOffered = offered;
        Optional.Set(icon, offered);
    }
}

namespace Duskfable.Game;

/// <summary>The shadow that a dash leaves where it began, on whatever stands or moves there, and the icon that offers the way back to it.</summary>
internal sealed class DashShadow
{
    private Vector3 _leftAt;
    /// <summary>What it rides on, and how far from that it stands.</summary>
    private Entity? _ground;
    private Vector3 _offset;
    /// <summary>Made once, and shown again.</summary>
    private Entity? _marker;

    public bool IsThere { get; private set; }
    /// <summary>The game time at which the shadow is gone.</summary>
    public float GoneFrom { get; private set; }
    public bool IsOffered { get; private set; }

    public Vector3 Place => _ground.Alive() is { ActiveInScene: true } ground ? ground.Transform.Position + _offset : _leftAt;

    public void Leave(Vector3 place, float seconds, Entity? ground)
    {
        IsThere = true;
        GoneFrom = Time.Now + seconds;
        _leftAt = place;
        _ground = ground;
        if (ground != null)
            _offset = place - ground.Transform.Position;
    }

    /// <summary>Facing is 1 to the right, -1 to the left.</summary>
    public void Show(Entity template, int facing)
    {
        if (_marker == null)
            _marker = Scene.Copy(template, _leftAt, Quaternion.Identity);
        var marker = _marker!.Transform;
        marker.Scale = marker.Scale with { X = MathF.Abs(marker.Scale.X) * facing };
        marker.Position = _leftAt;
        // It appears anew.
        _marker.Active = false;
        _marker.Active = true;
    }

    public void Follow()
    {
        if (_marker.Alive() is { Active: true } marker)
            marker.Transform.Position = Place;
    }

    public void Remove()
    {
        IsThere = false;
        _ground = null;
        Optional.Set(_marker, false);
    }

    public void Offer(bool offered, Entity? icon)
    {
        if (IsOffered == offered)
            return;
        IsOffered = offered;
        Optional.Set(icon, offered);
    }
}

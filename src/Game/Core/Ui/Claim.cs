namespace Duskfable.Game;

/// <summary>Something to take, once. When it is taken, a red seal is stamped in the place of its button.</summary>
public class Claim : Component
{
    private const float StampFrom = 1.6f;
    private const float StampSeconds = 0.12f;

    public Entity button;
    public Transform seal;

    private Glide _stamp;

    /// <summary>Shows at once how it stands.</summary>
    public void Show(bool taken)
    {
        button.Active = !taken;
        seal.Entity.Active = taken;
        _stamp.Jump(1);
        seal.Scale = Vector3.One;
    }

    /// <summary>It has just been taken.</summary>
    public void Stamp()
    {
        Show(taken: true);
        _stamp.Jump(StampFrom);
        _stamp.To(1, StampSeconds, Ease.InCubic);
    }

    protected override void Frame()
    {
        if (_stamp.Advance())
            seal.Scale = new Vector3(_stamp.Value, _stamp.Value, 1);
    }
}

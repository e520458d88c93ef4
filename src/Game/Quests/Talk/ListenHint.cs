namespace Duskfable.Game;

/// <summary>Says which key lets somebody speak who has more to say than fits in passing.</summary>
public class ListenHint : Component
{
    public static ListenHint Instance;

    public Entity hint;

    private int _wantedAt = -1;

    protected override void Created() => Instance = this;

    protected override void LateFrame() => hint.Active = Time.FrameIndex - _wantedAt <= 1;

    protected override void Destroyed()
    {
        if (ReferenceEquals(Instance, this))
            Instance = null!;
    }

    /// <summary>Shown as long as somebody wants it in each frame. True when the player has pressed the key.</summary>
    public bool Asks()
    {
        if (MenuKeys.AnyOpen || !MainEventsLog.Instance.HasControl)
            return false;
        _wantedAt = Time.FrameIndex;
        return Input.Pressed(Keys.Enter);
    }
}

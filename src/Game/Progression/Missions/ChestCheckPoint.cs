namespace Duskfable.Game;

/// <summary>One of the chests along the points. It hops when it can be opened; the others tell what belongs in them.</summary>
public class ChestCheckPoint : Component
{
    private const float HopsEach = 1.6f;
    private const float HopSeconds = 0.45f;
    private const float HopHeight = 14;
    private const float Tilt = 5;

    public TrackStop stop;
    public RectTransform chestIcon;
    public Entity closed, open;

    private bool _calls;

    public void Show(bool isReached, bool isTaken)
    {
        stop.Show(isReached, isTaken);
        closed.Active = !isTaken;
        open.Active = isTaken;
        _calls = isReached && !isTaken;
        Stand(0);
    }

    protected override void Frame()
    {
        if (_calls)
            Stand(Math.Min(1, Time.RealNow % HopsEach / HopSeconds));
    }

    /// <summary>Somewhere in a hop: 0 and 1 on the ground.</summary>
    private void Stand(float passed)
    {
        chestIcon.AnchoredPosition = new Vector2(0, HopHeight * MathF.Sin(MathF.PI * passed));
        chestIcon.LocalAngles = new Vector3(0, 0, Tilt * MathF.Sin(MathF.Tau * passed));
    }
}

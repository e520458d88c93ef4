namespace Duskfable.Game;

/// <summary>A long bar with stops at equal distances. Its value rolls to where the player has come.</summary>
public class Track : Component
{
    private const float RollSeconds = 0.4f;

    public Image filled;
    public TrackStop[] stops = [];

    private Glide _roll;

    /// <summary>0 to 1.</summary>
    public float Value
    {
        get => _roll.Target;
        set => _roll.To(Math.Clamp(value, 0, 1), RollSeconds);
    }

    protected override void Enabled()
    {
        _roll.Jump(_roll.Target);
        filled.Fill = _roll.Value;
    }

    protected override void Frame()
    {
        if (_roll.Advance())
            filled.Fill = _roll.Value;
    }
}

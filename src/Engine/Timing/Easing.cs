namespace Duskfable.Engine.Timing;

/// <summary>The shapes of <see cref="Ease"/>.</summary>
public static class Easing
{
    private const float Overshoot = 1.70158f;

    /// <summary>
    /// How far a change has come after a part of its time, both from 0 to 1; <see cref="Ease.OutBack"/> goes a little beyond.
    /// </summary>
    public static float At(this Ease ease, float part)
    {
        var left = 1 - part;
        return ease switch
        {
            Ease.In => part * part,
            Ease.Out => 1 - left * left,
            Ease.InOut => part < 0.5f ? 2 * part * part : 1 - 2 * left * left,
            Ease.InCubic => part * part * part,
            Ease.OutCubic => 1 - left * left * left,
            Ease.OutBack => 1 - left * left * ((Overshoot + 1) * left - Overshoot),
            _ => part,
        };
    }
}

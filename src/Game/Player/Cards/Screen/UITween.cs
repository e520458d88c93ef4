namespace Duskfable.Game;

/// <summary>
/// Changes in real time, for screens over a game that stands still. A longer one holds shorter ones:
/// <code>foreach (var frame in UITween.Run(0.2f, UITween.OutCubic, Fade)) yield return frame;</code>
/// </summary>
public static class UITween
{
    /// <summary>Hands each frame's eased share to a step; the last one is that of 1.</summary>
    public static IEnumerable<Wait> Run(float duration, Func<float, float> ease, Action<float> step)
    {
        for (var elapsed = 0f; elapsed < duration;)
        {
            elapsed += Time.RealDelta;
            step(ease(MathHelper.Clamp(elapsed / duration, 0, 1)));
            yield return Duskfable.Engine.Timing.Wait.Frame;
        }
        step(ease(1));
    }

    public static IEnumerable<Wait> Wait(float seconds)
    {
        if (seconds > 0)
            yield return Duskfable.Engine.Timing.Wait.RealSeconds(seconds);
    }

    /// <summary>Runs one by itself, on this component.</summary>
    public static Routine Play(this Component owner, IEnumerable<Wait> sequence) => owner.Run(sequence.GetEnumerator());

    public static float Linear(float t) => t;
    public static float InQuad(float t) => t * t;
    public static float OutCubic(float t) => Ease.OutCubic.At(t);
    public static float InOutSine(float t) => (1 - MathF.Cos(MathF.PI * t)) / 2;

    /// <summary>Rises past 1 and settles back.</summary>
    public static float OutBack(float t, float overshoot)
    {
        var left = t - 1;
        return 1 + left * left * ((overshoot + 1) * left + overshoot);
    }
}

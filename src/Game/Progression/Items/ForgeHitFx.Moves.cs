/*
 * Supplies the tweens, the starting pose and the small setters from which Sequence builds the
 * blow. Start runs each tween beside Sequence, which keeps its own waits, so several can overlap.
 * Restart calls StopAll and Sequence then calls ResetVisuals, so that a new play doesn't begin
 * from a half-finished pose.
 */
namespace Duskfable.Game;

/// <summary>How the parts of the blow move.</summary>
public partial class ForgeHitFx
{
    private static readonly Vector3 Squashed = new(1.04f, 0.95f, 1);

    /// <summary>Moves something beside the sequence.</summary>
    private void Start(float duration, Ease ease, Action<float> step) => Run(Tween(duration, ease, step));

    private static IEnumerator<Wait> Tween(float duration, Ease ease, Action<float> step)
    {
        for (var passed = Time.RealDelta; passed < duration; passed += Time.RealDelta)
        {
            step(ease.At(passed / duration));
            yield return Wait.Frame;
        }
        // The loop ends before the full duration is reached, so this lands exactly on the end
        // value; a duration of 0 comes straight here.
        step(1);
    }

    private void ResetVisuals()
    {
        _group.Alpha = 1;
        _group.BlocksTouches = blockInput;
        background?.CatchesTouches = blockInput;
        SetAlpha(background, 0);
        stageGroup?.Alpha = 0;
        stage?.AnchoredPosition = _stageHome;
        stage?.Scale = Flat(StageFrom);
        anvil?.Scale = Vector3.One;
        SetHammer(RestAngle);
        foreach (var light in new[] { flash, shockwave, starFlash, screenFlash, anvilHeat })
            SetAlpha(light, 0);
        sparks?.Clear();
        embers?.Clear();
    }

    private void Shake(float passed)
    {
        // Fades with the square: halfway 0.25 is left, so a strength of 22 counts as 5.5, and at 1
        // the stage is exactly home.
        var left = (1 - passed) * (1 - passed);
        stage?.AnchoredPosition = _stageHome + Rng.InDisc() * shakeStrength * left;
    }

    private void SetHammer(float degrees) => hammer?.LocalAngles = new Vector3(0, 0, degrees);

    private static void Spread(Image? light, float size, float alpha, float degrees = 0)
    {
        SetAlpha(light, alpha);
        light?.Transform.Scale = Flat(size);
        light?.Transform.LocalAngles = new Vector3(0, 0, degrees);
    }

    private static void SetAlpha(Image? image, float alpha) => image?.Colour = new Color(new Color(image.Colour, 1f), alpha);

    private static Vector3 Flat(float size) => new(size, size, 1);

    private void PlayClip(AudioClip? clip, float gain)
    {
        if (!playSound || clip is null || audioSource is null)
            return;
        // Read anew for each clip; without an AudioManager it is 1.
        audioSource.Volume = AudioManager.Instance?.InterfaceVolume ?? 1;
        audioSource.PlayOnce(clip, volume * gain);
    }
}

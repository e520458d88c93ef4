/*
 * Drives a burst graphic from 0 towards 1 in real time and shows its root only meanwhile.
 * PlayImpact replaces a burst that is still running, and HideImmediate breaks one off, as also
 * happens on creation and on disabling.
 */
namespace Duskfable.Game;

/// <summary>Plays the light of a landing card.</summary>
public class AbilityCardImpactVFX : Component
{
    /// <summary>Shown while the light plays.</summary>
    public Entity? contactRoot;
    public AbilityCardBurstGraphic? perimeterBurst;
    public float duration = 0.24f;

    private Routine? _burst;

    public bool IsPlaying => _burst is { Done: false };

    protected override void Created() => HideImmediate();
    protected override void Disabled() => HideImmediate();

    public void PlayImpact(float strength)
    {
        if (!Entity.ActiveInScene || contactRoot == null || perimeterBurst == null)
            return;
        // Two routines would both set the graphic, and the first to end would hide the root under
        // the second.
        Stop(_burst);
        strength = MathHelper.Clamp(strength, 0, 1);
        // Set before the root is shown, so that the last state of an earlier burst does not flash
        // up.
        perimeterBurst.SetBurst(0, strength);
        contactRoot.Active = true;
        _burst = Run(Burst(strength));
    }

    public void HideImmediate()
    {
        Stop(_burst);
        _burst = null;
        if (contactRoot != null)
            contactRoot.Active = false;
    }

    private IEnumerator<Wait> Burst(float strength)
    {
        for (var elapsed = 0f; elapsed < duration; elapsed += Time.RealDelta)
        {
            perimeterBurst!.SetBurst(elapsed / duration, strength);
            yield return Wait.Frame;
        }
        contactRoot!.Active = false;
    }
}

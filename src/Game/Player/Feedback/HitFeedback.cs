namespace Duskfable.Game;

/// <summary>A red flash over the whole screen and a light shake whenever the hero is hurt. It fades in real time, also over a paused game.</summary>
public class HitFeedback : Component
{
    private const float ShortestFade = 0.0001f;
    /// <summary>The share of his health below which the hero is near death.</summary>
    private const float NearDeath = 0.25f;
    /// <summary>The share of his health that a great loss takes.</summary>
    private const float GreatLoss = 0.4f;
    /// <summary>For a scratch the frame reaches so far beyond the screen.</summary>
    private const float SizeOfScratch = 1.15f;

    public static HitFeedback Instance { get => field.Alive()!; private set; }

    public Image? screenFlash;
    public float flashPeakAlpha = 0.4f, flashAlphaClamp = 0.6f;
    /// <summary>Seconds, of which this share is held; the fade takes longer than the rest by the extra share.</summary>
    public float flashDuration = 0.8f, flashHoldFraction = 0.5f, flashFadeExtraRatio = 0.4f;
    public Color flashBaseColor = new(255, 0, 0, 0);

    public bool flashActive;
    public float flashAlphaCurrent;
    /// <summary>Moments of real time.</summary>
    public float flashHoldUntil, flashFadeEnd;

    protected override void Created() => Instance = this;

    protected override void Frame()
    {
        if (flashActive)
            Fade(Time.RealNow);
    }

    protected override void Disabled() => EndFlash();

    /// <summary>The hero was hit.</summary>
    public void HitEffect(Vector2 hitPos)
    {
        if (screenFlash != null)
            screenFlash.Transform.Scale = new Vector3(Size(), Size(), 1);
        TriggerFlash(flashPeakAlpha, flashDuration, flashHoldFraction, flashFadeExtraRatio);
        MainEventsLog.Instance.effController.RungDat(Shakes.VeryLight);
    }

    /// <summary>A scratch shows in the corners only; a great loss, and whatever he suffers near death, frames the whole screen.</summary>
    private static float Size()
    {
        if (NinjaMovementScript.Instance is not { } hero)
            return 1;
        float lost = (float)hero.lastLoss / hero.WholeHp, left = (float)hero.currentHp / hero.WholeHp;
        var weight = left < NearDeath ? 1 : MathF.Min(lost / GreatLoss, 1);
        return MathHelper.Lerp(SizeOfScratch, 1, weight);
    }

    /// <summary>A new flash makes a running one longer and brighter, never shorter.</summary>
    public void TriggerFlash(float peakAlpha, float baseDuration, float holdFrac, float extraFadeRatio)
    {
        if (screenFlash == null)
            return;
        flashActive = true;
        var holdEnd = Time.RealNow + MathF.Max(Math.Clamp(holdFrac, 0, 1) * baseDuration, 0);
        var fade = (MathF.Max(extraFadeRatio, 0) + 1) * baseDuration;
        flashHoldUntil = MathF.Max(flashHoldUntil, holdEnd);
        flashFadeEnd = MathF.Max(flashFadeEnd, holdEnd + MathF.Max(fade, ShortestFade));
        flashAlphaCurrent = MathF.Min(Math.Clamp(MathF.Max(peakAlpha, flashAlphaCurrent), 0, 1), flashAlphaClamp);
        Show();
    }

    private void Fade(float now)
    {
        if (now >= flashFadeEnd)
        {
            EndFlash();
            return;
        }
        if (now >= flashHoldUntil)
        {
            var part = Math.Clamp((now - flashHoldUntil) / MathF.Max(flashFadeEnd - flashHoldUntil, ShortestFade), 0, 1);
            // So much is left after a sixtieth of a second.
            var left = 1 - part * part * (3 - 2 * part);
            flashAlphaCurrent = Math.Clamp(flashAlphaCurrent * MathF.Pow(left, Time.RealDelta * 60), 0, 1);
        }
        Show();
    }

    private void EndFlash()
    {
        flashActive = false;
        flashAlphaCurrent = 0;
        Show();
    }

    private void Show()
    {
        if (screenFlash == null)
            return;
        screenFlash.Colour = new Color(flashBaseColor, flashAlphaCurrent);
        screenFlash.Entity.Active = flashActive;
    }
}

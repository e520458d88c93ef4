namespace Duskfable.Game;

/// <summary>How a card moves and shines. All of it in real time, while the game stands still.</summary>
public partial class CardView
{
    private const float EnterFrom = -900;
    private const float EnterTilt = -8;
    private const float FlipSwell = 0.12f;
    private const float SpinSwell = 0.1f;
    private const float SelectedScale = 1.15f;
    private const float SelectSeconds = 0.2f;
    private const float DismissDrop = -140;
    private const float DismissScale = 0.9f;
    private const float DismissSeconds = 0.15f;

    // ---- run by the screen ----

    public IEnumerable<Wait> PlayEnter(float delay)
    {
        Enter(0);
        foreach (var pause in UITween.Wait(delay))
            yield return pause;

        Sfx?.PlayCardEnter();
        foreach (var frame in UITween.Run(enterDuration, t => UITween.OutBack(t, 1.2f), Enter))
            yield return frame;

        void Enter(float share)
        {
            _rect.AnchoredPosition = _home + new Vector2(0, EnterFrom * (1 - share));
            Tilt(_rect, EnterTilt * (1 - share));
            _group.Alpha = Clamped(2 * share);
        }
    }

    /// <summary>Shows what the card is; it asks for the face when it stands on its edge.</summary>
    public IEnumerable<Wait> FlipToFront(Func<CardInfo>? pullData)
    {
        Sfx?.PlayTarvo();
        foreach (var frame in UITween.Run(flipHalfDuration, UITween.InQuad, share => SetTurn(90 * share, 1 + FlipSwell * share)))
            yield return frame;

        if (pullData is not null)
            SetData(pullData());
        Turn(faceUp: true);
        Reveal();
        foreach (var frame in UITween.Run(flipSettleDuration, t => UITween.OutBack(t, 2), Settle))
            yield return frame;

        PlayRevealFx();

        void Settle(float share) => SetTurn(90 * share - 90, 1 + FlipSwell * (1 - share));
    }

    /// <summary>Turns the card once around; what it shows changes while the back is up.</summary>
    public IEnumerable<Wait> SpinReroll(Func<CardInfo> pullData)
    {
        StopHover();
        _rect.Scale = Vector3.One;
        idleSparkle.Emitting = false;
        AnimateGlow(0, 0.1f);
        Sfx?.PlayRerollSpin();
        var swapped = false;
        foreach (var frame in UITween.Run(rerollSpinDuration, UITween.InOutSine, Spin))
            yield return frame;

        Swap();
        SetTurn(0, 1);
        Reveal();
        PlayRevealFx();

        void Spin(float share)
        {
            var angle = 360 * share;
            var showsBack = angle is > 90 and < 270;
            if (showsBack)
                Swap();
            Turn(!showsBack);
            SetTurn(angle, 1 + SpinSwell * MathF.Sin(MathF.PI * share));
        }

        void Swap()
        {
            if (swapped)
                return;
            swapped = true;
            SetData(pullData());
        }
    }

    public IEnumerable<Wait> PlaySelected()
    {
        Interactable = false;
        StopHover();
        Flash(0.9f, 0.25f);
        selectBurst.Play();
        Sfx?.PlaySelect();
        PlayShine(0.25f);
        AnimateGlow(1, 0.15f);
        var from = _rect.Scale.X;
        foreach (var frame in UITween.Run(SelectSeconds, t => UITween.OutBack(t, 2.5f), Grow))
            yield return frame;

        void Grow(float share) => SetScale(from + (SelectedScale - from) * share);
    }

    public IEnumerable<Wait> PlayDismiss(float delay)
    {
        Interactable = false;
        StopHover();
        idleSparkle.Emitting = false;
        foreach (var pause in UITween.Wait(delay))
            yield return pause;

        Sfx?.PlayDismiss();
        var place = _rect.AnchoredPosition;
        var scale = _rect.Scale.X;
        foreach (var frame in UITween.Run(DismissSeconds, UITween.InQuad, Drop))
            yield return frame;

        void Drop(float share)
        {
            _rect.AnchoredPosition = place + new Vector2(0, DismissDrop * share);
            SetScale(MathHelper.Lerp(scale, DismissScale, share));
            _group.Alpha = 1 - share;
        }
    }

    // ---- the card's own light ----

    private void Reveal()
    {
        IsFaceUp = true;
        Flash(1, 0.2f);
        revealBurst.Play();
        Sfx?.PlayReveal();
    }

    public void PlayRevealFx()
    {
        PlayShine(0.3f);
        AnimateGlow(1, 0.1f, restGlowAlpha);
        idleSparkle.Play();
    }

    public void PlayShine(float duration)
    {
        if (shine?.Material is not { } band)
            return;
        Stop(_shine);
        _shine = this.Play(UITween.Run(duration, UITween.InOutSine, share => band.Set(ShinePosition, -0.4f + 2.4f * share)));
    }

    /// <summary>Fades the light to one strength, and on to another one if it is given.</summary>
    public void AnimateGlow(float target, float duration, float? then = null)
    {
        Stop(_glow);
        _glow = this.Play(Glow(target, duration, then));
    }

    private IEnumerable<Wait> Glow(float target, float duration, float? then)
    {
        var from = glow.Colour.A / 255f;
        foreach (var frame in UITween.Run(duration, UITween.OutCubic, share => SetAlpha(glow, MathHelper.Lerp(from, target, share))))
            yield return frame;
        if (then is not { } rest)
            yield break;
        foreach (var frame in UITween.Run(0.3f, UITween.InOutSine, share => SetAlpha(glow, MathHelper.Lerp(target, rest, share))))
            yield return frame;
    }

    public void AnimateHover(float target)
    {
        StopHover();
        var from = _rect.Scale.X;
        _hover = this.Play(UITween.Run(0.1f, UITween.OutCubic, share => SetScale(MathHelper.Lerp(from, target, share))));
    }

    public void StopHover() => Stop(_hover);

    private void Flash(float alpha, float seconds)
    {
        SetAlpha(flash, alpha);
        this.Play(FadeFlash(seconds));
    }

    public IEnumerable<Wait> FadeFlash(float duration)
    {
        var from = flash.Colour.A / 255f;
        return UITween.Run(duration, UITween.OutCubic, share => SetAlpha(flash, from * (1 - share)));
    }

    // ---- poses ----

    private void SetScale(float scale) => _rect.Scale = new Vector3(scale, scale, 1);

    private void SetTurn(float degrees, float scale)
    {
        flipRoot.LocalAngles = new Vector3(0, degrees, 0);
        flipRoot.Scale = new Vector3(scale, scale, 1);
    }

    private static void Tilt(RectTransform rect, float degrees) => rect.LocalAngles = new Vector3(0, 0, degrees);

    private static float Clamped(float share) => MathHelper.Clamp(share, 0, 1);
}

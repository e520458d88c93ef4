/*
 * Animates one card with a back and a front. PlayReveal and Reroll share TurnAndLand, and Select
 * runs ShowChoice; Start sets IsAnimating and the sequence clears it near its end, which keeps
 * these methods from starting a second motion over the first. New content waits in _pending until
 * a turn can hide the exchange, so SetContentForRoll has to come before the turn. Halt breaks off
 * what runs and resets the flags and lights that the sequence would have reset itself.
 */
namespace Duskfable.Game;

/// <summary>One card of the showcase: it lifts, turns over, drops and settles, and can be chosen.</summary>
public class AbilityCardMotion : Component
{
    private const float SelectedGlow = 0.055f;
    private const float SelectedImpact = 0.95f;
    private const float Shiver = 1.8f;

    /// <summary>What is scaled and lifted, and within it what turns.</summary>
    public RectTransform motionRoot, flipRoot;
    public Group canvasGroup;
    public Entity frontFace, backFace;
    public Image glowImage, artworkImage;
    public Label abilityNameText, abilityDescriptionText;
    public AbilityCardImpactVFX impactVfx;
    public AbilityCardSfx soundEffects;
    /// <summary>The card's place, which detunes its sounds.</summary>
    public int soundIndex;

    public float liftDuration = 0.06f, revealFlipDuration = 0.26f, rerollDuration = 0.34f;
    public float dropDuration = 0.06f, settleDuration = 0.05f, selectDuration = 0.08f;
    public float raisedScale = 1.06f, liftHeight = 18;

    /// <summary>Raised when the choice has been shown.</summary>
    public EventList<AbilityCardMotion> OnSelected = new();
    public event Action<AbilityCardMotion>? SelectionStarted;

    /// <summary>
    /// _pending is null when nothing waits. Setting content twice before a turn keeps the second,
    /// and Apply moves it to _displayed.
    /// </summary>
    private AbilityCardVariant? _displayed, _pending;
    private Routine? _motion;
    private bool _interactable = true;

    public bool IsFront { get; private set; }
    public bool IsAnimating { get; private set; }
    public bool IsSelected { get; private set; }
    public bool IsInteractable => _interactable && !IsAnimating && IsFront && !IsSelected;
    public AbilityCardVariant SelectedAbility => _displayed ?? Captured();

    protected override void Created()
    {
        Get<Button>()?.Clicked.Add(Select);
        // Reads what the labels and the image already hold, so that SelectedAbility has an answer
        // before the first Apply.
        _displayed = Captured();
        PrepareForReveal();
    }

    protected override void Disabled()
    {
        Halt();
        SetPose(1, 0);
    }

    public void SetInteractable(bool value) => _interactable = value;

    /// <summary>Its back up, at rest.</summary>
    public void PrepareForReveal()
    {
        // Comes first, or a running sequence would go on moving the card. Content that waits in
        // _pending is kept and appears at the next reveal.
        Halt();
        ShowFace(front: false);
        Turn(180);
        SetPose(1, 0);
        canvasGroup.Alpha = 1;
    }

    /// <summary>What it shows after its next turn.</summary>
    public void SetContentForRoll(string? name, Sprite? image, string? description) =>
        _pending = new AbilityCardVariant { abilityName = name ?? "", abilityDescription = description ?? "", artwork = image };

    public void PlayReveal(float delay)
    {
        if (Entity.ActiveInScene && !IsAnimating)
            Start(TurnAndLand(reveal: true, MathF.Max(0, delay)));
    }

    public void Reroll()
    {
        // A card that lies face down needs PlayReveal instead. A chosen card may be rolled again,
        // which is why the choice is cleared below.
        if (!Entity.ActiveInScene || IsAnimating || !IsFront)
            return;
        IsSelected = false;
        Start(TurnAndLand(reveal: false, 0));
    }

    public void Select()
    {
        if (!Entity.ActiveInScene || !IsInteractable)
            return;
        IsSelected = true;
        // Both flags are set before the event, so that listeners already find the card busy and a
        // Reroll from one of them is refused.
        IsAnimating = true;
        SelectionStarted?.Invoke(this);
        Start(ShowChoice());
    }

    // ---- sequences ----

    private IEnumerable<Wait> ShowChoice()
    {
        var from = motionRoot.Scale.X;
        foreach (var frame in UITween.Run(selectDuration, EaseOutCubic, share => SetPose(MathHelper.Lerp(from, raisedScale, share), 0)))
            yield return frame;

        SetGlowAlpha(SelectedGlow);
        impactVfx.PlayImpact(SelectedImpact);
        soundEffects.PlaySelect();
        // Cleared before the event is raised, so that a listener may reroll the card at once.
        // IsSelected and the raised scale remain until then.
        IsAnimating = false;
        OnSelected.Raise(this);
    }

    private IEnumerable<Wait> TurnAndLand(bool reveal, float delay)
    {
        impactVfx.HideImmediate();
        if (reveal)
        {
            ShowFace(front: false);
            Turn(180);
        }
        foreach (var pause in UITween.Wait(delay))
            yield return pause;

        // Starts from the present scale, as a card that was chosen is still at raisedScale and
        // would otherwise jump.
        var from = motionRoot.Scale.X;
        foreach (var frame in UITween.Run(liftDuration, t => t * t * (3 - 2 * t), Lift))
            yield return frame;
        soundEffects.PlayFlip(soundIndex);

        // Runs linearly because TurnOver eases by itself and needs the plain time to find the
        // middle of the turn.
        foreach (var frame in UITween.Run(reveal ? revealFlipDuration : rerollDuration, UITween.Linear, TurnOver))
            yield return frame;
        // Makes sure of the end state: content applied, front up, and the 360 degrees of a reroll
        // written as 0.
        Apply();
        ShowFace(front: true);
        Turn(0);

        foreach (var frame in UITween.Run(dropDuration, UITween.InQuad, Drop))
            yield return frame;
        impactVfx.PlayImpact(1);
        soundEffects.PlayLand(soundIndex);

        foreach (var frame in UITween.Run(settleDuration, UITween.Linear, Settle))
            yield return frame;
        SetPose(1, 0);
        SetGlowAlpha(0);
        IsAnimating = false;

        void Lift(float share) => SetPose(MathHelper.Lerp(from, raisedScale, share), share * liftHeight);
        void Drop(float share) => SetPose(MathHelper.Lerp(raisedScale, 1, share), (1 - share) * liftHeight);
        // Two full swings sideways that die away: at a time of 0.125 the sine is 1 and the card
        // stands 0.875 * 1.8 = 1.575 to the right. At 1 it is back at 0.
        void Settle(float time) => motionRoot.AnchoredPosition = new Vector2((1 - time) * MathF.Sin(4 * MathF.PI * time) * Shiver, 0);

        void TurnOver(float time)
        {
            var share = EaseInOutCubic(time);
            // A reveal turns from 180 to 0, a reroll all the way round from 0 to 360.
            var angle = reveal ? 180 - 180 * share : 360 * share;
            // A reveal starts with the back up, so it may change the content at once. A reroll
            // waits for the half, at 180 degrees, when the back hides it. As this comes before
            // ShowFace, a long frame that jumps past 270 degrees still shows the new content.
            if (reveal || time >= 0.5f)
                Apply();
            // The faces change where the card stands edge on: at 90 degrees, and for a reroll
            // again at 270.
            ShowFace(angle <= 90 || !reveal && angle >= 270);
            Turn(angle);
        }
    }

    private void Start(IEnumerable<Wait> sequence)
    {
        IsAnimating = true;
        _motion = this.Play(sequence);
    }

    private void Halt()
    {
        // A stopped sequence no longer reaches its closing lines, so the flags, the burst and the
        // glow are reset here.
        Stop(_motion);
        IsAnimating = IsSelected = false;
        impactVfx.HideImmediate();
        SetGlowAlpha(0);
    }

    // ---- what it shows ----

    private AbilityCardVariant Captured() => new()
    {
        abilityName = abilityNameText.Text, abilityDescription = abilityDescriptionText.Text, artwork = artworkImage.Sprite,
    };

    private void Apply()
    {
        // TurnOver calls this on many frames of a turn; after the first that finds content there
        // is nothing left to do.
        if (_pending is null)
            return;
        _displayed = _pending;
        _pending = null;
        abilityNameText.Text = _displayed.abilityName;
        abilityDescriptionText.Text = _displayed.abilityDescription;
        artworkImage.Sprite = _displayed.artwork;
        artworkImage.Entity.Active = _displayed.artwork is not null;
    }

    public void ShowFace(bool front)
    {
        IsFront = front;
        (frontFace.Active, backFace.Active) = (front, !front);
    }

    public void SetPose(float scale, float y)
    {
        motionRoot.Scale = new Vector3(scale, scale, 1);
        motionRoot.AnchoredPosition = new Vector2(0, y);
    }

    public void SetGlowAlpha(float alpha)
    {
        glowImage.Colour = new Color(glowImage.Colour, alpha);
        glowImage.Running = alpha > 0.001f;
    }

    private void Turn(float degrees) => flipRoot.LocalAngles = new Vector3(0, degrees, 0);

    public static float EaseOutCubic(float t) => UITween.OutCubic(t);
    /// <summary>
    /// Slow at both ends and even about the middle: 0.25 gives 0.0625, 0.5 gives 0.5 and 0.75 gives
    /// 0.9375.
    /// </summary>
    public static float EaseInOutCubic(float t) => t < 0.5f ? 4 * t * t * t : 1 - MathF.Pow(2 - 2 * t, 3) / 2;
}

/*
 * Leads a row of cards through its rounds. Enabling subscribes to the cards, lays them face down
 * and begins the reveal; the button begins a reroll. Both go through Begin, which locks cards and
 * button, and through OneAfterTheOther, which unlocks them when the last card has landed. A choice
 * locks the row again: the button comes back once the card has shown it, but the cards wait for
 * the next round.
 */
namespace Duskfable.Game;

/// <summary>
/// Turns a row of cards over, one after the other, lets the player choose one, and rolls the whole row again at a button.
/// </summary>
public class AbilityCardShowcase : Component
{
    private const string RerollText = "REROLL ABILITIES";
    private const string RerollingText = "REROLLING...";

    /// <summary>Some places of the row may be empty.</summary>
    public AbilityCardMotion[] cards = [];
    public Button? rerollAllButton;
    /// <summary>Off, the button leaves the cards alone.</summary>
    public bool bindRerollButton = true;
    public Label? rerollButtonText;
    public Entity? globalFlash;
    public float firstDelay = 0.08f, revealStagger = 0.1f, rerollStagger = 0.1f;
    public EventList<AbilityCardMotion> OnSelected = new();

    private Routine? _sequence;
    /// <summary>
    /// _selectionPending lasts from the click until the card has shown the choice; _choiceMade
    /// lasts until the next Begin.
    /// </summary>
    private bool _selectionPending, _choiceMade;

    public bool IsBusy { get; private set; }

    protected override void Enabled()
    {
        rerollAllButton?.Clicked.Add(HandleRerollButton);
        if (globalFlash != null)
            globalFlash.Active = false;
        foreach (var card in Present)
        {
            card.SelectionStarted += OnSelectionStarted;
            card.OnSelected.Add(OnCardSelected);
            // Follows the subscriptions and comes before Begin, so that the reveal finds the cards
            // at rest with their backs up.
            card.PrepareForReveal();
        }
        _selectionPending = false;
        Begin(RerollText, Reveal());
    }

    protected override void Disabled()
    {
        rerollAllButton?.Clicked.Remove(HandleRerollButton);
        // Stopped before the cards are reset, or it could start further ones. As it then never
        // reaches its own end, IsBusy is cleared below.
        Stop(_sequence);
        foreach (var card in Present)
        {
            card.SelectionStarted -= OnSelectionStarted;
            card.OnSelected.Remove(OnCardSelected);
            card.SetInteractable(false);
            card.PrepareForReveal();
        }
        IsBusy = _selectionPending = false;
        SetUsable(false);
    }

    public void HandleRerollButton()
    {
        if (bindRerollButton)
            RerollAll();
    }

    public void RerollAll()
    {
        // Asks for all of this itself, as callers can get here without the button. A card may also
        // be moving on its own account.
        if (Entity.ActiveInScene && !IsBusy && !_selectionPending && cards.Length > 0 && !AnyMoves())
            Begin(RerollingText, RollAll());
    }

    // ---- sequences ----

    private void Begin(string text, IEnumerator<Wait> sequence)
    {
        // Locked before the sequence starts, so that no click can slip in between its first steps.
        IsBusy = true;
        _choiceMade = false;
        SetInteractable(false);
        SetUsable(false);
        SetText(text);
        _sequence = Run(sequence);
    }

    private IEnumerator<Wait> Reveal()
    {
        yield return Wait.Frame;
        yield return Wait.RealSeconds(firstDelay);
        foreach (var frame in OneAfterTheOther(revealStagger, card => card.PlayReveal(0)))
            yield return frame;
    }

    private IEnumerator<Wait> RollAll()
    {
        foreach (var frame in OneAfterTheOther(rerollStagger, card => card.Reroll()))
            yield return frame;
    }

    private IEnumerable<Wait> OneAfterTheOther(float stagger, Action<AbilityCardMotion> play)
    {
        for (var i = 0; i < cards.Length; i++)
        {
            // An empty or inactive place is passed over but still takes its pause, so the others
            // keep their rhythm. Four places at 0.1 start at about 0, 0.1, 0.2 and 0.3 seconds.
            if (cards[i].Alive() is { Entity.ActiveInScene: true } card)
                play(card);
            if (i < cards.Length - 1)
                yield return Wait.RealSeconds(stagger);
        }
        // The loop ends when the last card has started, not when it has landed, so the unlocking
        // has to wait for the motions.
        while (AnyMoves())
            yield return Wait.Frame;

        IsBusy = false;
        SetText(RerollText);
        // Cards stay locked if a choice was begun while the sequence was still running.
        SetInteractable(!_choiceMade);
        SetUsable(true);
    }

    // ---- the choice ----

    private void OnSelectionStarted(AbilityCardMotion card)
    {
        // Comes from the card before its animation starts, so the other cards are locked before a
        // second one can be chosen.
        _selectionPending = _choiceMade = true;
        SetInteractable(false);
        SetUsable(false);
    }

    private void OnCardSelected(AbilityCardMotion card)
    {
        // Cleared before the event is passed on, so that a listener may call RerollAll straight
        // away.
        _selectionPending = false;
        SetUsable(true);
        OnSelected.Raise(card);
    }

    private IEnumerable<AbilityCardMotion> Present => cards.Where(card => card != null);

    private bool AnyMoves() => Array.Exists(cards, card => card.Alive() is { IsAnimating: true });

    private void SetInteractable(bool interactable)
    {
        foreach (var card in Present)
            card.SetInteractable(interactable);
    }

    private void SetUsable(bool usable)
    {
        if (rerollAllButton is not null)
            rerollAllButton.Usable = usable;
    }

    private void SetText(string text)
    {
        if (rerollButtonText is not null && rerollButtonText.Text != text)
            rerollButtonText.Text = text;
    }
}

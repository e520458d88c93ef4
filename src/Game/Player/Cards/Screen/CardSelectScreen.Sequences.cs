namespace Duskfable.Game;

/// <summary>What happens on the screen, step by step.</summary>
public partial class CardSelectScreen
{
    private const float TitleSeconds = 0.2f;
    private const float DismissStagger = 0.03f;

    private IEnumerator<Wait> DealIn()
    {
        SetBusy(true);
        foreach (var card in cards)
            card.ResetFaceDown();
        if (titleGroup is not null)
            this.Play(UITween.Run(TitleSeconds, UITween.OutCubic, share => titleGroup.Alpha = share));
        for (var i = 0; i < cards.Length; i++)
            this.Play(cards[i].PlayEnter(enterStagger * i));
        yield return Wait.RealSeconds(enterStagger * (cards.Length - 1) + cards[0].enterDuration + delayBeforeFlip);

        yield return Wait.For(Run(OneAfterTheOther(flipStagger, i => cards[i].FlipToFront(() => TakeInfo(i)))));
        SetBusy(false);
    }

    private IEnumerator<Wait> SpinAll()
    {
        SetBusy(true);
        yield return Wait.For(Run(OneAfterTheOther(rerollStagger, i => cards[i].SpinReroll(() => TakeInfo(i)))));
        SetBusy(false);
    }

    /// <summary>Ends with the last card.</summary>
    private IEnumerator<Wait> OneAfterTheOther(float stagger, Func<int, IEnumerable<Wait>> motion)
    {
        for (var i = 0; i < cards.Length - 1; i++)
        {
            this.Play(motion(i));
            yield return Wait.RealSeconds(stagger);
        }
        foreach (var frame in motion(cards.Length - 1))
            yield return frame;
    }

    private void OnRerollPressed()
    {
        if (IsBusy)
            return;
        sfx?.PlayButton();
        RerollRequested?.Invoke();
        onRerollRequested.Raise();
    }

    private void OnCardClicked(CardView card)
    {
        if (!IsBusy && !_selectionMade)
            Run(Pick(Array.IndexOf(cards, card)));
    }

    private IEnumerator<Wait> Pick(int index)
    {
        _selectionMade = true;
        SetBusy(true);
        var delay = 0f;
        for (var i = 0; i < cards.Length; i++)
        {
            if (i == index)
                continue;
            this.Play(cards[i].PlayDismiss(delay));
            delay += DismissStagger;
        }
        foreach (var frame in cards[index].PlaySelected())
            yield return frame;
        if (bossLevel && pickedColumn is not null)
            foreach (var frame in Gather(cards[index], pickedColumn))
                yield return frame;

        var complete = !bossLevel || _picked.Count >= bossSkillSlots;
        CardSelected?.Invoke(index);
        onCardSelected.Raise(index);
        // Who heard of it may have opened the next hand.
        if (!complete || !autoHide || !_selectionMade)
            yield break;
        yield return Wait.RealSeconds(hideDelayAfterPick);
        foreach (var frame in FadeAway(null))
            yield return frame;
    }

    private IEnumerable<Wait> Gather(CardView card, PickedSkillsColumn column)
    {
        if (_picked.Count >= bossSkillSlots)
        {
            Log.Warn($"[Tarvo] All {bossSkillSlots} boss skill slots are already filled.", this);
            yield break;
        }
        _picked.Add(card.Data);
        foreach (var frame in column.FlyIn(_picked.Count - 1, card.Data, card.icon))
            yield return frame;
        sfx?.PlayTarvo();
    }

    private IEnumerable<Wait> FadeAway(Action? callback)
    {
        SetBusy(true);
        var from = contentGroup.Alpha;
        foreach (var frame in UITween.Run(hideDuration, UITween.OutCubic, share => contentGroup.Alpha = from * (1 - share)))
            yield return frame;

        content.Active = false;
        // Cards and button stay switched off until the next hand lies open.
        IsBusy = false;
        callback?.Invoke();
        Hidden?.Invoke();
        onHidden.Raise();
    }

    private void SetBusy(bool busy)
    {
        IsBusy = busy;
        if (busy)
            content.Get<MenuKeys>()?.Think();
        else
            content.Get<MenuKeys>()?.ThinkOn();
        foreach (var card in cards)
            card.Interactable = !busy;
        if (rerollButton is not null)
            rerollButton.Usable = !busy;
    }
}

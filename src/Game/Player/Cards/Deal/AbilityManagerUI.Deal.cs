namespace Duskfable.Game;

/// <summary>A deal, from the moment in which the game stops to the moment in which it goes on.</summary>
public partial class AbilityManagerUI
{
    private static readonly Predicate<Ability> IsDealt = card => card.weight > 0;

    private readonly List<Ability> _left = [];

    private bool CanDeal => screen != null && (maxHp is not null || abilityList.Exists(IsDealt));

    /// <summary>Stops the game and offers a hand. The endless run and the hard mode know no cards.</summary>
    public void EnableSlotAbility()
    {
        if (Hero.IsRunInfinite || HardMode.IsOn)
            return;
        // With nothing to offer, whoever runs keeps running.
        if (CanDeal)
        {
            Stage.RemoveControl();
            Hero.StopMove();
            StageTime.Hold(this);
        }
        Deal();
    }

    public void TurnOnSlot()
    {
        StageTime.Hold(this);
        Deal();
    }

    public void TurnOffSlot() => screen.Hide();

    /// <summary>Without any card left to offer, the game goes on.</summary>
    public void Deal()
    {
        if (!CanDeal)
        {
            screen.Alive()?.Hide();
            GoOn();
            return;
        }
        RandomAbility();
        screen.Show();
    }

    /// <summary>Draws a hand by the cards' weights, no card twice, and hands it to the screen.</summary>
    public void RandomAbility()
    {
        RunOldStrip();
        _left.Clear();
        _left.AddRange(abilityList);
        for (var place = 0; place < abilityPickArray.Length; place++)
        {
            var card = Draw(_left) ?? maxHp ?? abilityPickArray[0];
            abilityPickArray[place] = card;
            screen.SetInfo(place, card.Name, card.abilityIcon, card.Description, CardRarity.Common);
        }
    }

    /// <summary>Takes one card out of the list; null when none is left that may be dealt.</summary>
    private static Ability? Draw(List<Ability> cards)
    {
        var all = 0;
        foreach (var card in cards)
            all += card.weight;
        var drawn = Rng.Int(0, all);
        for (var i = 0; i < cards.Count; i++)
        {
            var card = cards[i];
            if (drawn < card.weight)
            {
                cards.RemoveAt(i);
                return card;
            }
            drawn -= card.weight;
        }
        return null;
    }

    private void RunOldStrip()
    {
        if (abilityAnimator == null)
            return;
        if (abilityAnimator.Running)
            abilityAnimator.Set("slotRun");
        else
            abilityAnimator.Running = true;
    }

    // ---- a pick ----

    public void OnCardSelected(int index)
    {
        currentSelectAbilityIndex = index;
        // Only the opening picks fill the column; later ones stand for themselves, whatever it holds.
        var finished = isFirstAbitlyPick || !screen.BossLevel || screen.PickedSkills.Count >= screen.BossSkillSlots;
        Run(Next(finished));
    }

    private IEnumerator<Wait> Next(bool finished)
    {
        yield return Wait.RealSeconds(finished ? restartDelay : redealDelay);

        var isOpening = !isFirstAbitlyPick;
        AbilityButton(currentSelectAbilityIndex);
        if (finished && !(isOpening && screen.BossLevel))
            screen.ClearPickedSkills();
    }

    /// <summary>The card does its work. Then the next opening pick follows, or the game goes on.</summary>
    public void AbilityButton(int index)
    {
        var card = abilityPickArray[index];
        Apply(card.abilityName);
        Hud.CreateSkillSlot(card.abilityIcon);
        TakeOut(card);
        Count(card, "Normal Spin");
        CheckAbilityUpgradeAdded();

        if (Stage.firstTimeAbility <= 0)
            StartDungeonClock();
        else if (--Stage.firstTimeAbility > 0)
        {
            EnableSlotAbility();
            return;
        }

        TurnOffSlot();
        Stats.ReceiveAbilityEvent();
        if (isFirstAbitlyPick)
        {
            Hud.ShowAbilityPicked(card.Name, card.abilityIcon);
            GoOn();
        }
        else
            OfferFreeCard(card);
    }

    private void TakeOut(Ability card)
    {
        if (card.OneTime)
            abilityList.Remove(card);
        if (card.rareAbilities)
            abilityPremium.Remove(card);
    }

    private static void StartDungeonClock()
    {
        if (GoldDungeonManager.Instance is { } dungeon)
            dungeon.isPauseAbility = true;
    }

    private void GoOn()
    {
        Hud?.DisableTranparentScreen();
        StageTime.Release(this);
        Stage.GetControl();
    }

    // ---- one more card, and other cards ----

    /// <summary>
    /// Offers one more card after the first deal of a stage: the game runs, and the controls wait for the answer. After a level-up enemies may be
    /// near, and the game waits, too.
    /// </summary>
    private void OfferFreeCard(Ability card)
    {
        isFirstAbitlyPick = true;
        Hud.ShowAbilityPickedFirstTime(card.Name, card.abilityIcon);
        if (Stage.currentTotalSkillCheck == 0)
            StageTime.Release(this);
        freeSpinCanvas.Active = true;
    }

    public void WatchAdFreeAbilityButton() => AdsController.Watch(QuangCaoType.Free_Spin, RewardFreeAbilityAds);

    public void RewardFreeAbilityAds()
    {
        screen.BossSkillSlots++;
        freeSpinCanvas.Active = false;
        EnableSlotAbility();
    }

    public void CloseAdsAbility()
    {
        freeSpinCanvas.Active = false;
        GoOn();
        StartDungeonClock();
        screen.ClearPickedSkills();
        screen.Hide();
    }

    public void OnRerollRequested()
    {
        RandomAbility();
        screen.Reroll();
    }

    public void WatchAdRerollAbility()
    {
        if (MayReroll)
            AdsController.Watch(QuangCaoType.Reroll, RewardRerollAbilityAds);
    }

    /// <summary>Only while a hand lies open: a card that was picked does its work first.</summary>
    public void RewardRerollAbilityAds()
    {
        if (!MayReroll)
            return;
        EnableSlotAbility();
        RerollButton.Active = false;
    }

    private bool MayReroll => screen.IsVisible && !screen.IsBusy;
}

namespace Duskfable.Game;

/// <summary>Somebody in the stage who offers an ability: a plain one, or a strong one for an ad.</summary>
public class NPCBuff : HeroTrigger
{
    /// <summary>The one whose offer was opened last: an advertisement's reward is his.</summary>
    public static NPCBuff Instance { get => field.Alive()!; private set; }

    /// <summary>He has given his ability; a strong one is offered only once.</summary>
    internal bool isReceiveBuff;
    public bool isPremiumBuff;
    public Entity UI_Buff_Panel;
    /// <summary>The plain abilities' pictures: attack, crit, HP, attack speed.</summary>
    public Sprite[] abilityBuff = [];
    /// <summary>What each of them does.</summary>
    public string[] abilityWords = [];
    public Image mainBuffSlot, premiumBuffSprite;
    /// <summary>Shown when no strong card is left.</summary>
    public Sprite buffHPIcon;
    /// <summary>The two ways to take a strong card: for an ad, or as a gift.</summary>
    public Entity? watchAnswer, giftAnswer;
    internal int RandomSkill;
    internal Ability? tempPremium;
    public Label nameAbility, words;
    /// <summary>He offers the same again.</summary>
    internal bool isAlreadyRandom;

    private static CharacterStatsInGame Stats => CharacterStatsInGame.Instance;
    private static AbilityManagerUI Cards => AbilityManagerUI.Instance;

    protected override void Created() => Instance = this;

    protected override void Entered()
    {
        var hasNothing = !isPremiumBuff && abilityBuff.Length == 0;
        if (UI_Buff_Panel.Active || isReceiveBuff || hasNothing)
            return;
        Instance = this;
        // The offer hides the stage, so nothing goes on behind it.
        MainEventsLog.Instance.StopPlayer();
        StageTime.Hold(this);
        if (isPremiumBuff)
            OfferPremium();
        else
            Offer();
        UI_Buff_Panel.Active = true;
    }

    /// <summary>Takes the plain ability; which one was drawn before.</summary>
    public void BuffButton(int index)
    {
        switch (RandomSkill)
        {
            case 0: Stats.playerDMG += (int)MathF.Floor(Cards.atackSmallRate * Stats.playerDMG); break;
            case 1:
                Stats.playerCritRate += Cards.CritRate;
                Stats.playerCritDMG += 0.4f;
                break;
            case 2: Cards.MaxHp(); break;
            // Each throw asks for its pause anew, so the pause itself would forget.
            case 3: Stats.extraSmallAttackSpeed -= Cards.attackSpeedSmallRate; break;
        }
        isReceiveBuff = true;
        Stats.ReceiveAbilityEvent();
        CloseButton();
        ShowTaken();
    }

    /// <summary>Like an ability that was picked: named on a slip, with the sparkle of a find.</summary>
    private void ShowTaken()
    {
        GameplayUI.Instance?.ShowAbilityPicked(words.Text.TrimEnd('.'), mainBuffSlot.Sprite!);
        var hero = NinjaMovementScript.Instance.Transform.Position;
        EffectController.Instance.AnScroll(hero.X, hero.Y);
    }

    public void CloseButton()
    {
        UI_Buff_Panel.Active = false;
        StageTime.Release(this);
        MainEventsLog.Instance.GetControl();
    }

    public void WatchAdsButton() => AdsController.Watch(QuangCaoType.Premium_Spin, RewardWatchAdsPremiumBuff);

    public void RewardWatchAdsPremiumBuff()
    {
        Cards.PickPremiumAbility(tempPremium!);
        Stats.ReceiveAbilityEvent();
        isReceiveBuff = true;
        CloseButton();
    }

    private void Offer()
    {
        if (!isAlreadyRandom)
            RandomSkill = Rng.Int(0, abilityBuff.Length);
        isAlreadyRandom = true;
        mainBuffSlot.Sprite = abilityBuff[RandomSkill];
        words.Text = WordsOf(RandomSkill);
    }

    private string WordsOf(int ability) => ability < abilityWords.Length ? abilityWords[ability] : "";

    private void OfferPremium()
    {
        var cards = Cards.abilityPremium;
        if (cards.Count == 0)
        {
            tempPremium = new Ability { abilityIcon = buffHPIcon, Name = nameof(AbilitySupport.Max_Hp), Description = WordsOf(2) };
            tempPremium.SetAbilityName(AbilitySupport.Max_Hp);
            tempPremium.SetOneTime();
        }
        else
        {
            if (!isAlreadyRandom)
                tempPremium = Picker.Any(cards);
            isAlreadyRandom = isReceiveBuff = true;
        }
        premiumBuffSprite.Sprite = tempPremium!.abilityIcon;
        nameAbility.Text = tempPremium.Name;
        words.Text = tempPremium.Description;

        // Nobody watches an ad for what is of no use to him; the hard way he has a single point of health.
        var isGift = MainEventsLog.Instance.isHardMode || AbilityManagerUI.DoesNothing(tempPremium);
        Optional.Set(watchAnswer, !isGift);
        Optional.Set(giftAnswer, isGift);
    }
}

namespace Duskfable.Game.Tests.Stage;

/// <summary>Talks before a fight, and people who give abilities.</summary>
public sealed class TalkTests : ThingPlay
{
    [Fact]
    public void A_tap_completes_the_line_and_the_next_one_goes_on()
    {
        var talk = Stand("people/dialogue", 3).Need<CutSceneManager>();
        (talk.dialogs, talk.isPlayerNoiTruoc) = (["Halt!", "Let me pass."], true);
        Game.Step();
        talk.StartDialogue();
        Game.Advance(0.07f);
        Assert.Equal(("Zeus", "Hal"), (talk.nameText.Text, talk.dialogText.Text));
        Assert.False(MainEventsLog.Instance.HasControl);

        Game.Click("go on");
        Game.Advance(0.5f);
        Assert.Equal(("Zeus", "Halt!"), (talk.nameText.Text, talk.dialogText.Text));
        Game.Click("go on");
        Game.Advance(0.1f);
        Assert.Equal("Quai 1", talk.nameText.Text);
        Game.Advance(1);
        Assert.Equal("Let me pass.", talk.dialogText.Text);
        Game.Click("go on");
        Game.Advance(0.4f);
        Assert.True(MainEventsLog.Instance.HasControl && !talk.nameText.Entity.ActiveInScene);
    }

    /// <summary>Chance chooses the ability.</summary>
    [Theory]
    [InlineData(0, "damage")]
    [InlineData(0.3, "critical hits")]
    [InlineData(0.6, "health")]
    [InlineData(0.9, "throws")]
    public void A_trader_gives_one_ability_and_offers_the_same_until_then(double chance, string better)
    {
        var (numbers, hero) = (CharacterStatsInGame.Instance, Hero);
        numbers.playerDMG = 100;
        var before = Measure();
        var trader = Stand("people/trader", 9).Need<NPCBuff>();
        Rng.Script(chance);
        Meet();
        Assert.True(trader.UI_Buff_Panel.Active);
        Assert.Equal(0, Time.Scale);
        var ability = trader.mainBuffSlot.Sprite;
        Game.Click("CloseButton");
        Meet();
        Assert.Same(ability, trader.mainBuffSlot.Sprite);
        Game.Click("BuffButton");
        Game.Step(2);
        Assert.Equal([better], Measure().Where(now => now.Value > before[now.Key]).Select(now => now.Key));
        Meet();
        Assert.False(trader.UI_Buff_Panel.Active);

        Dictionary<string, float> Measure() => new()
        {
            ["damage"] = numbers.playerDMG, ["critical hits"] = numbers.playerCritRate, ["health"] = hero.currentHp, ["throws"] = -numbers.GetAttackSpeed(),
        };
    }

    /// <summary>He may have nothing to give, or something that nobody has described.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(5, true)]
    public void A_trader_may_have_any_number_of_abilities(int abilities, bool offers)
    {
        var trader = Stand("people/trader", 9).Need<NPCBuff>();
        trader.abilityBuff = [.. Enumerable.Repeat(trader.abilityBuff[0], abilities)];
        Rng.Script(0.99);
        Put(9, OnFloor);
        Assert.Equal((offers, offers ? 0 : 1), (trader.UI_Buff_Panel.Active, Time.Scale));
        if (offers)
            Game.Click("BuffButton");
        Game.Step(2);
        Assert.Equal((1, 0), (Time.Scale, Log.ErrorCount));
    }

    [Fact]
    public void An_offer_goes_before_a_rest()
    {
        var trader = Stand("people/trader", 9).Need<NPCBuff>();
        Game.Step();
        Hero.Transform.Position = new Vector3(9, OnFloor, 0);
        Tap(Keys.Escape);
        Assert.Equal((true, false, 0), (trader.UI_Buff_Panel.Active, Stage.PauseCanvas.Active, Time.Scale));
        Game.Click("CloseButton");
        Game.Step(2);
        Assert.True(Stage.HasControl && Time.Scale == 1);
    }

    [Fact]
    public void The_reward_comes_from_whoever_has_offered_it()
    {
        var cards = AbilityManagerUI.Instance;
        cards.abilityPremium = [new Ability { abilityName = AbilitySupport.Clone_Wukong, Name = "for who has shadows" }];
        var trader = Stand("people/trader-rare", 9).Need<NPCBuff>();
        var other = Stand("people/trader-rare", 15).Need<NPCBuff>();
        Meet();
        Assert.Equal("for who has shadows", trader.nameAbility.Text);
        NPCBuff.Instance.RewardWatchAdsPremiumBuff();
        Assert.Equal((true, false), (trader.isReceiveBuff, other.isReceiveBuff));
        Assert.Equal(0, Log.ErrorCount);
    }

    /// <summary>Health is of no use the hard way, nor are better clones to who has none.</summary>
    [Theory]
    [InlineData(false, AbilitySupport.Attack_Big, "WatchAdsButton")]
    [InlineData(false, AbilitySupport.Clone_Wukong, "GiftButton")]
    [InlineData(true, null, "GiftButton")]
    public void The_rare_trader_asks_for_an_advertisement_only_where_his_card_helps(bool hardMode, AbilitySupport? card, string answer)
    {
        Stage.isHardMode = hardMode;
        AbilityManagerUI.Instance.abilityPremium = card is { } kind ? [new Ability { abilityName = kind, Name = "a card" }] : [];
        var trader = Stand("people/trader-rare", 9).Need<NPCBuff>();
        Meet();
        Assert.Equal([answer, "CloseButton"], trader.UI_Buff_Panel.GetAllDown<Button>().Select(button => button.Name));
        Game.Click(answer);
        Game.Step(2);
        Assert.Equal(answer == "GiftButton", trader.isReceiveBuff && Stage.HasControl);
    }

    private void Meet()
    {
        Put(3, OnFloor);
        Put(9, OnFloor);
    }
}

using Duskfable.Game.Tests.Player.Cards;

namespace Duskfable.Game.Tests.Stage;

/// <summary>The boards of a stage under hands that lie on the keys of play.</summary>
public sealed class BoardTests : CardPlay
{
    public BoardTests()
    {
        Begin(picks: -1);
        Game.Advance(2);
        Assert.True(Plays);
    }

    [Fact]
    public void The_key_that_ends_a_pause_is_no_jump()
    {
        Tap(Keys.Escape);
        Game.Advance(0.2f);
        Tap(Keys.A);
        Assert.True(Stage.PauseCanvas.Active, "pressed in the heat of the fight");
        Game.Advance(0.5f);
        Tap(Keys.A);
        Game.Advance(0.1f);
        Assert.True(Plays);
        Assert.True(Stage.Hero.IsGrounded);
    }

    [Fact]
    public void Whoever_has_been_at_another_window_finds_the_fight_at_rest()
    {
        Game.LookAway();
        Game.Advance(0.5f);
        Assert.True(Stage.PauseCanvas.Active);
        Tap(Keys.A);
        Game.Advance(0.1f);
        Assert.True(Plays);
    }

    /// <summary>Each key closes only the sheet that is in front.</summary>
    [Theory]
    [InlineData(Keys.A)]
    [InlineData(Keys.S)]
    [InlineData(Keys.Escape)]
    public void Whoever_is_too_hungry_to_begin_again_is_told_so_over_the_pause(Keys closes)
    {
        CharacterStats.Instance.playerEnergy = MainEventsLog.RestartEnergy - 1;
        Tap(Keys.Escape);
        Game.Advance(0.5f);
        Tap(Keys.Down);
        Tap(Keys.A);
        Game.Advance(0.5f);
        Assert.True(EnergyPurchaseManager.Instance!.popUpPanel.IsOpen);
        Tap(closes);
        Game.Advance(0.5f);
        Assert.Equal((false, true), (EnergyPurchaseManager.Instance.popUpPanel.IsOpen, Stage.PauseCanvas.Active));
        Tap(Keys.Escape);
        Assert.True(Plays);
    }

    [Theory]
    [InlineData(MainEventsLog.RestartEnergy, false)]
    [InlineData(MainEventsLog.RestartEnergy - 1, true)]
    public void Who_is_too_hungry_to_start_again_sees_it_at_the_price(int energy, bool red)
    {
        CharacterStats.Instance.playerEnergy = energy;
        Tap(Keys.Escape);
        Game.Advance(0.1f);
        Assert.Equal(red, Stage.PauseCanvas.GetDown<PriceTag>()!.number.Colour == Palette.Red);
    }

    /// <summary>
    /// Copper may go at the first press, and an ad may begin. What costs gems is only marked by it, and so is the end, while there is another way.
    /// </summary>
    [Theory]
    [InlineData(5000, 120, true, 1, "Relight for copper")]
    [InlineData(100, 120, true, 1, "Watch an ad")]
    [InlineData(100, 120, false, 2, "Relight for gems")]
    [InlineData(100, 20, false, 2, "End the stage")]
    public void Without_a_life_the_keys_of_play_answer_but_not_in_the_heat(int copper, int gems, bool ads, int presses, string answer)
    {
        Stage.HoiSinhCanvas.GetAllDown<Button>(withInactive: true).First(button => button.Name == nameof(Stage.liveAds)).Entity.Active = ads;
        (Stage.coin, CharacterStats.Instance.playerDiamond) = (copper, gems);
        Stage.Life = 1;
        Stage.Hero.iDie("");
        while (!Stage.HoiSinhCanvas.Active)
            Game.Step();
        foreach (var key in new[] { Keys.A, Keys.S, Keys.Enter, Keys.A, Keys.S })
        {
            Game.Advance(0.1f);
            Tap(key);
        }
        Assert.True(Stage.HoiSinhCanvas.Active, "he still fights");

        Game.Advance(1);
        for (var press = 0; press < presses; press++)
        {
            Assert.Equal("nothing", Answered());
            Tap(Keys.S);
            if (press < presses - 1)
                Tap(Keys.S); // a double press only marks, too
            Game.Advance(0.7f);
        }
        Assert.Equal(answer, Answered());

        string Answered() => (copper - Stage.coin, gems - CharacterStats.Instance.playerDiamond) switch
        {
            (3000, 0) => "Relight for copper",
            (0, 100) => "Relight for gems",
            _ when Stage.GameOverCanvas.Active => "End the stage",
            _ when Scene.All<Canvas>().Any(canvas => canvas.Name == "ShortPlay") => "Watch an ad",
            _ => "nothing",
        };
    }

    /// <summary>The store may hand a pack over when he has long been on his way again.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Gems_lead_back_to_the_offer_only_for_whoever_waits_for_them(bool waits)
    {
        if (waits)
        {
            Stage.Life = 1;
            Stage.Hero.iDie("");
            Game.Advance(4);
            Game.Click("gem packs");
            Game.Advance(1);
            Assert.True(Stage.PurchaseCanvas!.Active);
        }
        Stage.BuyDiamondSuccessed(2);
        Assert.Equal((2500, 2500), (Stage.dM, CharacterStats.Instance.playerDiamond));
        Assert.Equal((waits, waits, false), (Stage.HoiSinhCanvas.Active, Stage.currencyPanel.Active, Stage.PurchaseCanvas!.Active));
    }

    [Fact]
    public void What_a_beaten_boss_has_left_behind_fells_no_winner()
    {
        Stage.BossPhase2();
        Stage.Hero.NinjaBiMuoiDot();
        Stage.GetControl();
        Assert.False(Stage.Hero.isDieing);
        Assert.False(Stage.HasControl);
    }

    /// <summary>The next board's first answer costs stamina, and he wanted to leave.</summary>
    [Theory]
    [InlineData(Keys.Enter, 0.1f)]
    [InlineData(Keys.Enter, 0.6f)]
    [InlineData(Keys.A, 0.4f)]
    public void Whoever_ends_the_stage_by_two_presses_does_not_begin_it_again(Keys key, float between)
    {
        Fall(copper: 0, gems: 0);
        Game.Advance(1.1f);
        Game.Click(nameof(Stage.nothanks));
        Game.Advance(between);
        var energy = CharacterStats.Instance.playerEnergy;
        Tap(key);
        Game.Advance(0.5f);
        Assert.Equal((true, energy), (Stage.GameOverCanvas.Active, CharacterStats.Instance.playerEnergy));
    }

    /// <summary>He hasn't looked yet, however long the board has been there.</summary>
    [Theory]
    [InlineData(Keys.A, 0.1f)]
    [InlineData(Keys.S, 0.35f)]
    [InlineData(Keys.Enter, 0.3f)]
    public void Whoever_presses_on_after_his_fall_pays_for_nothing(Keys key, float between)
    {
        Fall(copper: 9000, gems: 0);
        PressOn(key, between);
        Assert.Equal((true, 9000), (Stage.HoiSinhCanvas.Active, Stage.coin));
    }

    /// <summary>He would be in the next stage before he has seen what he has won.</summary>
    [Theory]
    [InlineData(Keys.Enter, 0.1f)]
    [InlineData(Keys.A, 0.35f)]
    public void Whoever_presses_on_sees_the_board_of_the_won_stage(Keys key, float between)
    {
        Stage.Finish(0);
        while (!Stage.FinishCavas.Active)
            Game.Step();
        PressOn(key, between);
        Assert.Equal((true, false), (Stage.FinishCavas.Active, Stage.LoadingPanel.Active));
    }

    /// <summary>He has seen the board, and nothing has happened at his first press.</summary>
    [Theory]
    [InlineData(0.45f)]
    [InlineData(0.7f)]
    public void Whoever_presses_calmly_is_heard_at_the_second_press(float between)
    {
        Stage.Finish(0);
        while (!Stage.FinishCavas.Active)
            Game.Step();
        for (var press = 0; press < 2; press++)
        {
            Game.Advance(between);
            Tap(Keys.A);
        }
        Assert.False(Stage.FinishCavas.Active);
    }

    /// <summary>An ability stays to the end of the stage.</summary>
    [Theory]
    [InlineData(Keys.Enter, 0.1f)]
    [InlineData(Keys.S, 0.35f)]
    public void Whoever_presses_on_takes_no_card_that_he_has_not_read(Keys key, float between)
    {
        Deal.EnableSlotAbility();
        PressOn(key, between);
        Assert.Equal((true, false), (Table.IsVisible, Table.IsBusy));
    }

    /// <summary>He doesn't hammer, but neither has he seen that the fight is over.</summary>
    [Theory]
    [InlineData(0.2f)]
    [InlineData(0.3f)]
    public void Whoever_strikes_calmly_when_he_falls_pays_for_nothing(float first)
    {
        Fall(copper: 9000, gems: 0);
        StrikeCalmly(first, until: 0.8f);
        Assert.Equal((true, 9000), (Stage.HoiSinhCanvas.Active, Stage.coin));
    }

    /// <summary>The cards have only just turned up their faces.</summary>
    [Theory]
    [InlineData(0.2f)]
    [InlineData(0.4f)]
    public void Whoever_strikes_calmly_when_cards_are_dealt_takes_none(float first)
    {
        Deal.EnableSlotAbility();
        StrikeCalmly(first, until: 1.2f);
        Assert.Equal((true, false), (Table.IsVisible, Table.IsBusy));
    }

    /// <summary>The first answer declines it.</summary>
    [Fact]
    public void Whoever_presses_on_sees_the_offer_of_a_free_card()
    {
        Begin();
        WaitForHand();
        Pick(0);
        while (!Deal.freeSpinCanvas.Active)
            Game.Step();
        PressOn(Keys.Enter, 0.1f);
        Assert.True(Deal.freeSpinCanvas.Active);
    }

    /// <summary>Below the mouse lies then what buys rice.</summary>
    [Theory]
    [InlineData(0.12f)]
    [InlineData(0.4f)]
    public void A_double_click_of_a_hungry_player_buys_no_rice(float between)
    {
        (CharacterStats.Instance.playerEnergy, CharacterStats.Instance.playerDiamond) = (MainEventsLog.RestartEnergy - 1, 500);
        Tap(Keys.Escape);
        Game.Advance(0.5f);
        ClickTwice(Stage.PauseCanvas, nameof(Stage.Restart), between);
        Assert.Equal((true, 500), (EnergyPurchaseManager.Instance!.popUpPanel.IsOpen, CharacterStats.Instance.playerDiamond));
    }

    /// <summary>Below it lies the end of the stage.</summary>
    [Fact]
    public void A_double_click_on_the_way_back_from_the_gems_gives_nothing_up()
    {
        Fall(copper: 0, gems: 0);
        Game.Advance(1);
        Game.Click("gem packs");
        Game.Advance(1);
        ClickTwice(Stage.PurchaseCanvas!, nameof(Stage.BackToRebornBoard), 0.25f);
        Assert.Equal((true, false), (Stage.HoiSinhCanvas.Active, Stage.GameOverCanvas.Active));
    }

    private void PressOn(Keys key, float between)
    {
        for (var end = Time.RealNow + 1.9f; Time.RealNow < end;)
        {
            Tap(key);
            Game.Advance(between);
        }
    }

    private void StrikeCalmly(float first, float until)
    {
        Game.Advance(first);
        for (var seconds = first; seconds < until; seconds += 0.45f)
        {
            Tap(Keys.S);
            Game.Advance(0.41f);
        }
    }

    private void Fall(int copper, int gems)
    {
        (Stage.coin, CharacterStats.Instance.playerDiamond) = (copper, gems);
        Stage.Life = 1;
        Stage.Hero.iDie("");
        while (!Stage.HoiSinhCanvas.Active)
            Game.Step();
    }

    private void ClickTwice(Entity board, string answer, float between)
    {
        var place = Canvas.ToScreen(board.GetAllDown<Button>().First(button => button.Name == answer).Rect.CentreInWorld);
        Game.Tap(place);
        Game.Advance(between);
        Game.Tap(place);
        Game.Advance(0.5f);
    }

    private void Tap(Keys key)
    {
        Game.Press(key);
        Game.Step();
        Game.Release(key);
        Game.Step();
    }
}

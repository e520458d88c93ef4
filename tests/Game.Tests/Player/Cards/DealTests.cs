using Xunit.Abstractions;

namespace Duskfable.Game.Tests.Player.Cards;

/// <summary>The deal: who is offered what, and when the game stands and goes on.</summary>
public sealed class DealTests(ITestOutputHelper log) : CardPlay
{
    private static readonly int Deals = int.TryParse(Environment.GetEnvironmentVariable("DEALS"), out var deals) ? deals : 1000;
    private static readonly string[] Pressed = ["card 1", "card 2", "card 3", "Reroll", "Watch", "Decline", "TapToContinue"];

    private Button[] _buttons = [];

    [Theory]
    [InlineData(0, false, false, 1)]
    [InlineData(1, false, true, 1)]
    [InlineData(3, false, false, 3)]
    [InlineData(1, true, false, 1)]
    [InlineData(3, true, true, 3)]
    [InlineData(1, false, false, 1, 1)]
    [InlineData(1, false, true, 1, 1)]
    public void Opening_picks_follow_each_other_while_the_game_stands(int asked, bool boss, bool takesFreeCard, int made, int levels = 0)
    {
        Begin(asked, boss, built: stage => stage.currentTotalSkillCheck = levels);
        for (var pick = 0; pick < made; pick++)
        {
            WaitForHand();
            Assert.Equal(0, Time.Scale);
            Assert.False(Stage.HasControl);
            Pick(pick);
            Game.Advance(2.1f);
            Assert.Equal(pick + 1, Hud.totalSlotX);
        }
        // Enemies may be near when the first deal comes with a level.
        Assert.Equal(levels == 0 ? 1 : 0, Time.Scale);
        Assert.True(Deal.freeSpinCanvas.Active);
        Assert.False(Stage.HasControl);

        Game.Advance(0.3f);
        Game.Click(takesFreeCard ? "Watch" : "Decline");
        if (takesFreeCard)
        {
            WaitForHand();
            Assert.Equal(0, Time.Scale);
            Pick(0);
            Game.Advance(2.2f);
        }
        Game.Advance(0.3f);
        Assert.True(Plays);

        // A later level-up is one pick, whatever the column holds.
        Deal.EnableSlotAbility();
        WaitForHand();
        Pick(2);
        Game.Advance(2.5f);
        Assert.True(Plays);
        Assert.Equal(made + (takesFreeCard ? 2 : 1), Hud.totalSlotX + 5 * Hud.totalSlotY);
    }

    [Fact]
    public void A_checkpoint_may_deal_a_hand()
    {
        Begin();
        WaitForHand();
        Pick(0);
        Game.Advance(2.4f);
        Game.Click("Decline");
        Game.Advance(0.3f);
        Assert.True(Plays);
        var lantern = Prefabs.Build("checkpoint")!;
        lantern.GetDown<Checkpoint>()!.dealsCards = true;
        lantern.Transform.Position = NinjaMovementScript.Instance.Transform.Position;
        Scene.Add(lantern);
        WaitForHand();
        Assert.Equal(0, Time.Scale);
        Pick(1);
        Game.Advance(2.5f);
        Assert.True(Plays);
    }

    /// <summary>Whatever he has already.</summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void Cards_come_by_their_weight_and_never_twice_in_a_hand(bool hasShadows, bool hasKings)
    {
        Begin();
        WaitForHand();
        (AbilityManager.Instance.isCloneNormal, AbilityManager.Instance.isCloneWukong) = (hasShadows, hasKings);
        var (seen, all) = (new Dictionary<Ability, int>(), Deal.abilityList.Sum(card => card.weight));
        const int hands = 6000;
        for (var i = 0; i < hands; i++)
        {
            Deal.RandomAbility();
            Assert.Equal(3, Deal.abilityPickArray.Distinct().Count());
            seen[Deal.abilityPickArray[0]] = seen.GetValueOrDefault(Deal.abilityPickArray[0]) + 1;
        }
        foreach (var card in Deal.abilityList)
            Assert.InRange(seen.GetValueOrDefault(card), (0.6f * hands * card.weight / all) - 8, (1.4f * hands * card.weight / all) + 8);
    }

    /// <summary>Monkey kings call nobody for who has no shadows.</summary>
    [Fact]
    public void Few_hands_hold_a_card_of_no_use()
    {
        Begin();
        Assert.InRange(Deal.abilityList.Where(AbilityManagerUI.DoesNothing).Sum(card => card.weight), 0, 0.02f * Deal.abilityList.Sum(card => card.weight));
    }

    /// <summary>A stage has three or four hands, and what he needs for it takes one or two of them.</summary>
    [Fact]
    public void Whoever_throws_and_cuts_with_ice_soon_finds_what_makes_it_stronger()
    {
        Begin();
        WaitForHand();
        Deal.PickPremiumAbility(Deal.abilityList.Find(card => card.abilityName == AbilitySupport.Freeze_Bullet)!);
        Deal.PickPremiumAbility(Deal.abilityList.Find(card => card.abilityName == AbilitySupport.Sword_Freeze)!);
        var found = 0;
        for (var hand = 0; hand < 1000; hand++)
        {
            Deal.RandomAbility();
            found += Deal.abilityPickArray.Any(card => card.abilityName == AbilitySupport.Upgrade_Ice) ? 1 : 0;
        }
        Assert.InRange(found, 250, 450);
    }

    [Fact]
    public void A_pool_that_runs_dry_still_fills_hands_and_the_next_stage_has_all_cards_again()
    {
        Begin();
        WaitForHand();
        var all = Deal.abilityList.Count;
        Deal.abilityList.RemoveRange(1, all - 1);
        Deal.RandomAbility();
        Assert.Equal([Deal.abilityList[0], Deal.maxHp!, Deal.maxHp!], Deal.abilityPickArray);

        Begin();
        Assert.Equal(all, Deal.abilityList.Count);
    }

    [Fact]
    public void The_bought_reroll_comes_once_and_never_between_a_pick_and_its_effect()
    {
        Begin();
        WaitForHand();
        Pick(1);
        var picked = Deal.abilityPickArray[1];
        Deal.RewardRerollAbilityAds();
        Assert.Same(picked, Deal.abilityPickArray[1]);
        Game.Advance(2);
        Game.Click("Decline");
        Game.Advance(0.5f);
        Assert.True(Plays);

        Deal.EnableSlotAbility();
        WaitForHand();
        Game.Click("Reroll");
        Game.Advance(0.2f);
        Assert.True(IsWatching); // first the player watches a short play
        while (IsWatching)
            Game.Step();
        Game.Step(2);
        Assert.True(Table.IsBusy);
        Assert.False(Deal.RerollButton.Active);
    }

    /// <summary>Whatever the stage and whatever the player does, each deal ends in play.</summary>
    [Fact]
    public void A_thousand_deals_never_leave_the_game_stopped()
    {
        var (deals, stages, modes) = (0, 0, new int[5]);
        for (; deals < Deals; stages++)
        {
            Rng.Seed(stages);
            var mode = Rng.Int(0, 5);
            modes[mode]++;
            Preferences.SetInt(HardMode.Entry, mode == 4 ? 1 : 0);
            Begin(Rng.Int(0, 4), mode == 1, stage =>
            {
                stage.Hero.IsRunInfinite = mode == 3;
                stage.Hero.isGoldDungeon = mode == 2;
            }, stage =>
            {
                var buffs = stage.Need<MapBuffManager>();
                if (Rng.Int(0, 2) == 0)
                    buffs.khangBuff = KhangBuff.Random;
                if (Rng.Int(0, 2) == 0)
                    buffs.tangSatThuongBuff = TangSatThuongBuff.Random;
                if (mode == 2)
                    Scene.Add(new Entity("dungeon").With(new GoldDungeonManager { tongQuaiTungWave = [0] }));
            });
            _buttons = [.. Scene.All<Button>(withInactive: true).Where(button => Pressed.Contains(button.Name))];
            deals += PlayThrough($"stage {stages}, mode {mode}");
            Assert.True(mode != 2 || GoldDungeonManager.Instance.isPauseAbility, "the dungeon's clock runs after the opening cards");
            for (var i = 0; i < 24; i++)
            {
                Deal.EnableSlotAbility();
                deals += PlayThrough($"stage {stages}, mode {mode}, deal {i}");
            }
        }
        log.WriteLine($"{deals} deals in {stages} stages: {string.Join(", ", modes)}");
    }

    /// <summary>Presses what there is to press until the hero may move again. Gives how many hands lay open.</summary>
    private int PlayThrough(string where)
    {
        var (hands, wasOpen) = (0, false);
        for (var moves = 0; moves < 900; moves++)
        {
            var isOpen = Table.IsVisible && !Table.IsBusy;
            if (isOpen && !wasOpen)
            {
                hands++;
                Assert.All(Table.cards, card => Assert.False(string.IsNullOrEmpty(card.Data.title), where));
            }
            wasOpen = isOpen;
            if (Plays && moves > 20)
                return hands;
            if (!IsWatching)
                _buttons[Rng.Int(0, _buttons.Length)].Click();
            Game.Frame(0.1);
        }
        var offer = Deal.freeSpinCanvas.Active;
        Assert.Fail($"{where}: scale {Time.Scale}, control {Stage.HasControl}, cards {Table.IsVisible}, offer {offer}");
        return hands;
    }

    private static GameplayUI Hud => GameplayUI.Instance;

    /// <summary>A short play covers the game.</summary>
    private static bool IsWatching => Scene.All<Canvas>().Any(canvas => canvas.Name == "ShortPlay");
}

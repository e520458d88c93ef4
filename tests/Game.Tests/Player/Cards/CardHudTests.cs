namespace Duskfable.Game.Tests.Player.Cards;

/// <summary>What a run shows of its cards while it goes on.</summary>
public sealed class CardHudTests : CardPlay
{
    private static GameplayUI Hud => GameplayUI.Instance;

    [Theory]
    [InlineData(true, 1, "0")]
    [InlineData(true, 2, "-0.55 0.55")]
    [InlineData(true, 4, "-0.55 -1.65 0.55 1.65")]
    [InlineData(true, 5, "-2.2 -1.1 0 1.1 2.2")]
    [InlineData(true, 6, "-2.2 -1.1 0 1.1 2.2 0/-1.1")]
    [InlineData(false, 6, "0 1 2 3 4 0/-1")]
    public void Icons_of_cards_stand_in_rows_of_five(bool fromTheMiddle, int icons, string places)
    {
        Begin();
        Hud.isMiddle = fromTheMiddle;
        for (var i = 0; i < icons; i++)
            Hud.CreateSkillSlot(Deal.maxHp!.abilityIcon);
        var canvas = Stage.abiCollectCanvas;
        var found = Enumerable.Range(canvas.ChildCount - icons, icons).Select(i => Place((RectTransform)canvas.Child(i).Transform));
        Assert.Equal(places, string.Join(" ", found).Replace("-0 ", "0 ", StringComparison.Ordinal));

        string Place(RectTransform icon)
        {
            var place = fromTheMiddle ? icon.LocalPosition.Flat() : icon.AnchoredPosition;
            var row = place.Y < -1 ? $"/{MathF.Round(place.Y / Hud.slotHeight, 2)}" : "";
            return MathF.Round(place.X / Hud.slotWidth, 2) + row;
        }
    }

    [Fact]
    public void The_board_of_picked_abilities_tells_what_the_one_under_the_pointer_does()
    {
        Begin(set: stage => stage.Hero.IsRunInfinite = true);
        foreach (var card in Deal.abilityList.Take(3).ToArray())
            Deal.PickPremiumAbility(card);
        Game.Advance(1);
        var board = Scene.All<PaperPanel>(withInactive: true).First(board => board.Name == "picked");
        Assert.False(board.IsOpen);
        Stage.Pause();
        Game.Advance(0.5f);
        Assert.True(board.IsOpen && Tells("Village Gossip"));
        Game.PointerMove(0, new Vector2(1005, 140));
        Game.Step(3);
        Assert.True(Tells("Twin Swallows"));

        Stage.Resume();
        Game.Advance(0.5f);
        Assert.False(board.IsOpen);

        bool Tells(string name) => board.Entity.GetAllDown<Label>().Any(label => label.Text == name);
    }

    [Fact]
    public void Orbs_give_the_swords_that_are_missing_and_health_from_then_on()
    {
        Begin();
        var health = NinjaMovementScript.Instance.currentHp;
        for (var orb = 0; orb < 5; orb++)
            Hud.ShowUIClaimSword();
        var cards = AbilityManager.Instance;
        Assert.True(cards.isSwordFire && cards.isSwordBolt && cards.isSwordFreeze && cards.isSwordPoison && cards.isSwordDark);
        Assert.Equal(health, NinjaMovementScript.Instance.currentHp);
        Hud.ShowUIClaimSword();
        Hud.ShowUIClaimSword();
        Assert.Equal(health * 1.4f, NinjaMovementScript.Instance.currentHp, 1f);
        Assert.Equal(Deal.maxHp!.Name, Hud.abilityPowerupNameTMP.Text);
    }

    [Fact]
    public void A_won_stage_shows_its_skills_one_by_one()
    {
        Begin(set: stage => stage.Hero.IsRunInfinite = true);
        var cell = new Entity("cell", new RectTransform { SizeDelta = new Vector2(100, 70) }).With(new ReceiveItemSlot());
        var (icon, amount) = (new Image(), new Label());
        (cell.Need<ReceiveItemSlot>().itemIcon, cell.Need<ReceiveItemSlot>().amountText) = (icon, amount);
        cell.Holding(new Entity("icon", new RectTransform()).With(icon), new Entity("amount", new RectTransform()).With(amount));
        var panel = new Entity("panel", new RectTransform()) { Active = false };
        var title = new RectTransform { AnchoredPosition = new Vector2(0, 400) };
        var skill = new SkillUnlock { spriteSkill = Deal.maxHp!.abilityIcon };
        var skills = new UnlockSkillUI
        {
            unlockSkillObjects = new UnlockSkillObjects { abilityList = [.. Enumerable.Repeat(skill, 7)] },
            unlockSkillPrefab = cell, unlockCanvas = panel, unlockTextTitle = title,
        };
        var screen = new Entity("skills", new RectTransform { SizeDelta = new Vector2(800, 800) });
        Scene.Add(screen.With(skills).Holding(panel, new Entity("title", title)));
        Game.Step();
        Stage.eventEndGames.Raise();
        Assert.Equal(1, panel.ChildCount);
        Game.Advance(3.1f);
        Assert.Equal(7, panel.ChildCount);
        Assert.Equal(new Vector2(112, 250), ((RectTransform)panel.Child(0).Transform).AnchoredPosition);
        Assert.Equal(new Vector2(112 + 120, 160), ((RectTransform)panel.Child(6).Transform).AnchoredPosition);
    }

    [Fact]
    public void The_showcase_turns_its_cards_over_and_lets_one_be_chosen()
    {
        Scene.Load(ShowcaseScene.Name);
        Game.Step(2);
        var show = Scene.First<AbilityCardShowcase>()!;
        var chosen = new List<string>();
        show.OnSelected.Add(card => chosen.Add(card.SelectedAbility.abilityName));
        show.cards[0].Select();
        Assert.True(show.IsBusy && !show.cards[0].IsSelected, "a card that lies on its face cannot be chosen");
        Game.Advance(1);
        Assert.All(show.cards, card => Assert.True(card.IsInteractable));

        show.cards[2].Select();
        show.cards[1].Select();
        Game.Advance(0.2f);
        Assert.Equal([show.cards[2].abilityNameText.Text], chosen);

        show.cards[1].SetContentForRoll("new", null, null);
        show.RerollAll();
        show.RerollAll();
        Game.Advance(1);
        Assert.Equal("new", show.cards[1].SelectedAbility.abilityName);
        Assert.All(show.cards, card => Assert.True(card.IsInteractable));

        // A place in the row may be empty.
        show.Entity.Active = false;
        show.cards[1] = null!;
        show.Entity.Active = true;
        Game.Advance(1);
        Assert.Equal((true, true, 0), (show.cards[0].IsInteractable, show.cards[2].IsInteractable, Log.ErrorCount));
    }
}

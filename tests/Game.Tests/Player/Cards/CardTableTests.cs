namespace Duskfable.Game.Tests.Player.Cards;

/// <summary>The card table by itself, over a game that stands still. In the hard mode nobody deals, so the tests do.</summary>
public sealed class CardTableTests : CardPlay
{
    private readonly List<string> _heard = [];

    public CardTableTests()
    {
        Preferences.SetInt(HardMode.Entry, 1);
        Begin();
        Time.Scale = 0;
        Table.CardSelected += card => _heard.Add($"picked {card}");
        Table.Hidden += () => _heard.Add("hidden");
    }

    [Fact]
    public void Clicks_count_once_all_cards_lie_open_and_one_pick_closes_the_table()
    {
        Fill();
        Table.Show();
        Assert.False(Table.Reroll());
        Game.Advance(0.7f);
        Click(0);
        Assert.True(Table.IsBusy && _heard.Count == 0);
        Game.Advance(0.12f);
        Assert.False(Table.IsBusy);

        Click(0);
        Click(1);
        Game.Advance(0.3f);
        Assert.Equal(["picked 0"], _heard);
        Assert.True(Table.IsVisible);
        Game.Advance(0.5f);
        Assert.Equal(["picked 0", "hidden"], _heard);
        Assert.False(Table.IsVisible);
        Table.SetVisible(true);
        Assert.Equal((true, 1), (Table.IsVisible, Table.contentGroup.Alpha));

        // The next hand lies as if nothing had happened.
        Fill();
        Table.Show();
        Game.Advance(1.4f);
        foreach (var card in Table.cards)
        {
            Assert.Equal(1, card.Get<Group>()!.Alpha);
            Assert.Equal(1, card.Transform.Scale.X);
            Assert.Equal(card.restGlowAlpha, card.glow.Colour.A / 255f, 0.01f);
        }
    }

    [Fact]
    public void A_card_rises_to_the_pointer_only_while_the_hand_lies_open()
    {
        var (card, firstCard, nothing) = (Table.cards[0], new Vector2(188, 397), new Vector2(10, 10));
        Game.PointerMove(0, firstCard);
        Fill();
        Table.Show();
        Game.Advance(0.7f);
        Assert.Equal(1, card.Transform.Scale.X);
        Game.Advance(0.6f);
        Assert.Equal((card.hoverScale, card.hoverGlowAlpha), (card.Transform.Scale.X, card.glow.Colour.A / 255f), Near);
        Game.PointerMove(0, nothing);
        Game.Advance(0.3f);
        Assert.Equal((1, card.restGlowAlpha), (card.Transform.Scale.X, card.glow.Colour.A / 255f), Near);
    }

    [Fact]
    public void A_spin_shows_each_new_face_once()
    {
        Fill("old");
        Table.Show();
        Game.Advance(0.9f);
        Fill("new");
        Assert.True(Table.Reroll());
        Assert.False(Table.Reroll());
        Game.Advance(0.55f);
        Assert.All(Table.cards, card => Assert.StartsWith("new", card.Data.title));
        Assert.All(Table.cards, card => Assert.True(card.front.Active && !card.back.Active && card.Interactable));
    }

    [Fact]
    public void Several_picks_fill_the_column_and_the_last_one_closes()
    {
        (Table.BossLevel, Table.BossSkillSlots) = (true, 2);
        for (var pick = 0; pick < 3; pick++)
        {
            Fill($"hand {pick}");
            Table.Show();
            Game.Advance(0.9f);
            Click(pick);
            Game.Advance(1.3f);
            Assert.Equal(pick == 0, Table.IsVisible);
        }
        // The third found no room; it counts all the same.
        Assert.Equal(["hand 0", "hand 1"], Table.PickedSkills.Select(card => card.title));
        Assert.Equal(["picked 0", "picked 1", "hidden", "picked 2", "hidden"], _heard);
        Assert.Equal(2, Table.pickedColumn!.SlotCount);
        Assert.Null(Scene.FirstNamed("FlyingIcon"));
        Table.BossSkillSlots = -3;
        Assert.Equal(1, Table.BossSkillSlots);
    }

    [Fact]
    public void Who_deals_again_from_within_the_report_keeps_the_table_open()
    {
        void DealAgain(int card)
        {
            Table.CardSelected -= DealAgain;
            Fill("again");
            Table.Show();
        }
        Table.CardSelected += DealAgain;
        Fill();
        Table.Show();
        Game.Advance(0.9f);
        Click(2);
        Game.Advance(2);
        Assert.True(Table.IsVisible && !Table.IsBusy);
        Assert.Equal(["picked 2"], _heard);

        var closed = 0;
        Table.Hide(() => closed++);
        Game.Advance(0.1f);
        Table.Hide(() => closed++);
        Game.Advance(0.3f);
        Table.Hide(() => closed++);
        Assert.Equal(2, closed); // the first was overtaken by the second
    }

    [Fact]
    public void Wrong_hands_are_refused_by_name()
    {
        Assert.Contains("Card index must be 0..2.", Assert.Throws<ArgumentOutOfRangeException>(() => Table.SetInfo(3, default)).Message);
        Assert.Equal("CardSelectScreen needs exactly 3 cards, got 1.",
            Assert.Throws<ArgumentException>(() => Table.Reroll([default])).Message);
        Assert.False(Table.IsVisible);
    }

    private static bool Near((float, float) a, (float, float) b) =>
        MathF.Abs(a.Item1 - b.Item1) < 0.01f && MathF.Abs(a.Item2 - b.Item2) < 0.01f;

    private static void Fill(string title = "card")
    {
        for (var i = 0; i < Table.CardCount; i++)
            Table.SetInfo(i, title, null, "text", CardRarity.Rare);
    }

    private void Click(int card)
    {
        Game.Click($"card {card + 1}");
        Game.Step();
    }
}

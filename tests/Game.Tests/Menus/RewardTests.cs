namespace Duskfable.Game.Tests.Menus;

/// <summary>What was granted stands on the board, once a kind, and reaches the player whether he sees it or not.</summary>
public sealed class RewardTests : ContentTests
{
    private readonly Host _host;

    public RewardTests()
    {
        _host = new Host(new HostOptions { Scene = SelectScene.Name });
        _host.Advance(0.2f);
    }

    public override void Dispose()
    {
        Assert.Equal(0, Log.ErrorCount);
        _host.Dispose();
        base.Dispose();
    }

    private static ReceiveItemManager Funnel => ReceiveItemManager.Instance;

    [Fact]
    public void Each_kind_has_one_cell_and_a_late_one_joins_them()
    {
        var gold = CharacterStats.Instance.playerGold;
        Funnel.AddPopUpItemQueue(ItemUniversalID.GOLD, 6_000);
        Funnel.AddPopUpItemQueue(ItemUniversalID.GOLD, 6_000);
        Funnel.AddPopUpItemQueue(ItemUniversalID.GEM, -5);
        Funnel.AddPopUpItemQueue(ItemUniversalID.ITEM_EPIC, 3);
        Funnel.AddPopItemMaterial(4, 2);
        Funnel.OpenItemReceivePopUp();
        Funnel.AddPopUpItemQueue(ItemUniversalID.KEY, 1);
        _host.Advance(1);
        Assert.Equal(["Gold 12K", "3 pieces", "Rope 4"], Board());

        Funnel.DoubleOnlyMaterialReward();
        Funnel.DoubleOnlyMaterialReward();
        _host.Advance(1);
        Assert.Equal("Rope 8", Board()[^1]);

        Funnel.OpenItemReceivePopUp();
        _host.Advance(1);
        Assert.Contains("Key 1", Board());

        _host.Click("TakeRewards");
        _host.Advance(1);
        Assert.False(Funnel.IsReceivePopupOpen);
        Assert.Equal((gold + 12_000, 1, 8, 3), (
            CharacterStats.Instance.playerGold, CharacterStats.Instance.totalDailyChestKey,
            InventoryManager.Instance.fragmentArray[2], InventoryManager.Instance.itemList.Count));
    }

    [Fact]
    public void The_tally_stops_where_the_purse_does()
    {
        Funnel.AddPopUpItemQueue(ItemUniversalID.GOLD, int.MaxValue);
        Funnel.AddPopUpItemQueue(ItemUniversalID.GOLD, 5);
        Assert.Equal((int.MaxValue, int.MaxValue), (Funnel.totalGoldReceive, CharacterStats.Instance.playerGold));
    }

    [Fact]
    public void A_hundred_pieces_hang_in_rows_of_five_and_scroll()
    {
        Funnel.AddPopUpItemQueue(ItemUniversalID.ITEM_COMMON, 100);
        Funnel.OpenItemReceivePopUp();
        _host.Advance(3);
        var cells = Scene.All<RewardCell>();
        Assert.Equal(100, cells.Length);
        Assert.All(cells.GroupBy(cell => ((RectTransform)cell.Transform).AnchoredPosition.X), column => Assert.Equal(20, column.Count()));
        var scroll = Funnel.popup.scroll;
        var last = (RectTransform)cells.MinBy(cell => ((RectTransform)cell.Transform).AnchoredPosition.Y)!.Transform;
        Assert.True(scroll.Shows((RectTransform)cells[0].Transform));
        Assert.False(scroll.Shows(last));
        for (var press = 0; press < 40; press++)
        {
            _host.Press(Keys.Down);
            _host.Step(2);
            _host.Release(Keys.Down);
            _host.Advance(0.3f);
        }
        Assert.True(scroll.Shows(last));
    }

    [Theory]
    [InlineData(-5, "0", "0")]
    [InlineData(9_999, "9999", "9999")]
    [InlineData(12_345, "12345", "12K")]
    [InlineData(100_500, "100K", "100K")]
    [InlineData(101_500, "102K", "102K")]
    [InlineData(123_456_789, "123M", "123M")]
    [InlineData(99_999_999, "100000K", "100M")]
    public void Large_numbers_are_short(double number, string purse, string cell) =>
        Assert.Equal((purse, cell), (NumberShortener.FormatNumber(number), NumberShortener.FormatNumberSmall(number)));

    private static List<string> Board()
    {
        var shown = Scene.All<RewardCell>();
        var told = shown.Where(cell => !cell.slot.isItemPreview).Select(cell => $"{cell.title.Text} {cell.slot.amountText.Text}").ToList();
        var pieces = shown.Length - told.Count;
        if (pieces > 0)
            told.Insert(1, $"{pieces} pieces");
        return told;
    }
}

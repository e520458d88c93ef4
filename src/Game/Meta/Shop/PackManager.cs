namespace Duskfable.Game;

/// <summary>A pack of the shop: it shows what is in it, and hands it over when the store has been paid.</summary>
[Order(StartOrder.MenuScreens)]
public class PackManager : Component
{
    /// <summary>Seconds that the pack is there, of which some have passed when the player comes; 0 for always.</summary>
    public float totalTimeRemaining;
    public Label countDownTextPack;

    /// <summary>In the order in which it is shown and granted.</summary>
    public RewardSalePack[] packReward = [];
    /// <summary>One for each thing; pressed, it tells what it is.</summary>
    public ReceiveItemSlot[] cells = [];

    public Entity soldOutImage, buyButton;

    private int _shownSecond = -1;

    protected override void Started()
    {
        totalTimeRemaining = Rng.Float(0, totalTimeRemaining);
        SetPackSprite();
    }

    protected override void Frame()
    {
        if (totalTimeRemaining <= 0)
            return;
        totalTimeRemaining -= Time.Delta;
        var second = (int)Math.Max(0, totalTimeRemaining);
        if (second == _shownSecond)
            return;
        _shownSecond = second;
        countDownTextPack.Text = "Time remaining: " + Countdown.Tell(TimeSpan.FromSeconds(second));
    }

    /// <summary>The store has been paid.</summary>
    public virtual void BuyPack() => Give(packReward);

    public void SetPackSprite() => Fill(cells, packReward);

    public static void Fill(ReceiveItemSlot[] cells, RewardSalePack[] pack)
    {
        var funnel = ReceiveItemManager.Instance;
        for (var i = 0; i < cells.Length; i++)
        {
            var reward = pack[i];
            if (SlotOf(reward, ItemUniversalID.WEAPON) is { } slot)
            {
                funnel.FillPiece(cells[i], slot, reward.rare, reward.itemStyle);
                continue;
            }
            funnel.Fill(cells[i], (ItemUniversalID)reward.itemID, reward.amount);
            // A pack makes more of what is in it: every large number is short, and materials look rare.
            cells[i].amountText.Text = NumberShortener.FormatNumberSmall(reward.amount);
            if (SlotOf(reward, ItemUniversalID.MATERIAL_Weapon) is not null)
                cells[i].itemRarity.Sprite = funnel.itemColorRarity[(int)ITEM_RARITY.Rare];
        }
    }

    /// <summary>Tells what a thing in the pack is.</summary>
    public void PackReviewItemButton(int index) => cells[index].OpenItemPreview();

    public void SetResetPackage() => ShowSoldOut(false);
    public void SetPackageDisable() => ShowSoldOut(true);

    /// <summary>Credits everything first; what the screens show of it comes last.</summary>
    public static void Give(RewardSalePack[] pack)
    {
        var funnel = ReceiveItemManager.Instance;
        foreach (var reward in pack)
            if (SlotOf(reward, ItemUniversalID.WEAPON) is { } slot)
                funnel.AddPieces([new Item((ITEM_TYPE)slot, (ITEM_RARITY)reward.rare, reward.itemStyle)], true);
            else if (SlotOf(reward, ItemUniversalID.MATERIAL_Weapon) is { } materialSlot)
                funnel.AddMaterialReward(reward.amount, materialSlot, true);
            else
                funnel.AddPopUpItemQueue((ItemUniversalID)reward.itemID, reward.amount);
        ShopManager.RunUI("OpenItemReceivePopUp", funnel.OpenItemReceivePopUp);
    }

    /// <summary>Its slot, when it is of the eight kinds that begin with this one.</summary>
    private static int? SlotOf(RewardSalePack reward, ItemUniversalID first) =>
        reward.itemID - (int)first is >= 0 and < CharacterStats.Slots and var slot ? slot : null;

    private void ShowSoldOut(bool soldOut)
    {
        soldOutImage.Active = soldOut;
        buyButton.Active = !soldOut;
    }
}

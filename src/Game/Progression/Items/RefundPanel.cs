using System.Globalization;

namespace Duskfable.Game;

/// <summary>Takes the slot of a worn piece back to its first level and gives back what was put into it, so that it can go into another slot.</summary>
public class RefundPanel : Component
{
    /// <summary>The smith keeps the rest of the gold; the material comes back whole.</summary>
    public const float GoldShare = 0.8f;

    public PaperPanel panel;
    public Image mainItemRefundIcon, mainItemRefundRarity, mainItemAfterRefundIcon, mainItemAfterRefundRarity, materialRefundIcon;
    public Label mainItemRefundLevelText, mainItemAfterRefundLevelText, goldAmountRefundText, fragmentAmountRefundText;

    public int totalGoldRefund, totalFragmentRefund;

    private Item _item;

    private static InventoryManager Store => InventoryManager.Instance;
    private static InventoryUI Page => InventoryUI.Instance;

    public void Open(Item item)
    {
        SetItemRefund(item);
        panel.Open();
    }

    public void SetItemRefund(Item item)
    {
        _item = item;
        int slot = (int)item.type, level = Store.itemLevel[slot];
        var gold = 0L;
        totalFragmentRefund = 0;
        for (var paid = 1; paid <= level; paid++)
        {
            gold += Store.GetGoldCostUpgrade(paid);
            totalFragmentRefund += Store.GetDeisgnCost(paid);
        }
        totalGoldRefund = (int)(gold * GoldShare);

        mainItemRefundIcon.Sprite = mainItemAfterRefundIcon.Sprite = Store.StyleOf(item).itemInfo.icon;
        mainItemRefundRarity.Sprite = mainItemAfterRefundRarity.Sprite = Page.iconRaritySprArr[(int)item.rare];
        mainItemRefundLevelText.Text = $"Lv.{level + 1}";
        mainItemAfterRefundLevelText.Text = "Lv.1";
        goldAmountRefundText.Text = NumberShortener.FormatNumber(totalGoldRefund);
        fragmentAmountRefundText.Text = totalFragmentRefund.ToString(CultureInfo.InvariantCulture);
        materialRefundIcon.Sprite = ReceiveItemManager.Instance.materialSprite[slot];
    }

    public void ConfirmRefund()
    {
        if (!panel.IsOpen)
            return;
        var slot = (int)_item.type;
        var before = InventoryUI.Sums();
        Page.SetLevel(slot, 0);
        CharacterStats.Instance.IncreaseGold(totalGoldRefund);
        Store.IncreaseFragmentArray(slot, totalFragmentRefund);
        panel.Close();
        DisplayEquipment.Instance.CloseDisplayEquipment();
        Page.TellChange(_item, before);
        Page.grid.ToTop();
    }
}

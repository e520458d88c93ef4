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

    /// <summary>The choice between a lower rarity and the first level; a panel without it gives back the level.</summary>
    public Image? downGradeButton, downLevelButton, materialRefundRarity;
    public Sprite? enableButtonSprite, disableButtonSprite;
    public bool isDownGradePanel;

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
        isDownGradePanel = false;
        materialRefundRarity?.Entity.Active = false;
        downGradeButton?.Entity.Active = false;
        downLevelButton?.Entity.Active = false;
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

    public void DownGradeButton() => Choose(downGrade: true);
    public void DownLevelButton() => Choose(downGrade: false);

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

    private void Choose(bool downGrade)
    {
        isDownGradePanel = downGrade;
        materialRefundRarity?.Entity.Active = downGrade;
        downGradeButton?.Sprite = downGrade ? enableButtonSprite : disableButtonSprite;
        downLevelButton?.Sprite = downGrade ? disableButtonSprite : enableButtonSprite;
    }
}

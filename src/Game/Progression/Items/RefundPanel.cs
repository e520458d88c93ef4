namespace Duskfable.Game;

/// <summary>
/// Gives a piece back for what was put into it. How much that is, nobody has settled yet, so nothing opens this sheet.
/// </summary>
public class RefundPanel : Component
{
    public Image mainItemRefundIcon, mainItemRefundRarity, mainItemAfterRefundIcon, mainItemAfterRefundRarity;
    public Entity materialRefundRarity;
    public Image downGradeButton, downLevelButton;
    public Sprite enableButtonSprite, disableButtonSprite;

    public int totalGoldRefund, totalFragmentRefund, totalMaterialRefund;
    /// <summary>The piece itself loses a rarity, instead of its slot a level.</summary>
    public bool isDownGradePanel;

    public void SetItemRefund(Item item)
    {
        isDownGradePanel = false;
        materialRefundRarity.Active = downGradeButton.Entity.Active = downLevelButton.Entity.Active = false;
        totalGoldRefund = totalFragmentRefund = 0;
        mainItemRefundIcon.Sprite = mainItemAfterRefundIcon.Sprite = InventoryManager.Instance.StyleOf(item).itemInfo.icon;
        mainItemRefundRarity.Sprite = mainItemAfterRefundRarity.Sprite = InventoryUI.instance.iconRaritySprArr[(int)item.rare];
    }

    public void DownGradeButton() => Choose(downGrade: true);
    public void DownLevelButton() => Choose(downGrade: false);

    public void ConfirmRefund()
    {
        var store = InventoryManager.Instance;
        var page = InventoryUI.instance;
        var item = page.itemList[page.currentItemSelect];
        if (totalGoldRefund > 0)
            store.IncreaseGold(totalGoldRefund);
        if (totalFragmentRefund > 0)
            store.IncreaseFragmentArray((int)item.type, totalFragmentRefund);
        Entity.Active = false;
        DisplayEquipment.Instance.CloseDisplayEquipment();
        page.grid.ToTop();
        CloudSaving.SaveInventory();
    }

    private void Choose(bool downGrade)
    {
        if (isDownGradePanel == downGrade)
            return;
        isDownGradePanel = downGrade;
        materialRefundRarity.Active = downGrade;
        downGradeButton.Sprite = downGrade ? enableButtonSprite : disableButtonSprite;
        downLevelButton.Sprite = downGrade ? disableButtonSprite : enableButtonSprite;
    }
}

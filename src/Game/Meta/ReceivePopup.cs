namespace Duskfable.Game;

/// <summary>The sheet with what was received: a cell for each kind.</summary>
public class ReceivePopup : Component
{
    public PaperPanel panel;
    public Entity cells;
    public ReceiveItemSlot slot;
    /// <summary>By the order of <see cref="ItemUniversalID"/>.</summary>
    public Sprite[] icons = [];

    protected override void Started()
    {
        var funnel = ReceiveItemManager.Instance;
        funnel.popup = this;
        panel.Closed.Add(funnel.PopupClosed);
    }

    public void Open(params ReadOnlySpan<(ItemUniversalID Kind, int Amount)> received)
    {
        for (var i = cells.ChildCount - 1; i >= 0; i--)
            cells.Child(i).Destroy();
        foreach (var (kind, amount) in received)
        {
            if (amount <= 0)
                continue;
            var cell = Scene.Copy(slot.Entity, cells).Need<ReceiveItemSlot>();
            (cell.itemIcon.Sprite, cell.amountText.Text) = (icons[(int)kind], amount.ToString());
            cell.Entity.Active = true;
        }
        panel.Open();
    }
}

namespace Duskfable.Game;

/// <summary>The grid of the satchel. It begins when the satchel is first seen.</summary>
public class InventoryScroll : Component
{
    public RowList Scroll;
    /// <summary>The rows at this moment.</summary>
    public int count;
    public bool InventoryScrollInit;

    protected override void Started()
    {
        Scroll.Fill = OnFillItem;
        InventoryScrollInit = true;
        UpdateData();
    }

    /// <summary>Lays out as many rows as the items need, and always enough to fill the window.</summary>
    public void UpdateData()
    {
        if (!InventoryScrollInit)
            return;
        count = InventoryUI.Instance.RowCount;
        Scroll.Count = count;
    }

    public void UpdateVisible()
    {
        if (InventoryScrollInit)
            Scroll.Refill();
    }

    public void ToTop() => GetUp<ScrollView>()!.ToTop();

    private static void OnFillItem(int row, Entity rowObject)
    {
        for (var column = 0; column < rowObject.ChildCount; column++)
            InventoryUI.Instance.SetSlotScroll(rowObject.Child(column).Need<ItemSlot>(), column + row * rowObject.ChildCount);
    }
}

namespace Duskfable.Game.Older;

/// <summary>Shapes for the transformed hero, for gold and gems.</summary>
public class DisguiseManager : Component
{
    public MainCanvas maincv;
    public ItemBtn[] items = [];
    public ItemBtn? itemFocus;
    public ActionButton Btn;

    protected override void Started()
    {
        Btn.Hide();
        DeselectAll();
    }

    public void DeselectAll()
    {
        foreach (var item in items)
            item.Deselect();
    }

    public void ItemSellect(ItemBtn item)
    {
        itemFocus = item;
        if (item.IsInUse)
            Btn.Hide();
        else if (item.iCollected)
            Btn.Show("Put on", isPayable: true);
        else
            Btn.Show("Buy", CanPay(item));
    }

    public void BtnClick()
    {
        if (itemFocus is not { IsInUse: false } item)
        {
            Btn.Hide();
            return;
        }
        if (item.iCollected)
        {
            maincv.Play_Au_Select();
        }
        else if (CanPay(item))
        {
            maincv.Play_Au_Buy();
            item.Own();
            maincv.Add(-item.Gold, -item.Gems);
        }
        else
        {
            maincv.Play_Au_Click_Failse();
            return;
        }
        Worn.PutOn(Worn.Shape, item.itemName);
        item.Show();
    }

    private static bool CanPay(ItemBtn item) => Wallet.Hub.Holds(item.Gold, item.Gems);
}

namespace Duskfable.Game.Older;

/// <summary>A shape in the hub's shop.</summary>
public class ItemBtn : ShapeItem
{
    /// <summary>The currency ("kiểu tiền"): 0 is gold, all else gems.</summary>
    public int KieuTien;
    public DisguiseManager disguiseManager;

    protected override string OwnedEntry => itemName + "C";

    public int Gold => KieuTien == 0 ? price : 0;
    public int Gems => KieuTien == 0 ? 0 : price;

    public void Click()
    {
        disguiseManager.maincv.Play_Au_Click();
        Show();
    }

    public void Show()
    {
        disguiseManager.DeselectAll();
        disguiseManager.ItemSellect(this);
        Select();
    }

    public override void Select()
    {
        base.Select();
        Transform.Scale = new Vector3(0.95f, 0.9f, 1);
    }

    public override void Deselect()
    {
        base.Deselect();
        Transform.Scale = new Vector3(0.9f, 0.85f, 1);
    }
}

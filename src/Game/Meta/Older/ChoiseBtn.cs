namespace Duskfable.Game.Older;

/// <summary>What can be done with the chosen shape of the first shop.</summary>
public class ChoiseBtn : Component
{
    private static readonly string[] Words = ["USE", "USE", "BUY", "BUY", "UNLOCK"];

    public ItemScript[] items = [];
    public Label word;
    public ShopCanvas shop;
    public mainlv sounds;

    private ItemScript _item = null!;
    private Mode _mode;

    private enum Mode { InUse, Owned, Payable, TooDear, Special }

    public void Show(ItemScript item)
    {
        foreach (var other in items)
            other.Deselect();
        Entity.Active = true;
        _item = item;
        _mode = item.IsInUse ? Mode.InUse
            : item.iCollected ? Mode.Owned
            : item.specChar.Length > 0 ? Mode.Special
            : Wallet.First.Holds(item.price, 0) ? Mode.Payable : Mode.TooDear;
        word.Text = Words[(int)_mode];
        word.Colour = _mode switch { Mode.InUse => Palette.Disabled, Mode.TooDear => Palette.Red, _ => Palette.Gold };
    }

    public void ClickOk()
    {
        switch (_mode)
        {
            case Mode.Owned:
                sounds.ClickNomal();
                Worn.PutOn(Worn.Shape, _item.itemName);
                break;
            case Mode.Payable:
                sounds.ClickBuy();
                _item.Own();
                shop.Add(-_item.price, 0);
                break;
            case Mode.Special:
                sounds.ClickBuy();
                InappCanvas.Instance?.Open();
                return;
            default:
                sounds.ClickLevelSellectFalse();
                break;
        }
        _item.Sellect();
    }
}

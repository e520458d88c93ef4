namespace Duskfable.Game;

/// <summary>An offer: its place in the shop, and the sheet that it opens.</summary>
public class SaleOffer : Component
{
    public PaperPanel panel;
    /// <summary>What stands in its place in the shop: the way to the sheet, or what it still takes, or that he has it.</summary>
    public Entity look, locked, bought;
    /// <summary>What it still takes.</summary>
    public Label opens;

    /// <summary>What is in it.</summary>
    public ReceiveItemSlot[] cells = [];

    public bool IsForSale => look.Active;

    public void Show(bool isOpen, bool isBought)
    {
        look.Active = isOpen && !isBought;
        locked.Active = !isOpen && !isBought;
        bought.Active = isBought;
    }
}

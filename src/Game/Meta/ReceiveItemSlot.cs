namespace Duskfable.Game;

/// <summary>One cell of a list of rewards.</summary>
[Shell]
public partial class ReceiveItemSlot : Component
{
    public Image itemIcon;
    public Label amountText;
}

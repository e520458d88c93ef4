namespace Duskfable.Game;

/// <summary>The one way by which rewards reach the player.</summary>
[Shell]
public partial class ReceiveItemManager : Component
{
    public static ReceiveItemManager Instance;

    public void AddItemReward(ItemUniversalID id, int amount, bool queueForPopup) { }
    public void AddPopUpItemQueue(ItemUniversalID id, int amount) => AddItemReward(id, amount, true);
    public void OpenItemReceivePopUp() { }
}

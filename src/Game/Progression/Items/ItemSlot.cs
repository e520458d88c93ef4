namespace Duskfable.Game;

/// <summary>One cell of the satchel.</summary>
public class ItemSlot : Component
{
    public Image itemIcon, itemRarity;
    /// <summary>Marks: picked for the forge, worn, ready for the forge, better than what is worn, new or for an empty place.</summary>
    public Entity pickedTick, equipedTick, canForgeIcon, canWearIcon, notiTick;
    /// <summary>Fades what can't be picked.</summary>
    public Group lockedTick;

    /// <summary>The forge page can't take it now.</summary>
    public bool isLockedForged;
    /// <summary>Its place in the list of items.</summary>
    public int itemIndex;

    protected override void Started() => Need<Button>().Clicked.Add(ItemSlotFunction);

    public void ItemSlotFunction() => InventoryUI.Instance.ItemSlotFunction(this);

    public void SetEmpty()
    {
        itemIcon.Entity.Active = canForgeIcon.Active = canWearIcon.Active = equipedTick.Active = notiTick.Active = pickedTick.Active = false;
        itemRarity.Sprite = InventoryUI.Instance.emptyRarityItem;
        lockedTick.Alpha = 1;
    }
}

namespace Duskfable.Game;

/// <summary>Lets the player ask what an icon means. Put it beside the icon's button.</summary>
public class ItemDescriberTouch : Component
{
    public BoardItemType itemType;
    /// <summary>It stands for a piece of equipment, of which slot, style and rarity are given.</summary>
    public bool isEquipment;
    public int itemStyle, itemEquipType, itemRare;

    protected override void Created() => Need<Button>().Clicked.Add(Tell);

    private void Tell()
    {
        if (!Running)
            return;
        if (isEquipment)
            DisplayEquipment.Instance?.SetInfoItemPreview(itemEquipType, itemRare, itemStyle);
        else
            ItemDescriberManager.Instance?.SetBoard(Transform, itemType);
    }
}

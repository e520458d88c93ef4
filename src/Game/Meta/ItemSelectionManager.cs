namespace Duskfable.Game;

/// <summary>Turns a ticket into the piece that the player chooses, or shows what a ticket offers.</summary>
[Shell]
public partial class ItemSelectionManager : Component
{
    public static ItemSelectionManager Instance;

    protected override void Created() => Instance = this;

    public void SetLegendFrameItem(int slotType, bool preview) { }
    public void SetEpicFrameItem(int slotType, bool preview) { }
    public void SetRareFrameItem(int slotType, bool preview) { }
    public void OpenSelectItem() { }
}

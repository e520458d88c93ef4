namespace Duskfable.Game;

/// <summary>The sheet about one piece of equipment.</summary>
[Shell]
public partial class DisplayEquipment : Component
{
    public static DisplayEquipment Instance;

    /// <summary>Shows a piece that the player doesn't own.</summary>
    public void SetInfoItemPreview(int type, int rare, int style) { }
}

namespace Duskfable.Game;

/// <summary>Pictures for a chest whose finds are shown one by one.</summary>
public class OpenChestManager : Component
{
    public Image[] treasureSlotArrayImg = [];
    public Sprite[] equipmentSpriteArray = [];
}

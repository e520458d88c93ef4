namespace Duskfable.Game;

/// <summary>Short messages over the screen that say why something cannot be done.</summary>
[Shell]
public partial class NotifyMaterialManager : Component
{
    public static NotifyMaterialManager instance;
    public void SpawnNotification(NotifyMissingType type) { }
}

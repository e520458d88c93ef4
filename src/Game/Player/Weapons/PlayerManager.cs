namespace Duskfable.Game;

/// <summary>Templates of the health bars over the hero and the enemies.</summary>
[Shell]
public partial class PlayerManager : Component
{
    public static PlayerManager instance;
    public static PlayerManager Instance => instance != null ? instance : instance = Scene.First<PlayerManager>()!;
    public Entity PlayerHudPrefab, enemyHudPrefab, bossHudPrefab;
}

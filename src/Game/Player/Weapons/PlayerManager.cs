namespace Duskfable.Game;

/// <summary>Templates of the health bars over the hero, the enemies and the great bosses.</summary>
public class PlayerManager : Component
{
    private static PlayerManager _instance;
    public static PlayerManager Instance => Managers.OfScene(ref _instance);

    public Entity PlayerHudPrefab, enemyHudPrefab, bossHudPrefab;

    protected override void Created() => _instance = this;

    public void RestartPlayer() { }
}

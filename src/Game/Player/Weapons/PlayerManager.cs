namespace Duskfable.Game;

/// <summary>Templates of the health bars over the hero, the enemies and the great bosses.</summary>
public class PlayerManager : Component
{
    public static PlayerManager instance;
    public static PlayerManager Instance => Managers.OfScene(ref instance);

    public Entity PlayerHudPrefab, enemyHudPrefab, bossHudPrefab;

    protected override void Created() => instance = this;

    public void RestartPlayer() { }
}

namespace Duskfable.Game;

/// <summary>Templates of the health bars over the hero, the enemies and the great bosses.</summary>
public class PlayerManager : Component
{
    public static PlayerManager Instance { get => field.Alive()!; private set; }

    public Entity PlayerHudPrefab, enemyHudPrefab, bossHudPrefab;

    protected override void Created() => Instance = this;

    public void RestartPlayer() { }
}

namespace Duskfable.Game;

/// <summary>
/// An older start of a run: shortly after the scene has begun, it stops the game and deals the first hand. Stages have their own.
/// </summary>
public class GameManagerBackup : Component
{
    private const float StartDelay = 1;
    private const float DealDelay = 0.2f;

    public static GameManagerBackup Instance { get => field.Alive()!; private set; }

    public GameState _gameState;
    public AbilityManagerUI abilityManagerUI;
    public bool isFirstAbitlyPick;
    public Button restartGame;

    protected override void Created() => Instance = this;

    protected override void Started()
    {
        restartGame.Clicked.Add(RestartGame);
        StartGame();
    }

    public void StartGame() => Run(Begin());
    public void RestartGame() => Scene.Reload();

    public void PauseGame()
    {
        _gameState = GameState.Paused;
        StageTime.Hold(this);
    }

    public void UnpauseGame()
    {
        _gameState = GameState.Unpaused;
        StageTime.Release(this);
    }

    private IEnumerator<Wait> Begin()
    {
        yield return Wait.RealSeconds(StartDelay);

        PauseGame();
        GameplayUI.Instance.EnableTransparentScreen();
        yield return Wait.RealSeconds(DealDelay);

        // From here on the cards hold the game.
        abilityManagerUI.TurnOnSlot();
        StageTime.Release(this);
        yield return Wait.Until(() => isFirstAbitlyPick);
    }
}

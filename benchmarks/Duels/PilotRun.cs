using Duskfable.Desktop;
using Duskfable.Game;

namespace Duskfable.Benchmarks;

/// <summary>The pilot at the keys, with the steady player's hero, and what it costs him.</summary>
internal sealed class PilotRun : IDisposable
{
    private readonly string _save = Directory.CreateTempSubdirectory("pilot").FullName;
    private readonly Host _game;
    private readonly Pilot _pilot;
    private float _health;
    private int _lives;

    public PilotRun(string scene, int stage, int luck, Action? prepare = null)
    {
        _game = new Host(new HostOptions { Scene = scene, SaveFolder = _save, Seed = luck });
        (CharacterStats.Instance.playerDMG, CharacterStats.Instance.playerHP) = SteadyHero.At(stage);
        prepare?.Invoke();
        _game.Step();
        _pilot = new Pilot(_game);
    }

    public int Hits { get; private set; }
    /// <summary>In lives: the hits together.</summary>
    public float Loss { get; private set; }
    public int LivesLost { get; private set; }

    /// <summary>No life is left, and a board asks what now.</summary>
    public static bool IsLost => MainEventsLog.Instance.Alive() is { } stage && (stage.HoiSinhCanvas.Active || stage.GameOverCanvas.Active);

    public void Step()
    {
        _pilot.Steer();
        _game.Step();
        // The last stage ends in a scene without him.
        if (NinjaMovementScript.Instance.Alive() is not { } hero)
            return;
        var lives = MainEventsLog.Instance.Life;
        if (hero.currentHp < _health)
        {
            Hits++;
            Loss += (_health - Math.Max(0, hero.currentHp)) / CharacterStatsInGame.Instance.GetMaxHP();
        }
        if (lives < _lives)
            LivesLost++;
        (_health, _lives) = (hero.currentHp, lives);
    }

    public void Dispose()
    {
        _game.Dispose();
        Directory.Delete(_save, recursive: true);
    }
}

using Duskfable.Content;
using Duskfable.Desktop;
using Duskfable.Game;

namespace Duskfable.Benchmarks;

/// <summary>The pilot at the keys, or whoever takes them from him, with the steady player's hero.</summary>
internal sealed class PilotRun : IDisposable
{
    private readonly string _save = Directory.CreateTempSubdirectory("pilot").FullName;
    private readonly Host _game;

    public PilotRun(string scene, int stage, int luck, PlayStyle style = PlayStyle.Well)
    {
        _game = new Host(new HostOptions { Scene = scene, SaveFolder = _save, Seed = luck });
        (CharacterStats.Instance.playerDMG, CharacterStats.Instance.playerHP) = SteadyHero.At(stage);
        _game.Step();
        Pilot = new Pilot(_game, style);
    }

    public Pilot Pilot { get; private set; }

    /// <summary>Somebody else fights this boss in his way, until he is disposed of.</summary>
    public BossPlayer TakeOver(ArenaBoss boss, BossWay way)
    {
        foreach (var key in Hands.All)
            _game.Release(key);
        // He remembers what he held.
        Pilot = new Pilot(_game);
        return new BossPlayer(_game, boss, way);
    }

    public void Step(BossPlayer? player = null)
    {
        if (player is null)
            Pilot.Steer();
        else
            player.Steer();
        _game.Step();
    }

    public void Dispose()
    {
        _game.Dispose();
        Directory.Delete(_save, recursive: true);
    }
}

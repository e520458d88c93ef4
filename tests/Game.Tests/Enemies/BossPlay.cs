namespace Duskfable.Game.Tests.Enemies;

/// <summary>A boss in his arena.</summary>
public abstract class BossPlay : ContentTests
{
    protected const int Tough = 1_000_000;
    protected const float Inside = 18;
    protected const float Floor = 2.6f;

    private Host? _game;

    protected static NinjaMovementScript Hero => NinjaMovementScript.Instance;

    public override void Dispose()
    {
        _game?.Dispose();
        base.Dispose();
    }

    /// <summary>In his arena, with his name on the screen; his bar is about to fill.</summary>
    protected (Host Game, ArenaBoss Boss) Meet(string figure, bool isHard = false)
    {
        var game = _game = new Host(new HostOptions { Scene = $"boss-{figure}" });
        Preferences.SetInt("S1", 1); // the last one has had his say
        Preferences.SetInt(HardMode.Entry, isHard ? 1 : 0);
        game.Advance(3);
        Stand(Inside);
        game.Step(2);
        var boss = Assert.Single(Scene.All<ArenaBoss>());
        game.Advance(boss.entranceSeconds);
        if (boss is LegacyBoss older)
            older.hp = 1;
        return (game, boss);
    }

    protected static void Stand(float x)
    {
        Hero.currentHp = Tough;
        Hero.Transform.Position = new Vector3(x, Floor + 1.2f, 0);
    }
}

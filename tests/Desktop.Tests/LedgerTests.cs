using Duskfable.Game;

namespace Duskfable.Desktop.Tests;

/// <summary>A stage as the pilot plays it, and the account of it: what was taken, earned, learnt and spent.</summary>
public sealed class LedgerTests : ContentTests
{
    private const int Patience = 16_000;

    [Fact]
    public void What_a_stage_brings_is_what_was_seen_in_it()
    {
        using var run = new Run(Options.Read(["--scene", "title", "--headless", "--pilot", "--seed", "7", "--save", Saves, "--frames", $"{Patience}"]));
        run.MakeFolders();
        run.Start();
        while (MainEventsLog.Instance == null)
            run.Step();
        var (stage, profile, hero) = (MainEventsLog.Instance, CharacterStats.Instance, NinjaMovementScript.Instance);
        var (gold, energy, began) = (profile.playerGold, profile.playerEnergy, Time.Now);
        // Jars hold big coins only now and then, so one lies on his way.
        var big = Prefabs.Build("big-coin")!;
        big.Transform.Position = hero.Transform.Position + new Vector3(6, 0, 0);
        Scene.Add(big);
        var coins = new List<int>();
        var fallen = new HashSet<Entity>();
        var seen = stage.coin;
        while (!run.Over)
        {
            run.Step();
            if (stage.coin != seen)
                coins.Add(stage.coin - seen);
            seen = stage.coin;
            fallen.UnionWith(Scene.All<EnemyBase>().Where(enemy => enemy.isAlreadyDie).Select(enemy => enemy.Entity));
        }
        Assert.True(Pilot.Done, Pilot.Whereabouts);

        // Gold: small coins and big ones, and all of it in the purse at home.
        Assert.True(coins.Count >= 20 && coins.Max() > 2 * coins.Min(), $"Paid: {string.Join(' ', coins)}");
        Assert.True(fallen.Count > 4);
        Assert.Equal(coins.Sum(), profile.playerGold - gold);
        Assert.Equal(coins.Sum(), Preferences.GetInt("_Gold"));

        // Experience: every level of the stage, an ability for each, and the third scroll.
        Assert.Equal(MapStats.Instance.abilityEXP.Length, stage.currentTotalSkillCheck);
        Assert.Equal(3, stage.newScroll);
        Assert.Equal(3, CloudSaving.Instance.levelProgress[0]);

        // The road costs no energy, which grows by one a minute.
        Assert.InRange(profile.playerEnergy - energy, (int)((Time.Now - began) / 60) - 1, (int)((Time.Now - began) / 60) + 1);
    }
}

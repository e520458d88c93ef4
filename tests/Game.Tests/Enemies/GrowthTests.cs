namespace Duskfable.Game.Tests.Enemies;

/// <summary>How strong the campaign's enemies are.</summary>
public sealed class GrowthTests : ContentTests
{
    private const int Stages = 60, Stretch = 5;

    private readonly Host _game;

    public GrowthTests()
    {
        _game = new Host(new HostOptions { Scene = "b1" });
        _game.Step(5);
    }

    public override void Dispose()
    {
        _game.Dispose();
        base.Dispose();
    }

    /// <summary>A boss's stage may be easier than the one before, but never five stages than the five before them.</summary>
    [Fact]
    public void Enemies_grow_from_stretch_to_stretch_and_with_each_level_of_a_stage()
    {
        var stage = MainEventsLog.Instance;
        Func<float, int>[] strengths = [stage.GetHpCalculate, stage.GetDamageCalculate];
        foreach (var strength in strengths)
        {
            var last = 0.0;
            for (var first = 1; first <= Stages; first += Stretch)
            {
                var average = Enumerable.Range(first, Stretch).Average(number => In(number, strength));
                Assert.True(average > last, $"Stages {first} to {first + Stretch - 1} are easier than those before.");
                last = average;
            }
            stage.currentLevel = "1";
            stage.InitBaseStats();
            var fresh = strength(1000);
            stage.LenLevelQuai();
            Assert.True(strength(1000) > fresh);
        }

        int In(int number, Func<float, int> strength)
        {
            stage.currentLevel = number.ToString();
            stage.InitBaseStats();
            return strength(1000);
        }
    }
}

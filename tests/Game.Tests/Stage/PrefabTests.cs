namespace Duskfable.Game.Tests.Stage;

/// <summary>A level designer may put anything anywhere.</summary>
public sealed class PrefabTests : ThingPlay
{
    [Fact]
    public void Everything_can_be_placed_as_it_is()
    {
        Hero.tgbv = float.MaxValue;
        foreach (var name in Prefabs.Names.Where(name => name != HeroPrefab.Name).ToArray())
        {
            var thing = Stand(name, 14);
            Game.Advance(0.5f);
            thing.Destroy();
            Game.Step();
            Time.Scale = 1;
            Assert.Empty(Log.Lines.Where(line => line.Level == LogLevel.Error).Select(line => $"{name}: {line.Text}"));
        }
    }
}

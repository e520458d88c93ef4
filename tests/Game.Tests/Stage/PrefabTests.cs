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
            foreach (var box in thing.GetAllDown<EnemyColliderDamage>(withInactive: true))
                Assert.True(box.attackTime > 0 || box.Get<Collider>() is null, $"{name}: {box.Entity.Name} would hurt in each step");
            Game.Advance(0.5f);
            thing.Destroy();
            Game.Step();
            Time.Scale = 1;
            Assert.Empty(Log.Lines.Where(line => line.Level == LogLevel.Error).Select(line => $"{name}: {line.Text}"));
        }
    }

    [Fact]
    public void The_map_editor_offers_what_they_have_now()
    {
        const string name = "duskfable.tiled-project";
        var now = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());
        Engine.Maps.TiledProject.Write(now);
        var isSame = File.ReadAllText(now) == File.ReadAllText(Path.Combine(App.ContentFolder, "stages", name));
        File.Delete(now);
        Assert.True(isSame, $"Prefabs have other fields than the editor offers: ./play --tiled-project src/Content/stages/{name}");
    }
}

namespace Duskfable.Game.Tests.Stage;

public sealed class TriggerLayerTests : ContentTests
{
    private static readonly int[] Ground = [GameLayers.Default, GameLayers.Platform, GameLayers.Wall, GameLayers.Obstacle];

    /// <summary>Rays hit triggers: a forgotten one among the ground would block sight, shots and patrols where nobody sees anything.</summary>
    [Fact]
    public void No_trigger_lies_on_a_layer_of_the_ground()
    {
        using var host = new Host(new HostOptions());
        foreach (var name in Prefabs.Names)
            Assert.Empty(Wrong(Prefabs.Build(name)!.GetAllDown<Collider>(withInactive: true), name));
    }

    [Theory]
    [InlineData("b1")]
    [InlineData("b2")]
    [InlineData("gauntlet")]
    [InlineData("workshop")]
    [InlineData("arena")]
    [InlineData("playground")]
    public void Nor_does_one_in_a_scene(string scene)
    {
        using var host = new Host(new HostOptions { Scene = scene });
        host.Step(5);
        Assert.Empty(Wrong(Scene.All<Collider>(withInactive: true), scene));
    }

    private static IEnumerable<string> Wrong(Collider[] colliders, string place) => colliders
        .Where(collider => collider.Trigger && Ground.Contains(collider.Entity.Layer))
        .Select(collider => $"{place}: {collider.Name} below {collider.Entity.Parent?.Name} on layer {collider.Entity.Layer}");
}

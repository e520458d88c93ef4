namespace Duskfable.Game.Tests.Stage;

public sealed class GameLayersTests
{
    [Fact]
    public void Every_game_of_a_process_starts_with_the_layers_of_the_stage()
    {
        for (var game = 0; game < 2; game++)
        {
            using var host = new Host(new HostOptions());
            Assert.Equal(1 << GameLayers.EnemyXuyen | 1 << GameLayers.Check, Layers.Mask("EnemyXuyen", "check", "nothing"));

            var walker = Place("walker", 0, GameLayers.EnemyXuyen);
            var leaper = Place("leaper", 3, GameLayers.EnemyLeap);
            Place("hero", 0, GameLayers.Player, BodyKind.Static);
            Place("hero", 3, GameLayers.Player, BodyKind.Static);
            host.Step(50);
            Assert.True(walker.Transform.Position.Y < 0, "an enemy walks past the hero");
            Assert.True(leaper.Transform.Position.Y > 1, "a leaping one lands on him");
            Layers.SetTouch(GameLayers.EnemyLeap, GameLayers.Player, false);
        }
    }

    private static Entity Place(string name, float x, int layer, BodyKind kind = BodyKind.Dynamic)
    {
        var entity = new Entity(name) { Layer = layer }.With(new Body { Kind = kind }, new BoxCollider { Size = new(1, 2) });
        entity.Transform.Position = new(x, kind == BodyKind.Static ? 0 : 2.5f, 0);
        return Scene.Add(entity);
    }
}

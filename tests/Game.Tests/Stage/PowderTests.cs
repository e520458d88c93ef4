namespace Duskfable.Game.Tests.Stage;

/// <summary>Jars in which powder is kept, one beside the other.</summary>
public sealed class PowderTests : RoadPlay
{
    /// <summary>Each bomb breaks the next jar.</summary>
    [Theory]
    [InlineData(23, 6)]
    [InlineData(53, 5)]
    public void A_row_goes_off_to_its_end(int stage, int jars)
    {
        Begin(stage);
        WhenBroken[] fuses = [.. Scene.All<WhenBroken>(withInactive: true).Where(fuse => fuse.HienOBJ.Any(thing => thing.Get<Boom>() is not null))
            .OrderBy(fuse => fuse.Transform.Position.X)];
        Assert.Equal(jars, fuses.Length);
        Put(fuses[0].Transform.Position);
        fuses[0].thing!.Send("Hit", Vector2.Zero);
        foreach (var fuse in fuses)
        {
            Assert.True(fuse.thing == null, $"the jar at {fuse.Transform.Position} stands");
            Put(fuse.Transform.Position);
            Game.Advance(2.2f);
        }
    }
}

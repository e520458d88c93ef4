using Duskfable.Engine.Maps;

namespace Duskfable.Engine.Tests.Maps;

public sealed class GroundRopesTests
{
    private static readonly Bounds Stage = new(Vector2.Zero, new Vector2(100, 30));

    [Fact]
    public void Only_earth_that_lies_on_no_other_hangs_on_ropes()
    {
        List<Vector2[]> outlines =
        [
            Block(0, 0, 100, 5),
            Block(10, 5, 4, 6), Block(14, 9, 8, 2), // a pillar, and a ledge that it carries
            Block(40, 12, 6, 2), Block(40, 14, 2, 3), // a shelf with a wall on it, in the air
            Block(70, 12, 10, 1), // the roof of a house
        ];
        var tied = GroundRopes.Tie(outlines, Stage, [new Bounds(new(71, 5), new(79, 12))]).ToArray();
        Assert.NotEmpty(tied);
        Assert.All(tied, place => Assert.InRange(place.X, 40, 46));
        Assert.DoesNotContain(tied, place => place.Y == 14 && place.X < 42);
    }

    private static Vector2[] Block(float x, float y, float width, float height) =>
        [new(x, y), new(x, y + height), new(x + width, y + height), new(x + width, y)];
}

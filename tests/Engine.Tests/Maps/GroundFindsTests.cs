namespace Duskfable.Engine.Tests.Maps;

public sealed class GroundFindsTests
{
    private static readonly Sprite[] Mask = [new Sprite { Size = new Vector2(4, 2) }];

    [Fact]
    public void Things_lie_whole_in_deep_ground_and_nowhere_else()
    {
        List<Bounds> solid = [new(new(0, 0), new(50, 6)), new(new(50, 0), new(100, 2)), new(new(100, 0), new(150, 6))];
        var finds = GroundFinds.Lay(Mask, solid, new Bounds(Vector2.Zero, new Vector2(150, 20))).ToArray();
        Assert.Contains(finds, find => find.Middle.X < 50);
        Assert.Contains(finds, find => find.Middle.X > 100);
        Assert.All(finds, find => Assert.Contains(solid, part =>
            part.Min.X <= find.Middle.X - 2 && part.Max.X >= find.Middle.X + 2 && part.Min.Y <= find.Middle.Y - 1 && part.Max.Y >= find.Middle.Y + 1));
    }
}

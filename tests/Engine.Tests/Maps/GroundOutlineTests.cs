namespace Duskfable.Engine.Tests.Maps;

public class GroundOutlineTests
{
    /// <summary>Flat, up a slope of 45 degrees, flat, down into a pit: given in both directions, as an artist may draw it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Floors_walls_and_ceilings_become_edges_of_their_own(bool reversed)
    {
        Vector2[] outline = [new(0, 3), new(10, 3), new(16, 9), new(30, 9), new(30, 2), new(40, 2), new(40, 0), new(0, 0)];
        if (reversed)
            Array.Reverse(outline);

        var edges = GroundOutline.Split(outline);

        Assert.Equal((2, 3, 1), (Count(Face.Floor), Count(Face.Wall), Count(Face.Ceiling)));
        var hill = edges.First(e => e.Face == Face.Floor && e.Points[0] == new Vector2(0, 3));
        Assert.Equal(new Vector2(30, 9), hill.Points[^1]);

        for (var i = 1; i < edges.Count; i++)
            Assert.Equal(edges[i - 1].Points[^1], edges[i].Points[0]);
        Assert.Equal(edges[^1].Points[^1], edges[0].Points[0]);

        int Count(Face face) => edges.Count(e => e.Face == face);
    }

    [Theory]
    [InlineData(45, 10, 2)] // pieces of 15 and 30 degrees
    [InlineData(-45, 10, 2)]
    [InlineData(30, 10, 0)]
    [InlineData(45, 1, 2)] // no room for whole units: shorter pieces, still on the line
    public void Sharp_bends_turn_in_small_steps(float slope, float room, int pieces)
    {
        var rise = MathF.Tan(MathHelper.ToRadians(slope)) * room;
        Vector2[] outline = [new(0, 20), new(room, 20), new(2 * room, 20 + rise), new(2 * room, 0), new(0, 0)];

        var floor = GroundOutline.Split(outline).Single(e => e.Face == Face.Floor).Points;

        Assert.Equal(3 + pieces, floor.Length);
        for (var i = 1; i + 1 < floor.Length; i++)
        {
            Assert.True(floor[i].X > floor[i - 1].X);
            Assert.InRange(MathF.Abs(Angle(floor[i], floor[i + 1]) - Angle(floor[i - 1], floor[i])), 0, 31);
        }
        if (pieces > 0 && room > 5)
            Assert.Equal(1, Vector2.Distance(floor[1], floor[2]), 3);
    }

    private static float Angle(Vector2 a, Vector2 b) => MathHelper.ToDegrees(MathF.Atan2(b.Y - a.Y, b.X - a.X));
}

namespace Duskfable.Game.Tests.Art;

public sealed class PictureTests
{
    [Fact]
    public void Every_drawing_tells_its_size()
    {
        string[] names = [.. Pictures.Names()];
        Assert.Contains("stage/jar", names);
        Assert.All(names, name => Assert.True(Pictures.Find(name) is { Size: { X: > 0, Y: > 0 } }));
    }

    /// <summary>What was measured when they were drawn, and what the picture alone tells.</summary>
    [Theory]
    [InlineData("people/gensai", 0.488f, 0.028f)]
    [InlineData("people/weaver", 0.523f, 0.026f)]
    public void Somebody_newly_drawn_breathes_where_his_body_is(string name, float neck, float feet)
    {
        var look = new NpcIdleLook { findsBody = true };
        look.Place(new Outline(Pictures.Find(name)!));
        Assert.Equal((neck, feet), (look.neck[0], look.feetLine), (a, b) => MathF.Abs(a.Item1 - b.Item1) < 0.15f && MathF.Abs(a.Item2 - b.Item2) < 0.03f);
        Assert.True(look.shoulderLeft[0] < look.neck[0] && look.neck[0] < look.shoulderRight[0]);
        Assert.False(look.findsBody);
    }
}

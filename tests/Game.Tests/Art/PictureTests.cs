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
}

namespace Duskfable.Engine.Tests.Maps;

public class SkylineTests
{
    /// <summary>A sheet that hides 4 of 10 units on its left half and 2 on its right, and comes round again.</summary>
    private static readonly Sheet Steps = Make(width: 100, height: 100, (x, y) => y >= (x < 50 ? 60 : 80));

    [Theory]
    [InlineData(0, 1, 4)]
    [InlineData(3, 6, 2)] // across the step the lower side counts
    [InlineData(8, 9.5f, 2)]
    [InlineData(10.2f, 12.6f, 4)] // begun anew
    [InlineData(9, 11, 2)]
    public void Only_what_is_hidden_along_its_whole_width_is_left_out(float left, float right, float height)
    {
        var skyline = Over(20);
        skyline.Hide(Steps, gone: 0, pixel: 0.1f);
        Assert.Equal(height, skyline.Between(left, right), 0.001f);
    }

    [Theory]
    [InlineData(-1, 3)]
    [InlineData(0.5f, 0)] // a slab in the air hides only itself, so one can see below it
    public void Ground_counts_when_it_reaches_below_the_view(float bottom, float height)
    {
        var skyline = Over(20);
        skyline.Hide(new Bounds(new(-5, bottom), new(30, 3)));
        Assert.Equal(height, skyline.Between(2, 12));
    }

    private static Skyline Over(float width)
    {
        var skyline = new Skyline();
        skyline.Clear(new Bounds(Vector2.Zero, new Vector2(width, 10)));
        return skyline;
    }

    private static Sheet Make(int width, int height, Func<int, int, bool> isSolid)
    {
        var raster = new Raster(width, height, border: 1);
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                if (isSolid(x, y))
                    raster.Pixels.AsSpan(((y + 1) * raster.FullWidth + x + 1) * 4, 4).Fill(255);
        return new Sheet(raster);
    }
}

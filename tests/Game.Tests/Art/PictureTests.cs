using System.Text.Json;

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

    /// <summary>At dusk both are seen, and it crosses them.</summary>
    [Fact]
    public void A_sky_and_its_later_one_have_the_moon_in_the_same_place()
    {
        Assert.NotNull(Pictures.Find("evening/sky")!.Moon);
        Assert.All(Pictures.Names().Where(name => name.EndsWith("/sky-late", StringComparison.Ordinal)),
            late => Assert.Equal(Pictures.Find(late[..^"-late".Length])!.Moon, Pictures.Find(late)!.Moon));
    }

    /// <summary>On a canvas that is too narrow leaves and roofs end along an upright line. Soft shadows may.</summary>
    [Fact]
    public void Nothing_by_the_road_is_cut_off_at_its_sides()
    {
        const byte solid = 150;
        var art = Path.Combine(App.ContentFolder, "art");
        foreach (var folder in Directory.EnumerateDirectories(art, "*road*").Select(path => Path.GetFileName(path)))
        {
            using var notes = JsonDocument.Parse(File.ReadAllText(Path.Combine(art, folder, "kit.json")));
            var cut = Pictures.Names(folder).Where(name => !MeetsItsNeighbours(notes.RootElement, Path.GetFileName(name)))
                .Where(name => TouchesItsSides(new Outline(Pictures.Find(name)!, solid)));
            Assert.Empty(cut);
        }
    }

    private static bool MeetsItsNeighbours(JsonElement notes, string name) =>
        notes.TryGetProperty(name, out var note) && (note.TryGetProperty("tiles", out _) || note.TryGetProperty("joins", out _));

    private static bool TouchesItsSides(Outline outline) =>
        Enumerable.Range(0, Outline.Rows).Select(row => outline[row]).Any(row => row.Right > 0 && (row.Left == 0 || row.Right == outline.Width));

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

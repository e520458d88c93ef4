namespace Duskfable.Engine.Tests.Sound;

public sealed class MusicFileTests
{
    /// <summary>This piece begins with a blow: the decoder finds back to just behind it.</summary>
    [Fact]
    public void A_piece_goes_round_to_the_sample()
    {
        using var music = new MusicFile(Path.Combine(AppContext.BaseDirectory, "content/sound/music/menu.ogg"), loop: true, since: 0);
        var round = new float[music.Samples * music.Channels];
        var again = new float[4000];
        Assert.Equal((round.Length, again.Length), (music.Read(round), music.Read(again)));
        Assert.Equal(round[..again.Length], again);
    }

    /// <summary>The file is opened anew at each round, and somebody may have put a broken one in its place.</summary>
    [Fact]
    public void A_piece_ends_when_its_file_has_nothing_more_to_give()
    {
        var whole = File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "content/sound/music/menu.ogg"));
        var file = Path.GetTempFileName();
        File.WriteAllBytes(file, whole);
        using var music = new MusicFile(file, loop: true, since: 0);
        File.Delete(file);
        File.WriteAllBytes(file, whole[..HeaderLength(whole)]);

        var left = music.Samples * music.Channels;
        Assert.Equal(left, music.Read(new float[left + 4000]));
        File.Delete(file);
    }

    /// <summary>The pages before the first one that tells of samples.</summary>
    private static int HeaderLength(ReadOnlySpan<byte> file)
    {
        var page = 0;
        while (BitConverter.ToInt64(file[(page + 6)..]) == 0)
        {
            var segments = file[page + 26];
            var length = 0;
            foreach (var segment in file.Slice(page + 27, segments))
                length += segment;
            page += 27 + segments + length;
        }
        return page;
    }
}

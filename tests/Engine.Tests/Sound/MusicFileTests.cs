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
}

namespace Duskfable.Engine.Tests.Sound;

public sealed class AudioTests : IDisposable
{
    private static readonly AudioClip Music = new() { Family = "music", Seconds = 60 }, Sting = new() { Family = "sting", Seconds = 2 };

    private readonly Host _host = new(new HostOptions());

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Music_steps_back_while_a_sting_speaks()
    {
        Scene.Add(new Entity("winner").With(new AudioSource { Clip = Sting, PlayOnStart = true }));
        _host.Advance(1);
        Assert.Equal((0.15f, 1), (Audio.Loudness(Music), Audio.Loudness(Sting)));

        _host.Advance(2);
        Assert.Equal(1, Audio.Loudness(Music));
    }

    [Fact]
    public void Ten_jars_that_break_at_once_are_one_sound()
    {
        AudioClip jar = new() { Name = "jar" }, rain = new() { Name = "rain", Endless = true };
        Assert.Equal([true, false, true, false], new[] { 0.5f, 0.5f, 1, 0.7f }.Select(volume => Audio.Stands(jar, volume)));
        Assert.True(Audio.Stands(rain, 1) && Audio.Stands(rain, 1));
        _host.Advance(0.1f);
        Assert.True(Audio.Stands(jar, 0.5f));
    }

    [Fact]
    public void Four_rods_hum_like_the_loudest_of_them()
    {
        var hum = new AudioClip { Name = "hum", Endless = true, Seconds = 1 };
        var voices = new[] { 0.5f, 0.9f, 0.5f, 0.9f }.Select(volume => new Voice(new AudioSource { Volume = volume }, hum, 1, true, 0)).ToArray();
        _host.Step(10);
        Assert.Equal([0, 0.9f, 0, 0], voices.Select(voice => voice.Gain));

        voices[1].Stop();
        voices[3].Stop();
        Assert.Equal([0.5f, 0], new[] { voices[0].Gain, voices[2].Gain });
    }

    /// <summary>The sting tells whether it still sounds: music stays behind it.</summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0.15f)]
    public void A_click_may_outlive_its_scene(bool ringsOut, float music)
    {
        var source = new AudioSource { RingsOut = ringsOut };
        Scene.Add(new Entity("button").With(source));
        source.PlayOnce(Sting);
        source.Entity.Destroy();
        _host.Advance(1);
        Assert.Equal(music, Audio.Loudness(Music));
    }

    /// <summary>Each scene sets the volume of everything anew.</summary>
    [Fact]
    public void What_outlives_its_scene_stays_as_loud_as_it_was()
    {
        var source = new AudioSource { RingsOut = true };
        Scene.Add(new Entity("button").With(source));
        Audio.Volume = 0.1f;
        var click = new Voice(source, Sting, 1, false, 0);
        source.Entity.Destroy();
        _host.Step();
        Audio.Volume = 1;
        _host.Step();
        Assert.Equal((false, 0.1f), (click.Over, click.Heard));
    }
}

namespace Duskfable.Engine.Tests.Sound;

public sealed class FadeTests : IDisposable
{
    private readonly Host _host = new(new HostOptions());

    public void Dispose() => _host.Dispose();

    private sealed class Heard : ISounding
    {
        public readonly List<float> Volumes = [];
        public int Stops;

        public void Follow(float volume, float pitch) => Volumes.Add(volume);
        public void Stop() => Stops++;
    }

    [Fact]
    public void What_is_stopped_in_its_middle_fades_also_while_game_time_stands_still()
    {
        var sound = new Heard();
        Time.Scale = 0;
        Audio.FadeOut(sound, 0.5f, 1);
        _host.Step(3);
        Assert.Equal([0.433f, 0.367f, 0.3f], sound.Volumes, (a, b) => MathF.Abs(a - b) < 0.001f);
        _host.Step(20);
        Assert.Equal((7, 1), (sound.Volumes.Count, sound.Stops));
    }

    [Fact]
    public void Nothing_is_heard_of_a_game_that_is_suspended()
    {
        var sound = new Heard();
        Audio.FadeOut(sound, 1, 1);
        _host.Pause(true);
        _host.Step(3);
        Assert.Equal([0], sound.Volumes);

        _host.Pause(false);
        _host.Step();
        Assert.True(sound.Volumes[^1] > 0.8f);
    }

    [Fact]
    public void The_end_of_the_game_waits_for_no_fade()
    {
        var sound = new Heard();
        Audio.FadeOut(sound, 1, 1);
        _host.Dispose();
        Assert.Equal(1, sound.Stops);
    }
}

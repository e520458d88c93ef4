namespace Duskfable.Engine.Tests.Timing;

public sealed class TweenTests : IDisposable
{
    private sealed class Platform : Component;

    private readonly Host _host = new(new HostOptions());
    private readonly Platform _platform = new();

    public TweenTests() => Scene.Add(new Entity("platform").With(_platform));
    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_path_is_walked_at_an_even_pace_and_back()
    {
        var tween = _platform.Entity.Add(new Tween { kind = TweenKind.Path, duration = 2, points = [Vector3.Zero, new(3, 0, 0), new(3, 1, 0)] });
        var ends = 0;
        tween.Completed.Add(() => ends++);

        tween.Play();
        _host.Advance(1);
        Assert.Equal(2, _platform.Transform.Position.X, 3);
        _host.Advance(1);
        Assert.Equal((new Vector3(3, 1, 0), 1, false), (_platform.Transform.Position, ends, tween.Playing));

        tween.PlayBack();
        _host.Advance(2);
        Assert.Equal((Vector3.Zero, 2), (_platform.Transform.Position, ends));
    }

    [Fact]
    public void A_move_from_code_waits_arrives_tells_and_leaves()
    {
        var told = false;
        _platform.MoveBy(new Vector3(0, 4, 0), 1, delay: 0.5f, done: () => told = true);
        _host.Advance(0.5f);
        Assert.Equal(0, _platform.Transform.Position.Y);
        _host.Advance(0.98f);
        Assert.False(told);
        _host.Step(2);
        Assert.Equal((4, true, 0), (_platform.Transform.Position.Y, told, _platform.Entity.GetAll<Tween>().Length));
    }

    [Fact]
    public void Moves_follow_each_other_and_end_when_the_entity_is_put_away()
    {
        _platform.MoveBy(new Vector3(0, 3, 0), 0.2f);
        _platform.MoveBy(new Vector3(0, -1, 0), 0.2f, delay: 0.2f);
        _host.Advance(0.4f);
        Assert.Equal(2, _platform.Transform.Position.Y, 4);

        _platform.MoveTo(new Vector3(100, 0, 0), 1);
        _host.Step();
        _platform.Entity.Active = false;
        _platform.Transform.Position = Vector3.Zero;
        _platform.Entity.Active = true;
        _host.Step(5);
        Assert.Equal(Vector3.Zero, _platform.Transform.Position);
    }

    [Fact]
    public void Game_time_at_rest_stops_only_what_runs_on_it()
    {
        float game = 0, real = 0;
        _platform.Value(0, 1, 1, value => game = value);
        _platform.Value(0, 1, 1, value => real = value, realTime: true);
        Time.Scale = 0;
        _host.Advance(1);
        Assert.Equal((0, 1), (game, real));
    }

    [Fact]
    public void A_curve_passes_its_keys_and_is_level_outside()
    {
        var line = Curve.Straight((1, 10), (3, 20), (4, 0));
        Assert.Equal([10, 10, 15, 20, 10, 0, 0], new[] { 0, 1, 2, 3, 3.5f, 4, 9 }.Select(line.At));
        Assert.Equal(0.5f, new Curve(new CurveKey(0, 0), new CurveKey(1, 1)).At(0.5f));
    }
}

namespace Duskfable.Engine.Tests.Hosting;

public sealed class FrameTests : IDisposable
{
    private sealed class Counter : Component
    {
        public int steps, frames, calls, presses, held;

        protected internal override void PhysicsStep() => steps++;

        protected internal override void Frame()
        {
            frames++;
            presses += Input.Pressed(Keys.A) ? 1 : 0;
            held += Input.Held(Keys.A) ? 1 : 0;
        }

        public void Called() => calls++;
    }

    private readonly Host _host = new(new HostOptions());
    private readonly Counter _counter = new();

    public FrameTests() => Scene.Add(new Entity("counter").With(_counter));
    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_frame_is_one_step_for_hours()
    {
        const int hours = 3, frames = hours * 3600 * 50;
        _host.Step(frames);
        Assert.Equal((frames, frames, hours * 3600f), (_counter.steps, _counter.frames, Time.Now));
    }

    [Theory]
    [InlineData(1 / 60.0, 600, 500)]
    [InlineData(1 / 144.0, 1440, 500)]
    [InlineData(5, 1, 5)] // after a stall only a tenth of a second is made good
    public void Steps_keep_their_pace_at_any_frame_rate(double seconds, int frames, int steps)
    {
        for (var i = 0; i < frames; i++)
            _host.Frame(seconds);
        Assert.InRange(_counter.steps, steps - 1, steps);
    }

    /// <summary>So what a frame ends is over in time for the steps that carry it on. A key counts once, and as held for all of the frame.</summary>
    [Theory]
    [InlineData(1 / 60.0, 1)]
    [InlineData(1 / 30.0, 2)]
    [InlineData(0.1, 5)]
    [InlineData(3, 5)]
    public void A_long_frame_runs_in_parts_no_longer_than_a_step(double seconds, int parts)
    {
        _host.Press(Keys.A);
        _host.Release(Keys.A);
        _host.Frame(seconds);
        Assert.Equal((parts, 1, parts), (_counter.frames, _counter.presses, _counter.held));
        Assert.Equal(Math.Min(seconds, 0.1), Time.Now, 4);
        Assert.Equal(seconds, Time.RealNowExact, 4);
        _host.Frame(seconds);
        Assert.Equal((1, parts), (_counter.presses, _counter.held));
    }

    [Fact]
    public void Time_at_rest_holds_steps_and_calls_and_lets_no_burst_follow()
    {
        _counter.CallEvery("Called", 0.02f, 0.02f);
        Time.Scale = 0;
        _host.Advance(3);
        Assert.Equal((0, 150, 0), (_counter.steps, _counter.frames, _counter.calls));
        Time.Scale = 1;
        _host.Step();
        Assert.Equal((1, 151, 1), (_counter.steps, _counter.frames, _counter.calls));
        Assert.Equal(3.02, Time.RealNowExact, 6);
    }

    [Fact]
    public void A_frame_allocates_nothing()
    {
        _counter.Run(Wait100());
        _counter.CallEvery("Called", 0, 0.02f);
        _host.Step(200);
        var before = GC.GetAllocatedBytesForCurrentThread();
        _host.Step(100);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1000);

        static IEnumerator<Wait> Wait100()
        {
            while (true)
                yield return Wait.Frame;
        }
    }

    [Fact]
    public void Keys_are_seen_for_a_frame_and_one_that_the_game_refuses_is_let_go()
    {
        _host.Press(Keys.A);
        _host.Release(Keys.A);
        _host.Press(Keys.B);
        Assert.Equal("PHR PH-", Next());
        Assert.Equal("--- -H-", Next());
        Input.Allow = key => key != Keys.B;
        Assert.Equal("--- --R", Next());
        Input.Allow = null;
        Assert.Equal("--- -H-", Next());
        _host.Release(Keys.B);
        Assert.Equal("--- --R", Next());

        string Next()
        {
            _host.Step();
            return $"{State(Keys.A)} {State(Keys.B)}";
        }

        static string State(Keys key) =>
            $"{(Input.Pressed(key) ? 'P' : '-')}{(Input.Held(key) ? 'H' : '-')}{(Input.Released(key) ? 'R' : '-')}";
    }
}

namespace Duskfable.Engine.Tests.Timing;

/// <summary>When routines go on, and how they stop.</summary>
public sealed class RoutineTests : IDisposable
{
    private sealed class Worker : Component;

    private readonly Host _host = new(new HostOptions());
    private readonly Worker _worker = new();
    private readonly List<string> _heard = [];

    public RoutineTests() => Scene.Add(new Entity("worker").With(_worker));
    public void Dispose() => _host.Dispose();

    /// <summary>Writes the frame in which a wait that began between frames 1 and 2 is over.</summary>
    private IEnumerator<Wait> Note(Wait wait)
    {
        yield return wait;
        _heard.Add($"{Time.FrameIndex}");
    }

    public static TheoryData<string, Wait, string> Waits => new()
    {
        { "frame", Wait.Frame, "2" },
        { "step", Wait.Step, "2" },
        { "end of frame", Wait.EndOfFrame, "2" },
        { "no time", Wait.Seconds(0), "2" },
        { "0.1 s are 5 frames", Wait.Seconds(0.1f), "6" },
        { "0.03 s need a second frame", Wait.Seconds(0.03f), "3" },
        { "25.02 s, without a float's error", Wait.Seconds(25.02f), "1252" },
        { "real time", Wait.RealSeconds(0.1f), "6" },
        { "condition", Wait.Until(() => Time.FrameIndex >= 4), "4" },
    };

    [Theory, MemberData(nameof(Waits))]
    public void A_wait_ends_in_its_frame(string _, Wait wait, string frame)
    {
        _host.Step();
        _worker.Run(Note(wait));
        _host.Step(1300);
        Assert.Equal([frame], _heard);
    }

    [Fact]
    public void Whoever_waits_for_another_goes_on_when_it_ends_for_any_reason()
    {
        var inner = _worker.Run(Note(Wait.Seconds(9)));
        _worker.Run(Outer(inner));
        _worker.Run(Outer(null));
        _host.Step(2);
        Assert.Equal(["1", "outer 1"], _heard);
        _worker.Stop(inner);
        _host.Step();
        Assert.Equal(["1", "outer 1", "outer 3"], _heard);

        IEnumerator<Wait> Outer(Routine? other)
        {
            yield return Wait.For(other ?? _worker.Run(Note(Wait.Frame)));
            _heard.Add($"outer {Time.FrameIndex}");
        }
    }

    [Fact]
    public void Stopping_all_from_inside_ends_the_step_and_runs_each_finally_once()
    {
        _worker.Run(Work("a", stops: false));
        _worker.Run(Work("b", stops: true));
        _host.Step(5);
        Assert.Equal(["a works", "b works", "a ends", "b is done", "b ends"], _heard);

        IEnumerator<Wait> Work(string name, bool stops)
        {
            try
            {
                yield return Wait.Frame;
                _heard.Add($"{name} works");
                if (stops)
                {
                    _worker.StopAll();
                    _heard.Add($"{name} is done");
                }
                yield return Wait.Frame;
                _heard.Add($"{name} goes on");
            }
            finally
            {
                _heard.Add($"{name} ends");
            }
        }
    }

    [Fact]
    public void A_fault_ends_one_routine_and_an_inactive_entity_starts_none()
    {
        _worker.Run(Fail());
        _worker.Run(Note(Wait.Frame));
        _host.Step(2);
        Assert.Single(_heard);
        Assert.Contains("Worker on worker", Assert.Single(Log.Lines).Context);

        _worker.Entity.Active = false;
        Assert.True(_worker.Run(Note(Wait.Frame)).Done);
        Assert.Equal(2, Log.ErrorCount);

        static IEnumerator<Wait> Fail()
        {
            yield return Wait.Frame;
            throw new InvalidOperationException("spilled");
        }
    }
}

namespace Duskfable.Engine.Tests.Timing;

/// <summary>What becomes of timed work when its entity sleeps or ends.</summary>
public sealed class EndTests : IDisposable
{
    private readonly Host _host = new(new HostOptions());
    private readonly Timed _timed = new();

    public EndTests() => Scene.Add(new Entity("timed").With(_timed));
    public void Dispose() => _host.Dispose();

    private sealed class Timed : Component
    {
        public string heard = "";

        public IEnumerator<Wait> Work(Action between)
        {
            try
            {
                yield return Wait.Frame;
                between();
                heard += "worked ";
                yield return Wait.Frame;
                heard += "went on ";
            }
            finally
            {
                heard += "finally ";
            }
        }

        private void First() => heard += "first ";
        private void Second() => Pool.Despawn(Entity);
        private void Third() => heard += "third ";
    }

    [Fact]
    public void A_sleeping_entity_keeps_its_calls_and_loses_its_routines()
    {
        _timed.CallLater("First", 0.1f);
        _timed.Run(_timed.Work(() => _timed.Entity.Active = false));
        _host.Step(2);
        _timed.Entity.Active = true;
        _timed.Entity.Active = false;
        _host.Step(10);
        Assert.Equal("worked finally first ", _timed.heard);
    }

    [Fact]
    public void A_destroyed_entity_loses_both()
    {
        _timed.CallLater("First", 0);
        _timed.Run(_timed.Work(() => { }));
        _timed.Entity.Destroy();
        _host.Step(5);
        Assert.Equal("finally ", _timed.heard);
    }

    [Fact]
    public void Calls_due_together_come_in_the_order_of_scheduling_even_when_one_puts_the_entity_away()
    {
        foreach (var call in (string[])["First", "Second", "Third"])
            _timed.CallLater(call, 0.1f);
        _host.Step(10);
        Assert.Equal("first third ", _timed.heard);
    }
}

namespace Duskfable.Engine.Tests.Scenes;

public sealed class MessageTests : IDisposable
{
    private static string _heard = "";

    private readonly Host _host = new(new HostOptions());
    private readonly Entity _entity = Scene.Add(new Entity("receiver").With(new Receiver()));

    public void Dispose() => _host.Dispose();

    private class Base : Component
    {
        public void Hidden() => _heard = "the base";
        private void Inherited() => _heard = "inherited";
    }

    private sealed class Receiver : Base
    {
        private void Fail() => throw new FormatException();
        private void Plain() => _heard = "plain";
        private void One(float number) => _heard = $"one {number}";
        private void Place(Vector2 place) => _heard = $"place {place.X}";
        private void Both() => _heard = "both without";
        private void Both(string text) => _heard = $"both {text}";
        private void Hidden(int number) => _heard = $"hides {number}";
        private void Seven(int a, int b, int c, int d, int e, int f, int g) => _heard = "seven";

        private IEnumerator<Wait> Timed()
        {
            _heard = "begun";
            yield return Wait.Frame;
            _heard = "ended";
        }
    }

    [Theory]
    [InlineData("Plain", null, "plain")]
    [InlineData("Plain", 7, "plain")]
    [InlineData("One", 7, "one 7")]
    [InlineData("One", null, "one 0")]
    [InlineData("One", "word", "")]
    [InlineData("Both", null, "both without")]
    [InlineData("Both", "word", "both word")]
    [InlineData("Both", 7, "both without")]
    [InlineData("Hidden", null, "hides 0")]
    [InlineData("Inherited", null, "inherited")]
    [InlineData("Seven", 7, "")]
    [InlineData("Destroy", null, "")]
    public void A_message_finds_the_declaration_that_fits(string operation, object? argument, string heard)
    {
        _heard = "";
        _entity.Send(operation, argument);
        Assert.Equal(heard, _heard);
    }

    [Fact]
    public void Points_convert_and_routines_start()
    {
        _entity.Send("Place", new Vector3(3, 4, 5));
        Assert.Equal("place 3", _heard);

        _entity.Send("Timed");
        Assert.Equal("begun", _heard);
        _host.Step(2);
        Assert.Equal("ended", _heard);
    }

    [Fact]
    public void Only_a_required_message_complains_and_an_inactive_entity_gets_nothing()
    {
        _entity.Send("Nothing");
        Assert.Empty(Log.Lines);
        _entity.Send("Nothing", required: true);
        Assert.Single(Log.Lines);

        _heard = "";
        _entity.Active = false;
        _entity.Send("Plain");
        Assert.Equal("", _heard);
    }

    [Fact]
    public void What_fails_in_a_listener_reaches_whoever_raises_and_skips_the_rest()
    {
        var list = new EventList();
        list.Add(() => Assert.Fail("the rest is skipped"));
        list.Bind(_entity.Need<Receiver>(), "Fail");
        Assert.Throws<FormatException>(list.Raise);
        Assert.Throws<ArgumentException>(() => list.Bind(_entity.Need<Receiver>(), "Seven"));
    }

    [Fact]
    public void Listeners_may_come_and_go_while_the_event_is_raised()
    {
        var heard = "";
        var list = new EventList<int>();
        void Second(int n) => heard += $" second {n}";
        list.Add(n =>
        {
            heard += $"first {n}";
            list.Remove(Second);
            list.Add(_ => heard += " late");
        });
        list.Add(Second);
        list.Bind(_entity.Need<Receiver>(), "One");

        list.Raise(1);
        Assert.Equal(("first 1 second 1", "one 1"), (heard, _heard));
        list.Clear();
        list.Raise(2);
        Assert.Equal(("first 1 second 1", "one 2"), (heard, _heard));
    }
}

namespace Duskfable.Engine.Tests.Drawing;

public sealed class OrderTests : IDisposable
{
    private readonly Host _host = new(new HostOptions());
    private readonly List<string> _drawn = [];

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Things_are_drawn_by_layer_order_depth_and_creation()
    {
        Place("near", z: -2);
        Place("top layer", layer: 1, order: -50, z: 90);
        Place("first");
        Place("second");
        Place("high order", order: 3, z: 5);
        Place("far", z: 10);
        Place("low order", order: -3, z: -9);
        Assert.Equal(["low order", "far", "first", "second", "near", "high order", "top layer"], Drawn());
    }

    [Fact]
    public void The_order_follows_what_changes_while_the_game_runs()
    {
        var moving = Place("moving");
        var still = Place("still");
        var turning = Scene.Add(new Entity("root"));
        turning.Holding(new Entity("behind") { Transform = { Position = new(0, 0, 1) } }.With(new Noted { Drawn = _drawn }));
        Assert.Equal(["behind", "moving", "still"], Drawn());

        moving.Transform.Position = new(0, 0, -1);
        Assert.Equal(["behind", "still", "moving"], Drawn());
        turning.Transform.Angles = new(0, 180, 0);
        Assert.Equal("behind", Drawn()[^1]);
        still.Get<Noted>()!.Order = 1;
        Assert.Equal("still", Drawn()[^1]);
        still.Get<Noted>()!.Running = false;
        Assert.DoesNotContain("still", Drawn());
    }

    [Fact]
    public void One_that_fails_is_switched_off_and_the_others_are_drawn()
    {
        Place("before");
        var broken = Place("broken").Get<Noted>()!;
        broken.Drawn = null;
        Place("after");
        Assert.Equal(["before", "after"], Drawn());
        Assert.False(broken.Running);
        Assert.Equal(1, Log.ErrorCount);
    }

    private Entity Place(string name, int layer = 0, int order = 0, float z = 0) => Scene.Add(
        new Entity(name) { Transform = { Position = new(0, 0, z) } }.With(new Noted { DrawLayer = layer, Order = order, Drawn = _drawn }));

    private List<string> Drawn()
    {
        _drawn.Clear();
        Renderers.Draw(null!);
        return [.. _drawn];
    }

    private sealed class Noted : Renderer
    {
        public List<string>? Drawn;
        public override Bounds Bounds => default;
        internal override void Draw(DrawList list) => Drawn!.Add(Name);
    }
}

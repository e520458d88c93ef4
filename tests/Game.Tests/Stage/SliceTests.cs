namespace Duskfable.Game.Tests.Stage;

/// <summary>Only the slices around the hero are on: here ten, each with a post in its middle.</summary>
public sealed class SliceTests : IDisposable
{
    private const float Length = 95, Width = 9.5f;

    private readonly Host _game = new(new HostOptions());
    private readonly Entity _level = new("Level") { Tag = GameTags.LevelRoot };
    private readonly Entity _hero = Scene.Add(new Entity("hero"));
    private readonly List<BoxCollider> _posts = [];

    public SliceTests()
    {
        for (var i = 0; i < 10; i++)
            _posts.Add(Place((i + 0.5f) * Width, 1));
        Scene.Add(_level);
    }

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(1, 1, 43, 3, 5)]
    [InlineData(1, 1, 47.5f, 4, 6)]
    [InlineData(1, 1, -50, 0, 1)]
    [InlineData(1, 1, 200, 8, 9)]
    [InlineData(2, 2, 43, 2, 7)]
    [InlineData(3, 2, 43, 1, 7)]
    public void What_is_near_is_on(int shown, int beside, float hero, int first, int last)
    {
        Slice(0, Length, shown, beside);
        Go(hero);
        Assert.Equal(Enumerable.Range(first, last - first + 1), On());

        Scene.First<SegmentRegionAll2D>()!.Entity.Destroy();
        _posts.ForEach(post => post.Running = true);
        Slice(Length, 0, shown, beside);
        Go(hero);
        Assert.Equal(Enumerable.Range(first, last - first + 1), On());
    }

    [Fact]
    public void A_thing_comes_back_as_it_was_left()
    {
        var (floor, opened, closed) = (Place(45, 40), Place(43, 1), Place(43, 1));
        closed.Running = false;
        var guard = Place(43, 1);
        guard.Entity.With(new Body { Kind = BodyKind.Kinematic });
        var raft = Place(43, 1);
        raft.Entity.With(new FollowTarget());
        var smoke = new Entity("smoke") { Transform = { Position = new Vector3(43, 0, 0) } }.With(new ParticleSystem { PlayOnStart = false });
        _level.Holding(smoke);
        Slice(0, Length, 1, 1);

        Go(43);
        opened.Running = false;
        Go(62);
        Assert.True(floor.Running, "ground that reaches into a slice that is on");
        Go(90);
        Assert.Equal((false, true, true, false), (floor.Running, guard.Running, raft.Running, smoke.Need<ParticleSystem>().Running));
        Go(43);
        Assert.Equal((true, false, false, true), (floor.Running, opened.Running, closed.Running, smoke.Need<ParticleSystem>().Running));
    }

    private BoxCollider Place(float x, float width)
    {
        var box = new BoxCollider { Size = new Vector2(width, 1) };
        _level.Holding(new Entity("thing") { Transform = { Position = new Vector3(x, 0, 0) } }.With(box));
        return box;
    }

    private void Slice(float start, float end, int shown, int beside)
    {
        Entity Marker(float x) => Scene.Add(new Entity("marker") { Transform = { Position = new Vector3(x, 0, 0) } });
        Scene.Add(new Entity("slices").With(new SegmentRegionAll2D
        {
            player = _hero.Transform, startMarker = Marker(start).Transform, endMarker = Marker(end).Transform,
            divideMode = SegmentDivideMode.ByWidth, segmentWidth = 10, mainVisibleCount = shown, prefetchEachSide = beside,
        }));
        _game.Step();
    }

    private void Go(float x)
    {
        _hero.Transform.Position = new Vector3(x, 0, 0);
        _game.Advance(0.5f);
    }

    private IEnumerable<int> On() => Enumerable.Range(0, _posts.Count).Where(i => _posts[i].Running);
}

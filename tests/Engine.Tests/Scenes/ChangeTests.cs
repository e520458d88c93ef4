namespace Duskfable.Engine.Tests.Scenes;

public sealed class ChangeTests : IDisposable
{
    private readonly Host _host = new(new HostOptions());

    public ChangeTests()
    {
        Diary.Read();
        SceneLoader.Register("first", () => Scene.Add(Thing("old")));
        SceneLoader.Register("second", () =>
        {
            Scene.Add(Thing("a"));
            Scene.Add(Thing("b", new Manager()));
        });
        SceneLoader.Register("broken", () =>
        {
            Scene.Add(Thing("half"));
            throw new FormatException("no such map");
        });
        Go("first");
        Diary.Read();
    }

    public void Dispose() => _host.Dispose();

    [Order(-5)]
    private sealed class Manager : Diary;

    /// <summary>Lives as long as the game; a second one leaves at once.</summary>
    private sealed class Keeper : Diary
    {
        public static Keeper? Instance;

        protected internal override void Created()
        {
            base.Created();
            if (Instance == null)
            {
                Instance = this;
                Entity.Keep();
            }
            else
            {
                Entity.Destroy();
            }
        }
    }

    private static Entity Thing(string name, Diary? diary = null) => new Entity(name).With(diary ?? new Diary());

    private void Go(string scene)
    {
        Scene.Load(scene);
        _host.Step();
    }

    [Fact]
    public void A_builder_finds_only_what_it_has_placed()
    {
        string[] found = [];
        SceneLoader.Register("third", () =>
        {
            Scene.Add(Thing("new"));
            found = [Scene.First<Diary>()!.Name, .. Scene.All<Diary>().Select(thing => thing.Name), $"{Scene.FirstNamed("new")}", $"{Scene.FirstNamed("old")}"];
        });
        Go("third");
        Assert.Equal(["new", "new", "new", ""], found);
    }

    [Fact]
    public void The_rest_of_the_method_runs_then_the_old_scene_ends_before_the_new_one_begins()
    {
        Component held = Scene.First<Diary>()!;
        object hidden = held;
        held.Entity.Need<Diary>().also = what =>
        {
            if (what != "frame")
                return;
            Scene.Load("second");
            Assert.Equal("first", Scene.Name);
        };
        void Note(string scene) =>
            Assert.Equal((scene, "old.started old.frame old.disabled old.destroyed b.created a.created b.enabled a.enabled"), (Scene.Name, Diary.Read()));
        Scene.Loaded += Note;

        _host.Step();
        Assert.True(held == null && hidden.Alive() is null);
        Assert.Equal("", Diary.Read());
        _host.Step();
        Assert.Equal("b.started a.started b.frame a.frame", Diary.Read());
    }

    [Theory]
    [InlineData("nowhere")]
    [InlineData("broken")]
    public void A_scene_that_cannot_be_built_leaves_the_present_one(string scene)
    {
        Go(scene);
        _host.Step();
        Assert.Equal(("first", "old"), (Scene.Name, Scene.First<Diary>()!.Name));
        Assert.Single(Log.Lines, line => line.Level == LogLevel.Error && line.Text.Contains(scene));
    }

    /// <summary>And whoever starts a game with it hears why, in place of the faults that would follow.</summary>
    [Fact]
    public void A_first_scene_that_cannot_be_built_is_an_exception()
    {
        Assert.Equal("no such map", Assert.Throws<FormatException>(() => new Host(new HostOptions { Scene = "broken" })).Message);
        Assert.Null(Host.Current);
    }

    [Fact]
    public void The_second_copy_of_a_kept_manager_leaves_before_it_is_enabled()
    {
        Keeper.Instance = null;
        SceneLoader.Register("kept", () => Scene.Add(Thing("keeper", new Keeper())));
        Go("kept");
        var first = Keeper.Instance;
        Diary.Read();

        Go("kept");
        _host.Step();
        Assert.Same(first, Keeper.Instance);
        Assert.Single(Scene.All<Keeper>());
        Assert.Equal("keeper.started keeper.frame keeper.created keeper.frame keeper.destroyed", Diary.Read());
    }

    [Fact]
    public void What_the_last_callbacks_leave_behind_ends_with_the_old_scene()
    {
        var bullet = Thing("bullet");
        Scene.First<Diary>()!.also = what =>
        {
            if (what == "destroyed")
                Pool.Spawn(bullet, Vector3.Zero);
        };
        SceneLoader.Register("pooled", () =>
        {
            Pool.Preload(bullet, 1);
            Pool.Spawn(bullet, Vector3.One);
        });
        Go("pooled");
        Assert.Equal("bullet", Assert.Single(Scene.All<Diary>()).Name);
    }

    [Fact]
    public void A_load_in_the_background_waits_at_the_door()
    {
        var load = Scene.LoadAsync("second");
        load.MayEnter = false;
        _host.Step(10);
        Assert.Equal((0.9f, false, "first"), (load.Progress, load.Done, Scene.Name));
        load.MayEnter = true;
        _host.Step();
        Assert.Equal((true, "second"), (load.Done, Scene.Name));
    }

    [Fact]
    public void A_slow_device_shows_that_it_loads_before_it_stands_still()
    {
        Scene.LoadAsync("second");
        _host.Frame(0.1);
        Assert.Equal("first", Scene.Name);
    }
}

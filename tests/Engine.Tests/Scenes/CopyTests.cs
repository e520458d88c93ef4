namespace Duskfable.Engine.Tests.Scenes;

public sealed class CopyTests : IDisposable
{
    private readonly Host _host = new(new HostOptions());

    public void Dispose() => _host.Dispose();

    private sealed class Loot
    {
        public int gold;
        public Entity? owner;
    }

    private sealed class Chest : Component
    {
        public Entity? inside, outside;
        public List<Loot> loot = [];
        public Vector2[] places = [];
        public EventList Opened = new();
        public int opened;
        [SceneField] private int _locked = 1;
        private int _touched;

        public (int, int) Hidden => (_locked, _touched);
        public void Touch() => (_locked, _touched) = (2, 2);
        private void Open() => opened++;
    }

    [Fact]
    public void References_inside_the_template_point_into_the_copy_and_others_are_shared()
    {
        var outside = Scene.Add(new Entity("outside"));
        var chest = new Chest { outside = outside, places = [Vector2.One] };
        var lid = new Entity("lid");
        var template = Scene.Add(new Entity("chest") { Tag = "Box", Layer = 3 }.With(chest, new Body { Mass = 4 }).Holding(lid));
        chest.inside = lid;
        chest.loot.Add(new Loot { gold = 5, owner = lid });
        chest.Opened.Bind(chest, "Open");
        chest.Opened.Add(() => Assert.Fail("what code has added is not copied"));
        template.Need<Body>().Velocity = new Vector2(9, 0);
        chest.Touch();

        var copy = Scene.Copy(template, new Vector3(5, 6, 7));
        var twin = copy.Need<Chest>();
        Assert.Equal((new Vector3(5, 6, 7), "Box", 3), (copy.Transform.Position, copy.Tag, copy.Layer));
        Assert.Same(copy.Child(0), twin.inside);
        Assert.Same(outside, twin.outside);
        Assert.Same(copy.Child(0), twin.loot[0].owner);
        Assert.Equal((2, 0), twin.Hidden);
        Assert.Equal((4, Vector2.Zero), (copy.Need<Body>().Mass, copy.Need<Body>().Velocity));

        twin.Opened.Raise();
        twin.loot[0].gold = 6;
        twin.places[0] = Vector2.Zero;
        Assert.Equal((1, 0, 5, Vector2.One), (twin.opened, chest.opened, chest.loot[0].gold, chest.places[0]));
    }

    [Fact]
    public void A_prefab_is_built_at_the_first_look_inside_and_once()
    {
        var built = 0;
        Prefabs.Register("test lantern", () =>
        {
            built++;
            return new Entity("lantern") { Tag = "Light" }.With(new Chest()).Holding(new Entity("flame"));
        });
        var template = Prefabs.Get("test lantern");
        Assert.Equal(0, built);

        var first = Scene.Copy(template);
        var second = Scene.Copy(template);
        Assert.Equal((1, "lantern", "Light", "flame"), (built, first.Name, second.Tag, second.Child(0).Name));
        Assert.Single(template.Transform.Entity.GetAllDown<Chest>(withInactive: true));

        var mistake = Assert.Throws<KeyNotFoundException>(() => Prefabs.Get("test lantren"));
        Assert.Contains("test lantern", mistake.Message);
        Assert.Throws<ArgumentException>(() => Prefabs.Register("test lantern", () => new Entity()));
    }

    [Fact]
    public void Parts_of_a_prefab_that_know_its_root_know_that_of_the_copy()
    {
        Prefabs.Register("test box", () =>
        {
            var root = new Entity("box");
            return root.With(new Chest { inside = root });
        });
        var copy = Scene.Copy(Prefabs.Get("test box"));
        Assert.Same(copy, copy.Need<Chest>().inside);
        Assert.Throws<InvalidOperationException>(() => Scene.Add(Prefabs.Get("test box")));
    }

    [Fact]
    public void Records_that_refer_to_each_other_are_copied_once()
    {
        var template = new Entity().With(new Path());
        var (first, second) = (new Stop(), new Stop());
        (first.next, second.next) = (second, first);
        template.Need<Path>().stops = [first, second, first];

        var stops = Scene.Copy(template).Need<Path>().stops;
        Assert.NotSame(first, stops[0]);
        Assert.Same(stops[0], stops[2]);
        Assert.Same(stops[0], stops[1].next);
    }

    private sealed class Path : Component
    {
        public Stop[] stops = [];
        /// <summary>Only a component that lives can take this.</summary>
        public int Speed { get; set => field = Entity.ActiveInScene ? value : throw new InvalidOperationException(); }
    }

    private sealed class Stop
    {
        public Stop? next;
    }
}

namespace Duskfable.Engine.Tests.Scenes;

public sealed class LifeTests : IDisposable
{
    public LifeTests() => Diary.Read();
    public void Dispose() => SceneWorld.End();

    [Order(-1)]
    private sealed class Early : Diary;

    private static Entity Thing(string name, Diary? diary = null) => new Entity(name).With(diary ?? new Diary());

    [Fact]
    public void A_tree_is_created_then_enabled_then_started_before_its_first_frame()
    {
        Scene.Add(Thing("a").Holding(Thing("b"), Thing("c", new Early())));
        Assert.Equal("c.created a.created b.created c.enabled a.enabled b.enabled", Diary.Read());

        SceneWorld.RunFrames();
        Assert.Equal("c.started a.started b.started c.frame a.frame b.frame", Diary.Read());
    }

    [Fact]
    public void A_destroyed_entity_equals_null_at_once_and_ends_with_the_frame()
    {
        var entity = Scene.Add(Thing("a").Holding(Thing("b")));
        SceneWorld.RunFrames();
        Diary.Read();
        var child = entity.Child(0);
        object hidden = child.Get<Diary>()!;

        entity.Destroy();
        Assert.True(entity == null && child == null && hidden.Alive() is null && Scene.First<Diary>() is null);
        SceneWorld.RunFrames();
        Assert.Equal("", Diary.Read());

        SceneWorld.RemoveDestroyed();
        Assert.Equal("a.disabled b.disabled a.destroyed b.destroyed", Diary.Read());
        Assert.Equal("b", child!.Name);
    }

    [Fact]
    public void A_callback_may_hide_its_parent_and_destroy_its_neighbour()
    {
        var (parent, child, other) = (Thing("p"), Thing("c"), Thing("o"));
        Scene.Add(parent.Holding(child, other));
        SceneWorld.RunFrames();
        Diary.Read();
        child.Need<Diary>().also = what =>
        {
            if (what != "frame")
                return;
            other.Destroy();
            parent.Active = false;
        };

        SceneWorld.RunFrames();
        SceneWorld.RemoveDestroyed();
        SceneWorld.RunFrames();
        Assert.Equal("p.frame c.frame p.disabled c.disabled o.disabled o.destroyed", Diary.Read());
    }

    [Fact]
    public void Whoever_switches_itself_off_when_created_only_hears_its_end()
    {
        var shy = new Diary();
        shy.also = what => shy.Running = what != "created";
        var entity = Scene.Add(Thing("a", shy));
        SceneWorld.RunFrames();
        entity.Destroy();
        SceneWorld.RemoveDestroyed();
        Assert.Equal("a.created a.destroyed", Diary.Read());
    }

    [Fact]
    public void An_entity_destroyed_while_it_is_created_tells_nobody_more()
    {
        var first = new Diary();
        first.also = what =>
        {
            if (what == "created")
                first.Entity.Destroy();
        };
        Scene.Add(new Entity("a").With(first, new Diary()).Holding(Thing("b")));
        SceneWorld.RunFrames();
        SceneWorld.RemoveDestroyed();
        Assert.Equal("a.created a.destroyed", Diary.Read());
    }

    [Fact]
    public void A_failure_in_one_callback_spares_the_others()
    {
        using var host = new Host(new HostOptions());
        Scene.Add(Thing("a", new Diary { also = _ => throw new InvalidOperationException("ouch") }));
        Scene.Add(Thing("b"));
        host.Step();
        Assert.Equal("a.created a.enabled b.created b.enabled a.started b.started a.frame b.frame", Diary.Read());
        Assert.All(Log.Lines, line => Assert.Equal((true, "Diary on a"), (line.Text.Contains("ouch"), line.Context)));

        // What fails in each frame is told once.
        host.Step(3);
        var told = Log.ErrorCount;
        host.Step(3);
        Assert.Equal(told, Log.ErrorCount);
    }

    [Fact]
    public void A_child_that_leaves_a_destroyed_parent_in_time_lives_on()
    {
        var (parent, child) = (Thing("p"), Thing("c"));
        Scene.Add(parent.Holding(child));
        parent.Destroy();
        child.Transform.Attach(null);
        SceneWorld.RemoveDestroyed();
        Diary.Read();
        SceneWorld.RunFrames();
        Assert.Equal((true, "c.started c.frame"), (child != null, Diary.Read()));
    }
}

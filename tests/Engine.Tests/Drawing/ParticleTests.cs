namespace Duskfable.Engine.Tests.Drawing;

public sealed class ParticleTests : IDisposable
{
    private static readonly ParticleLook Still = new() { Life = 0.5f, Speed = 0 };
    private readonly Host _host = new(new HostOptions());

    public void Dispose() => _host.Dispose();

    private static ParticleSystem Place(ParticleSystem system, params ReadOnlySpan<Entity> children) =>
        Scene.Add(new Entity("effect").With(system).Holding(children)).Need<ParticleSystem>();

    [Fact]
    public void What_flies_stays_where_it_is_when_the_system_moves_and_plays_again()
    {
        var system = Place(new ParticleSystem { Look = Still, Burst = 3, Duration = 0.02f });
        _host.Step(2);

        system.Transform.Position = new Vector3(50, 0, 0);
        system.Play();
        _host.Step();

        Assert.Equal(6, system.Count);
        Assert.True(system.Bounds.Contains(Vector2.Zero) && system.Bounds.Contains(new Vector2(50, 0)));
    }

    [Fact]
    public void What_goes_along_is_where_the_system_is()
    {
        var system = Place(new ParticleSystem { Look = Still with { GoesAlong = true }, Burst = 3, Duration = 0.02f });
        _host.Step(2);

        system.Transform.Position = new Vector3(50, 0, 0);
        _host.Step();

        Assert.Equal(3, system.Count);
        Assert.True(system.Bounds.Contains(new Vector2(50, 0)) && !system.Bounds.Contains(Vector2.Zero));
    }

    /// <summary>The pool takes an effect back when it has stopped: too early cuts it off, twice hands it out twice.</summary>
    [Fact]
    public void A_play_ends_once_when_the_last_particle_is_gone()
    {
        var stops = 0;
        var system = Place(new ParticleSystem { Look = Still, Burst = 3, Duration = 0.02f });
        system.Stopped.Add(() => stops++);

        Time.Scale = 0;
        _host.Step(100);
        Assert.Equal((0, 3), (stops, system.Count));

        Time.Scale = 1;
        _host.Step(24);
        Assert.True(system.IsAlive());
        Assert.Equal(0, stops);

        _host.Step(50);
        Assert.False(system.IsAlive());
        Assert.Equal(1, stops);
    }

    [Fact]
    public void Children_at_any_depth_play_and_live_with_their_parent()
    {
        var deep = new ParticleSystem { Look = Still with { Life = 2 }, Burst = 1, Duration = 0.02f, PlayOnStart = false };
        var first = new ParticleSystem { Look = Still, Burst = 1, Duration = 0.02f, PlayOnStart = false };
        var parent = Place(new ParticleSystem { PlayOnStart = false },
            new Entity("first").With(first), new Entity("group").Holding(new Entity("deep").With(deep)));
        _host.Step();
        Assert.False(parent.IsAlive());

        parent.Play();
        _host.Step(70);
        Assert.Equal((0, 1), (first.Count, deep.Count));
        Assert.True(parent.IsAlive());
        Assert.False(parent.IsAlive(withChildren: false));

        parent.Clear();
        _host.Step();
        Assert.False(parent.IsAlive());
    }

    [Fact]
    public void A_copy_plays_on_its_own()
    {
        var system = Place(new ParticleSystem { Look = Still, Rate = 100, Loop = true });
        _host.Step(5);

        var copy = Scene.Copy(system.Entity, new Vector3(9, 0, 0)).Need<ParticleSystem>();
        Assert.Equal(0, copy.Count);
        _host.Step();
        system.Stop();
        system.Clear();
        _host.Step(3);

        Assert.False(system.IsAlive());
        Assert.Equal(8, copy.Count);
    }

    /// <summary>A spray hurts whom it meets, not those whose zones it crosses, and whoever is told may end it.</summary>
    [Fact]
    public void Particles_tell_whom_they_meet()
    {
        Scene.Add(new Entity("zone") { Transform = { Position = new Vector3(2, 0, 0) } }.With(new BoxCollider { Size = Vector2.One, Trigger = true }));
        Scene.Add(new Entity("target") { Transform = { Position = new Vector3(4, 0, 0) } }.With(new BoxCollider { Size = new Vector2(0.1f, 9) }));
        var met = new List<string>();
        var look = Still with { Speed = 10, Direction = 0, Spread = 0, Life = 2, Touches = 1 << Layers.Default };
        var system = Place(new ParticleSystem { Look = look, Burst = 2, Duration = 0.02f });
        system.Touched.Add(thing =>
        {
            met.Add(thing.Name);
            Assert.Equal(3.95f, system.TouchPoint.X, 0.01f);
            system.Clear();
        });

        _host.Step(50);

        Assert.Equal(["target", "target"], met);
        Assert.Equal(0, system.Count);
    }
}

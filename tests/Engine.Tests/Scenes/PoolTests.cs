namespace Duskfable.Engine.Tests.Scenes;

public sealed class PoolTests : IDisposable
{
    private readonly Host _host = new(new HostOptions());
    private readonly Entity _template = new Entity("kunai") { Active = false }.With(new Blade());

    public PoolTests() => Diary.Read();
    public void Dispose() => _host.Dispose();

    private sealed class Blade : Diary
    {
        public int damage;
        public int calls;

        protected internal override void Started()
        {
            base.Started();
            Assert.Equal(7, damage);
        }

        private void Later() => calls++;
    }

    [Fact]
    public void The_second_life_is_only_enabled_and_keeps_its_fields()
    {
        var first = Pool.Spawn(_template, new Vector3(1, 2, 0));
        first.Need<Blade>().damage = 7;
        _host.Step();
        Assert.Equal("kunai.created kunai.enabled kunai.started kunai.frame", Diary.Read());

        Pool.Despawn(first);
        Pool.Despawn(first);
        Assert.Equal(new Vector3(1, 2, 0), first.Transform.Position);
        var second = Pool.Spawn(_template, Vector3.Zero);
        var third = Pool.Spawn(_template, Vector3.Zero);
        third.Need<Blade>().damage = 7;
        _host.Step();
        Assert.Same(first, second);
        Assert.NotSame(first, third);
        Assert.Equal((7, "kunai.disabled kunai.enabled kunai.created kunai.enabled kunai.started kunai.frame kunai.frame"),
            (second.Need<Blade>().damage, Diary.Read()));
    }

    [Fact]
    public void Nothing_is_handed_out_that_was_not_despawned_or_is_gone()
    {
        var hid = Pool.Spawn(_template, Vector3.Zero);
        hid.Active = false;
        var destroyed = Pool.Spawn(_template, Vector3.Zero);
        Pool.Despawn(destroyed);
        destroyed.Destroy();
        var taken = Pool.Spawn(_template, Vector3.Zero);
        Pool.Despawn(taken);
        taken.Transform.Attach(Scene.Add(new Entity("thief")).Transform);

        var spawned = Pool.Spawn(_template, Vector3.Zero);
        Assert.DoesNotContain(spawned, new[] { hid, destroyed, taken });
    }

    [Fact]
    public void An_entity_of_the_scene_is_only_switched_off_and_its_calls_still_come()
    {
        var placed = Scene.Add(new Entity("placed").With(new Blade { damage = 7 }));
        _host.Step();
        placed.Need<Blade>().CallLater("Later", 0.1f);
        Pool.Despawn(placed);
        _host.Advance(0.2f);
        Assert.False(placed.Destroyed || placed.Active);
        Assert.Equal(1, placed.Need<Blade>().calls);
    }

    [Fact]
    public void A_late_despawn_spares_the_next_life()
    {
        var blade = Pool.Spawn(_template, Vector3.Zero);
        blade.Need<Blade>().damage = 7;
        Pool.Despawn(blade, 1);
        Pool.Despawn(blade);
        Assert.Same(blade, Pool.Spawn(_template, Vector3.Zero));
        _host.Advance(1.5f);
        Assert.True(blade.Active);
    }

    [Fact]
    public void Copies_made_ahead_hear_nothing_before_their_first_spawn()
    {
        Pool.Preload(_template, 3);
        Assert.Equal("", Diary.Read());
        Pool.Spawn(_template, Vector3.Zero).Need<Blade>().damage = 7;
        Assert.Equal("kunai.created kunai.enabled", Diary.Read());
    }

    [Fact]
    public void A_new_life_begins_with_clean_animators_also_below()
    {
        var runner = new AnimatorController("runner") { Clips = [new Clip("run", 1)] }.Loop("run", when: "!Tired");
        var template = new Entity("rider").Holding(new Entity("horse").With(new Animator(runner)));
        var horse = Pool.Spawn(template, Vector3.Zero).GetDown<Animator>()!;
        horse.Set("Tired", true);
        Pool.Despawn(horse.Entity.Parent!);
        Assert.True(horse.Bool("Tired"));
        Assert.Same(horse, Pool.Spawn(template, Vector3.Zero).GetDown<Animator>());
        Assert.False(horse.Bool("Tired"));
    }
}

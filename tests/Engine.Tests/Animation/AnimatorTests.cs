namespace Duskfable.Engine.Tests.Animation;

public sealed class AnimatorTests : IDisposable
{
    private static readonly Clip[] Clips =
    [
        Showing("idle", 10), Showing("walk", 20), Showing("strike", 30), Showing("kick", 31), Showing("stun", 40), Showing("death", 50),
    ];

    private static readonly AnimatorController Fighter = new AnimatorController("fighter") { Clips = Clips }
        .Loop("stun", when: "Stunned")
        .Final("Die", "death")
        .Once("Attack", "kick", when: "Style=2")
        .Once("Attack", "strike", events: "6 Hit 7")
        .Loop("walk", when: "Follow & !Tired & Speed>0.5")
        .Loop("idle")
        .Start("Speed", 1);

    private readonly Host _host = new(new HostOptions());
    private readonly Animator _animator = new(Fighter);
    private readonly Ear _ear = new();

    public AnimatorTests()
    {
        Scene.Add(new Entity("fighter").With(_animator, _ear));
        _host.Step();
    }

    public void Dispose() => _host.Dispose();

    /// <summary>A clip of 0.2 s that can be told by the angle to which it turns the entity.</summary>
    private static Clip Showing(string name, float angle) => new(name, 0.2f, ClipTrack.Turn("", new ClipKey<float>(0, angle)));

    private int Shown => (int)MathF.Round(_animator.Transform.LocalAngles.Z);

    [Theory]
    [InlineData("", 10)]
    [InlineData("Follow", 20)]
    [InlineData("Follow Tired", 10)]
    [InlineData("Follow Attack", 30, 20)]
    [InlineData("Attack Style=2", 31, 10)]
    [InlineData("Attack Stunned", 40)]
    [InlineData("Die Stunned", 50)]
    [InlineData("Follow Speed=0.2", 10)]
    [InlineData("Nonsense", 10)]
    public void The_first_line_that_holds_plays(string set, int atOnce, int later = 0)
    {
        foreach (var word in set.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (word.Split('=') is [var name, var value])
                _animator.Set(name, float.Parse(value));
            else if (word is "Attack" or "Die")
                _animator.Set(word);
            else
                _animator.Set(word, true);
        }
        _host.Step();
        Assert.Equal(atOnce, Shown);
        _host.Step(30);
        Assert.Equal(later == 0 ? atOnce : later, Shown);
    }

    [Fact]
    public void A_strike_is_called_once_each_time_though_frames_skip_it_and_never_at_speed_0()
    {
        _animator.Speed = 20;
        for (var i = 0; i < 3; i++)
        {
            _animator.Set("Attack");
            _host.Step(2);
        }
        Assert.Equal([7, 7, 7], _ear.heard);

        _animator.Speed = 0;
        _animator.Set("Attack");
        _host.Step(50);
        Assert.Equal(3, _ear.heard.Count);
    }

    [Fact]
    public void Sleep_keeps_the_values_but_a_new_controller_does_not()
    {
        _animator.Set("Follow", true);
        _animator.Set("Attack");
        _host.Step();
        _animator.Set("Attack");
        _animator.Entity.Active = false;
        _animator.Entity.Active = true;
        _host.Step();
        Assert.Equal(20, Shown);

        _animator.Controller = Fighter;
        _host.Step();
        Assert.False(_animator.Bool("Follow"));
        Assert.Equal(1, _animator.Float("Speed"));
        Assert.Equal(10, Shown);
    }

    [Fact]
    public void A_spawned_copy_remembers_nothing_of_its_last_life()
    {
        var template = new Entity("enemy").With(new Animator(Fighter));
        var enemy = Pool.Spawn(template, default);
        enemy.Need<Animator>().Set("Follow", true);
        enemy.Need<Animator>().Set("Die");
        _host.Step(20);
        Pool.Despawn(enemy);

        Assert.Same(enemy, Pool.Spawn(template, default));
        Assert.Equal(10, enemy.Transform.LocalAngles.Z, 3);
        _host.Step();
        Assert.Equal(10, enemy.Transform.LocalAngles.Z, 3);
    }

    [Fact]
    public void An_event_may_start_another_clip_or_end_the_entity()
    {
        _ear.also = () => _animator.Set("Die");
        _animator.Set("Attack");
        _host.Step(8);
        Assert.Equal(50, Shown);

        var other = Scene.Add(new Entity("other").With(new Animator(Fighter), new Ear()));
        other.Need<Ear>().also = other.Destroy;
        other.Need<Animator>().Set("Attack");
        _host.Step(20);
        Assert.Equal(0, Log.ErrorCount);
    }

    [Fact]
    public void A_clip_goes_on_in_real_time_and_tells_when_nobody_hears_it()
    {
        var door = Scene.Add(new Entity("door").Holding(new Entity("leaf")).With(new Animator
        {
            RealTime = true,
            DefaultClip = "open",
            Clips =
            [
                new Clip("open", 0.1f, ClipTrack.Move("leaf", new(0, new Vector2(0, 1)), new(0.1f, new Vector2(0, 3)))) { Events = [new(0.1f, "Opened")] },
            ],
        }));
        Time.Scale = 0;
        _host.Step(3);
        Assert.InRange(door.Child(0).Transform.LocalPosition.Y, 1.5f, 2.5f);
        _host.Step(10);
        Assert.Equal(3, door.Child(0).Transform.LocalPosition.Y, 3);
        Assert.Equal(1, Log.ErrorCount);
    }

    private sealed class Ear : Component
    {
        public readonly List<int> heard = [];
        public Action? also;

        public void Hit(int number)
        {
            heard.Add(number);
            also?.Invoke();
        }
    }
}

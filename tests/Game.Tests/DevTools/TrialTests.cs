using Duskfable.Game.Tests.Player;
using Duskfable.Game.TopDownShooter;

namespace Duskfable.Game.Tests.DevTools;

public sealed class TrialTests : DojoPlay
{
    /// <summary>Where the hero stands from the body, and which way it then jumps.</summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(4, 4, 0)]
    [InlineData(5, 0, 1)]
    [InlineData(-5, 0, -1)]
    public void A_body_jumps_at_the_hero_or_not_at_all(float x, float y, int way)
    {
        var jumper = new JumpingBody();
        var body = new Body { GravityFactor = 0 };
        Scene.Add(new Entity("ball") { Transform = { Position = Hero.Transform.Position - new Vector3(x, y, 0) } }.With(body, jumper));
        jumper.JumpTowardsPlayer();
        Assert.Equal(way, MathF.Sign(body.Velocity.X));
    }

    [Fact]
    public void What_slows_stuns_and_roots_wears_off()
    {
        var player = new PlayerScript { PlayerAnimator = new Animator() };
        Scene.Add(new Entity("player").With(player.PlayerAnimator, player));
        Game.Step();
        player.ChangeSpeedInTime(-10, 2);
        player.StunInTime(1);
        player.StunInTime(5); // one is enough
        player.RootInTime(1);
        Assert.Equal((0f, true, false), (player.RunningSpeed, player.stunning, player.CanControl));
        Game.Advance(1.1f);
        Assert.Equal((0f, false, true), (player.RunningSpeed, player.stunning, player.CanControl));
        Game.Advance(1);
        Assert.Equal(5, player.RunningSpeed);
    }
}

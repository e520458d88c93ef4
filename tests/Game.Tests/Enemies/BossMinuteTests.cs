namespace Duskfable.Game.Tests.Enemies;

public sealed class BossMinuteTests : BossPlay
{
    /// <summary>The second half of a fight is the quicker one.</summary>
    [Fact]
    public void He_hurries_when_he_is_weak()
    {
        const int seconds = 40;
        var (game, boss) = Meet("toad-uncle");
        var whole = Skills();
        boss.currentHealth = boss.maxHealth / 3;
        // First he gathers new power.
        Skills();
        var weak = Skills();
        Assert.True(weak > 1.15f * whole, $"{whole} skills in {seconds} s when he is whole, {weak} when he is weak");

        int Skills()
        {
            var (begun, busy) = (0, false);
            for (var i = 0; i < seconds * 50; i++)
            {
                Stand(boss.Transform.Position.X + (boss.Transform.Position.X > 30 ? -10 : 10));
                game.Step();
                begun += boss.attacking && !busy ? 1 : 0;
                busy = boss.attacking;
            }
            return begun;
        }
    }
}

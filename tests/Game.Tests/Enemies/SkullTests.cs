namespace Duskfable.Game.Tests.Enemies;

/// <summary>Skulls come without end: they have rules of their own, and give up sooner than others.</summary>
public sealed class SkullTests : BeastPlay
{
    private const float Height = 2;

    /// <summary>Who has counted its blows there would need too many for it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Two_plain_throws_are_enough_for_one_in_each_mode(bool isHardMode)
    {
        Preferences.SetInt(HardMode.Entry, isHardMode ? 1 : 0);
        Numbers.playerDMG = 100;
        Profile.rateDamageRandom = 0;
        var skull = Meet<EnemySkull>("skull", 12, Floor + Height);
        Assert.Equal(150, skull.maxHealth);
        skull.TakeShot(100);
        Assert.InRange(skull.currentHealth, 1, 50);
        skull.TakeShot(100);
        Game.Step(2);
        Assert.False(skull.Entity.ActiveInScene);
        Preferences.SetInt(HardMode.Entry, 0);
    }

    /// <summary>Fire takes what it takes, and a slash remains a slash.</summary>
    [Fact]
    public void Elements_reach_it_without_help()
    {
        Profile.talentTangDMGNguyenTo = 100;
        var skull = Meet<EnemySkull>("skull", 12, Floor + Height);
        skull.maxHealth = skull.currentHealth = 100;
        skull.isChetChem = true;
        skull.TakeDamageEffect(10, HudStyle.Lua);
        Assert.Equal((90, true), (skull.currentHealth, skull.isChetChem));
    }

    [Theory]
    [InlineData("skull", 10)]
    [InlineData("bat", 14)]
    public void On_its_way_home_it_turns_back_to_him(string kind, float x)
    {
        var flyer = Meet<EnemyFlying>(kind, x, Floor + Height);
        var home = flyer.Transform.Position;
        Game.Advance(1.5f);
        var farthest = flyer.Transform.Position.X;
        Assert.True(farthest < home.X - 1);
        Hero.bienhinhxuoi();
        Game.Step(5);
        var turned = flyer.Transform.Position.X;
        Assert.True(turned > farthest);
        Hero.bienhinhnguoc();
        Game.Step(15);
        Assert.True(flyer.Transform.Position.X < turned);
    }
}

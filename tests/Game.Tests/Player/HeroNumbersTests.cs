namespace Duskfable.Game.Tests.Player;

/// <summary>The hero's numbers from profile, equipment, cards and artifacts.</summary>
public sealed class HeroNumbersTests : DojoPlay
{
    private static CharacterStatsInGame Numbers => CharacterStatsInGame.Instance;
    private static CharacterStats Profile => CharacterStats.Instance;

    public HeroNumbersTests()
    {
        (Numbers.playerDMG, Numbers.maxHp, Numbers.damageReduced) = (90, 100, 0);
        Hero.currentHp = 50;
    }

    /// <summary>Hit points, and the damage of an attack of 90.</summary>
    [Theory]
    [InlineData("nothing", 50, 90)]
    [InlineData("a quarter more", 50, 112)]
    [InlineData("a quarter more, paid by more shots", 50, 112 - 45)]
    [InlineData("strong when healthy", 70, 99)]
    [InlineData("strong when healthy", 69, 90)]
    [InlineData("strong when weak", 40, 99)]
    [InlineData("strong when weak", 41, 90)]
    [InlineData("strong when whole", 100, 99)]
    [InlineData("berserk", 50, 135)]
    [InlineData("berserk", 20, 144)]
    [InlineData("ten cards", 50, 180)]
    [InlineData("after a hit", 50, 99)]
    public void Attack(string bonus, int hp, int expected)
    {
        Hero.currentHp = hp;
        Profile.extraAttackRate = bonus.StartsWith("a quarter", StringComparison.Ordinal) ? 0.25f : 0;
        Numbers.giamDamageRateAbility = bonus.Contains("paid", StringComparison.Ordinal) ? 0.5f : 0;
        Profile.extraAtkHighHp = bonus == "strong when healthy" ? 0.1f : 0;
        Profile.extraAtkLowhp = bonus == "strong when weak" ? 0.1f : 0;
        Profile.maxHPTangATKRate = bonus == "strong when whole" ? 0.1f : 0;
        AbilityManager.Instance.isBerserk = bonus == "berserk";
        (Profile.isNhanAbilityDuocATK, Profile.NhanAbilityDuocATKRate, AbilityManagerUI.instance.totalAbility) = (bonus == "ten cards", 0.1f, 10);
        (Profile.nhanSatThuongTangDMGRate, Numbers.takeDamageTimer) = (0.1f, bonus == "after a hit" ? 1 : -0.01f);
        Assert.Equal(expected, Numbers.GetPlayerDamage());
    }

    [Fact]
    public void Bonuses_of_a_moment_end_with_it()
    {
        (Profile.isDashXongDuocTangATKSpeed, Profile.dashXongTangATKSpeedRate, Numbers.AttacKSpeed) = (true, 0.5f, 0.4f);
        Profile.isDashXongDuocHeadShot = Profile.isDashDuocXuyen = true;
        Numbers.DashXongEvent();
        Assert.Equal((0.2f, true, 3), (Numbers.GetAttackSpeed(), Numbers.isDashXongDuocHeadShot, Numbers.totalBanSauDash));
        Game.Advance(3.02f);
        Assert.Equal((0.4f, true), (Numbers.GetAttackSpeed(), Numbers.isDashXongDuocHeadShot));
        Game.Advance(2.02f);
        Assert.False(Numbers.isDashXongDuocHeadShot);
    }

    [Fact]
    public void Elements_count_their_upgrade_and_the_stage()
    {
        (Numbers.playerDMG, Profile.extraLuaDamageBullet) = (100, 0.2f);
        MapBuffManager.Instance.tangSatThuongBuff = TangSatThuongBuff.None;
        Assert.Equal(30, Numbers.GetFireDamage());
        AbilityManager.Instance.isUpgradeFire = true;
        (MapBuffManager.Instance.tangSatThuongBuff, MapBuffManager.Instance.satThuongBuffDamageExtra) = (TangSatThuongBuff.Lua, 0.5f);
        Assert.Equal(63, Numbers.GetFireDamage());
        Assert.Equal(10, Numbers.GetIceDamage());
    }
}

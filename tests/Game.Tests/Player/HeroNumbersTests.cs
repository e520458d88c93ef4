using System.Runtime.CompilerServices;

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

    /// <summary>Hit points, what is set, and the damage of an attack of 90.</summary>
    public static TheoryData<int, Setting, int> Attacks => new()
    {
        { 50, new(() => { }), 90 },
        { 50, new(() => Profile.extraAttackRate = 0.25f), 112 },
        { 50, new(() => (Profile.extraAttackRate, Numbers.giamDamageRateAbility) = (0.25f, 0.5f)), 112 - 45 },
        { 70, new(() => Profile.extraAtkHighHp = 0.1f), 99 },
        { 69, new(() => Profile.extraAtkHighHp = 0.1f), 90 },
        { 40, new(() => Profile.extraAtkLowhp = 0.1f), 99 },
        { 41, new(() => Profile.extraAtkLowhp = 0.1f), 90 },
        { 100, new(() => Profile.maxHPTangATKRate = 0.1f), 99 },
        { 50, new(() => AbilityManager.Instance.isBerserk = true), 135 },
        { 20, new(() => AbilityManager.Instance.isBerserk = true), 144 },
        { 50, new(() => (Profile.isNhanAbilityDuocATK, Profile.NhanAbilityDuocATKRate, AbilityManagerUI.Instance.totalAbility) = (true, 0.1f, 10)), 180 },
        { 50, new(() => (Profile.nhanSatThuongTangDMGRate, Numbers.takeDamageTimer) = (0.1f, 1)), 99 },
        { 50, new(() => (Profile.nhanSatThuongTangDMGRate, Numbers.takeDamageTimer) = (0.1f, -0.01f)), 90 },
    };

    [Theory, MemberData(nameof(Attacks))]
    public void Attack(int hp, Setting setting, int expected)
    {
        Hero.currentHp = hp;
        setting.Set();
        Assert.Equal(expected, Numbers.GetPlayerDamage());
    }

    /// <summary>What a case sets, told by its own words.</summary>
    public sealed record Setting(Action Set, [CallerArgumentExpression(nameof(Set))] string Words = "")
    {
        public override string ToString() => Words;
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
    public void His_bars_show_the_health_that_a_card_makes_room_for()
    {
        (Profile.isNhanAbilityDuocMaxHP, Profile.NhanAbilityDuocMaxHPRate) = (true, 1);
        Numbers.ReceiveAbilityEvent();
        Assert.Equal((0.25f, 200), (Hero.HpBar.Fill, Hero.hbar.GetDefaultHealth()));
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

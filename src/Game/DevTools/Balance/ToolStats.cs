using System.Globalization;

namespace Duskfable.Game;

/// <summary>The page of the balancing panel that shows what the hero can do right now, and changes what he wears. Nothing of it is saved.</summary>
public partial class ToolStats : Component
{
    private const string Green = "<color=#00EC00>";
    private const string Blue = "<color=#00FFFF>";
    private const string White = "<color=#FFF>";

    public static ToolStats Instance { get => field.Alive()!; private set; }

    public Label playerDMG, playerHP, playerEvasion, playerReduce, playerCritRate, playerCritDMG, playerHeadShot;
    /// <summary>What is put on when the page opens for the first time.</summary>
    public List<Item> itemList = [];

    protected override void Created() => Instance = this;

    protected override void Started()
    {
        Array.Fill(itemLevel, 1);
        foreach (var item in itemList)
            if (item.isEquiped)
                CharacterStats.Instance.EquipSwitchItemTool(item);
        SetUpChoosers();
        FillItemStats();
    }

    protected override void Frame() => FillMainStats();

    /// <summary>The base, then what counts now, what rates add, and what the talent gives.</summary>
    public void FillMainStats()
    {
        if (CharacterStats.Instance is not { } profile || CharacterStatsInGame.Instance is not { } now)
            return;
        playerDMG.Text = $"DMG: {now.playerDMG} {Now(now.GetPlayerDamage())} {Now(now.GetDamageExtraRate() * 100, "%")} {Gift(profile.talentATK)}";
        playerHP.Text = $"HP: {now.maxHp} {Now(now.GetMaxHP())} {Now(now.GetMaxHpRate() * 100, "%")} {Gift(profile.talentHP)}";
        playerEvasion.Text = $"Evasion: {Short(now.playerEvasion)}% {Now(now.GetDodge(), "%")} {Now(now.GetDodgeExtraRate() * 100, "%")} {Gift(profile.talentNeTranh, "%")}";
        playerCritDMG.Text = $"Crit DMG: {Short(now.playerCritDMG)} {Now(now.GetCritDMG(), "x")} {Now(now.GetCritDMGExtra() * 100, "x")} {Gift(profile.talentCritDMG, "%")}";
        playerCritRate.Text = $"Crit Rate: {Short(now.playerCritRate)}% {Now(now.GetCritRate(), "%")} {Now(now.GetCritExtraRate() * 100, "%")} {Gift(profile.talentCrit, "%")}";
        playerReduce.Text = $"Reduce DMG: {Short(now.damageReduced)}% {Now(now.GetDamageReduced(false) * 100, "%")} "
            + $"{Now(now.GetReduceDamagedExtraRate(false) * 100, "%")} {Gift(profile.talentReduceDMG, "%")}";
        playerHeadShot.Text = $"Headshot: {profile.headshotRate}%";
    }

    private static string Now(float value, string unit = "") => $"({Green}{Short(value)}{unit}{White})";
    private static string Gift(float value, string unit = "") => $"({Blue}{Short(value)}{unit}{White})";

    /// <summary>As many digits as a number of single precision is sure of.</summary>
    internal static string Short(float value) => value.ToString("G7", CultureInfo.InvariantCulture);
}

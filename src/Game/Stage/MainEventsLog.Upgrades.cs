namespace Duskfable.Game;

/// <summary>What the older upgrades and artifacts give on a stage, read from the preferences.</summary>
public partial class MainEventsLog
{
    private const int LastUpgrade = 10;
    private const float OldDashCooldown = 10;
    private const float NewDashCooldown = 3;

    // By level, 0 to 10.
    private static readonly int[] CritByAttack = [0, 5, 5, 10, 10, 10, 15, 15, 20, 20, 20];
    private static readonly float[] ThrowDropByAttack = [0, 0, 5, 5, 8, 8, 8, 10, 10, 15, 15];
    private static readonly float[] SlashDropByAttack = [0, 0, 10, 10, 15, 15, 15, 20, 20, 25, 25];
    private static readonly float[] CooldownByTransformation = [11, 10, 10, 9, 9, 9, 8, 8, 7, 7, 7];
    /// <summary>Whoever has learnt more stays transformed for longer by the difference.</summary>
    public const float PlainTransTime = 4;
    private static readonly float[] SecondsByTransformation = [PlainTransTime, 4, 4.5f, 4.5f, 5, 5, 5, 5.5f, 5.5f, 6, 6];
    private static readonly float[] ProtectionByHealth = [8, 8, 8, 8, 9, 9, 10, 10, 11, 12, 12];

    public int crit;
    public float tiLeDropFi, tiLeDropChem, chemCoolDown, dashCoolDown, transCoolDown, transTime, timeBV;
    public bool a5CritBoss, a10MienBatRa, d5LossTarget, d5DropByDash, t5SpeedTrans, t10VoDich, k9DayManh, k10BoiNhanh;
    /// <summary>The third of the older artifacts is owned.</summary>
    public bool A3;

    /// <summary>The first stage of a new player writes what all later ones read.</summary>
    public void KhoiTao()
    {
        Older.FirstEntries.Write();
        if (AbilityObj != null)
            Scene.Copy(AbilityObj, Vector3.Zero, Quaternion.Identity);
    }

    public void GetInfoAtf() => A3 = Older.Stages.IsFound(3);

    public void GetInfoUpgrage()
    {
        static int Level(string upgrade) => Math.Clamp(Preferences.GetInt(upgrade), 0, LastUpgrade);
        var attack = Level("_LvAtt");
        var dash = Level("_LvDash");
        var health = Level("_LvHP");
        var shape = Level("_LvTrans");
        var resistance = Preferences.GetInt("_LvKhang");
        var profile = CharacterStats.Instance;

        crit = CritByAttack[attack];
        tiLeDropFi = ThrowDropByAttack[attack];
        tiLeDropChem = SlashDropByAttack[attack];
        chemCoolDown = 0.3f;
        a5CritBoss = attack >= 5;
        a10MienBatRa = attack >= 10;

        var newStyle = Hero.ctrlStyle == ControlStyle.KieuMoi;
        dashCoolDown = (newStyle ? NewDashCooldown : OldDashCooldown) - (profile?.talentGiamCoolDownDash ?? 0);
        d5LossTarget = d5DropByDash = dash >= 5;
        Hero.MaxSkillDash = dash >= 10;

        transCoolDown = CooldownByTransformation[shape] - (profile?.talentGiamCoolDownBienHinh ?? 0);
        transTime = SecondsByTransformation[shape];
        t5SpeedTrans = shape >= 5;
        t10VoDich = shape >= 10;

        Life = lvBoss && health >= 5 ? 4 : 3;
        timeBV = ProtectionByHealth[health];
        k9DayManh = resistance >= 9;
        k10BoiNhanh = resistance >= 10;
    }
}

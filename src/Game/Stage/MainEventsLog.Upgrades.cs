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
    public bool a5CritBoss, a10MienBatRa, d5LossTarget, d5DropByDash, t5SpeedTrans, t10VoDich, h10VoDichUp, k9DayManh, k10BoiNhanh;
    public bool A1, A2, A3, A4, A5, A6, A7, A8, A9, A10, A11, A12, A13, A14, A15, A16, A17, A18, A19, A20;

    /// <summary>The first stage of a new player writes what all later ones read.</summary>
    public void KhoiTao()
    {
        Older.FirstEntries.Write();
        if (AbilityObj != null)
            Scene.Copy(AbilityObj, Vector3.Zero, Quaternion.Identity);
    }

    public void GetInfoAtf()
    {
        static bool Owns(int artifact) => Preferences.GetInt($"A{artifact}C") == 1;
        A1 = Owns(1);
        A2 = Owns(2);
        A3 = Owns(3);
        A4 = Owns(4);
        A5 = Owns(5);
        A6 = Owns(6);
        A7 = Owns(7);
        A8 = Owns(8);
        A9 = Owns(9);
        A10 = Owns(10);
        A11 = Owns(11);
        A12 = Owns(12);
        A13 = Owns(13);
        A14 = Owns(14);
        A15 = Owns(15);
        A16 = Owns(16);
        A17 = Owns(17);
        A18 = Owns(18);
        A19 = Owns(19);
        A20 = Owns(20);
    }

    public void GetInfoUpgrage()
    {
        static int Level(string upgrade) => Math.Clamp(Preferences.GetInt(upgrade), 0, LastUpgrade);
        var attack = Level("_LvAtt");
        var dash = Level("_LvDash");
        var health = Level("_LvHP");
        var shape = Level("_LvTrans");
        var resistance = Preferences.GetInt("_LvKhang");
        var profile = CharacterStats.Instance.Alive();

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
        h10VoDichUp = health >= 10;
        k9DayManh = resistance >= 9;
        k10BoiNhanh = resistance >= 10;
    }
}

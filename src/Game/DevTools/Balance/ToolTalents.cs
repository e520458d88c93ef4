namespace Duskfable.Game;

/// <summary>The page of the balancing panel that sets any talent to any level of its own tables. Nothing of it is saved.</summary>
public class ToolTalents : Component
{
    /// <summary>How far each talent can go, and where it stands when the page opens.</summary>
    public List<TalentData> talentList = [];
    /// <summary>One for each talent.</summary>
    public Label[] talentTexts = [];
    public Chooser talentDropDown, talentLevelDropDown;

    private Talent _currentTalentOption = Talent.TangATK;
    private int _currentTalentLevel;

    protected override void Started()
    {
        InitTalent();
        talentDropDown.Offer(Enum.GetNames<Talent>());
        talentDropDown.Changed.Add(PickTalentFunction);
        talentLevelDropDown.Changed.Add(PickTalentLevelFunction);
        PickTalentFunction((int)Talent.TangATK);
    }

    public void PickTalentFunction(int options)
    {
        _currentTalentOption = (Talent)options;
        _currentTalentLevel = 0;
        var levels = talentList.Find(data => data.talent == _currentTalentOption)?.maxLevel ?? 0;
        talentLevelDropDown.Offer([.. Enumerable.Range(0, levels + 1).Select(level => OptionOf(_currentTalentOption, level))]);
    }

    public void PickTalentLevelFunction(int options) => _currentTalentLevel = options;

    public void SwapLevel()
    {
        Give(_currentTalentOption, _currentTalentLevel);
        FilLTalent();
    }

    /// <summary>Writes what each talent gives ("fill").</summary>
    public void FilLTalent()
    {
        for (var i = 0; i < talentTexts.Length; i++)
            Write((Talent)i, LabelOf((Talent)i));
    }

    /// <summary>Begins with the player's own levels.</summary>
    public void LoadTalent()
    {
        if (CloudSaving.ReadRecords<TalentData>(CloudSaving.TALENT_LIST_DATA) is { Count: > 0 } saved)
            talentList = saved;
    }

    private void InitTalent()
    {
        foreach (var data in talentList)
        {
            Give(data.talent, data.currentLevel);
            Write(data.talent, data.talent switch
            {
                Talent.GiamCoolDownBienHinh => "ATKSpeed",
                Talent.GiamCoolDownDash => "Perfect DMG",
                _ => LabelOf(data.talent),
            });
        }
    }

    /// <summary>The hero counts what health orbs give as a share, and all else in percent.</summary>
    private static void Give(Talent talent, int level)
    {
        var value = ValueOf(talent, level);
        CharacterStats.Instance.SetTalent(talent, talent == Talent.TangHoiMauCucMau ? value / 100 : value);
    }

    private void Write(Talent talent, string name)
    {
        var before = talent == Talent.TangSatThuongNguyenTo ? "" : "Talent ";
        talentTexts[(int)talent].Text = $"{before}{name}: {ToolStats.Short(CharacterStats.Instance.GetTalent(talent))}{(IsWhole(talent) ? "" : "%")}";
    }

    private static string LabelOf(Talent talent) => talent switch
    {
        Talent.TangATK => "ATK",
        Talent.TangHP => "HP",
        Talent.GiamCoolDownBienHinh => "Giam Cooldown Bien Hinh",
        Talent.ReduceDMG => "Reduce DMG",
        Talent.TangCrit => "Crit",
        Talent.TangCritDMG => "CRIT DMG",
        Talent.TangHoiMauCucMau => "Hoi Cuc Mau",
        Talent.TangNeTranh => "Ne Tranh",
        Talent.GiamCoolDownDash => "Giam Cooldown Dash",
        Talent.TangSatThuongNguyenTo => "Increase DMG Element",
        Talent.TangPatrolReward => "Patrol Vang",
        _ => "Equipment",
    };

    private static bool IsWhole(Talent talent) => talent is Talent.TangATK or Talent.TangHP or Talent.TangPatrolReward;

    /// <summary>Patrols are listed by the experience that they bring, twice their gold.</summary>
    private static string OptionOf(Talent talent, int level)
    {
        var value = ValueOf(talent, level);
        return talent == Talent.TangPatrolReward ? $"{2 * value}" : ToolStats.Short(value) + (IsWhole(talent) ? "" : "%");
    }

    internal static float ValueOf(Talent talent, int level) => talent switch
    {
        Talent.TangATK => level switch { 0 => 0, < 8 => 25 + 25 * level, < 18 => 50 * level - 150, _ => 100 * level - 1000 },
        Talent.TangHP => level switch { 0 => 0, < 10 => 100 + 100 * level, < 20 => 200 * level - 800, _ => 300 * level - 2700 },
        Talent.TangPatrolReward => 50 * level,
        Talent.TangCrit => level * 0.5f,
        Talent.TangCritDMG => level * 5,
        Talent.TangNeTranh => level * 2,
        // Seconds.
        Talent.GiamCoolDownDash => level * 2 / 100f,
        Talent.GiamCoolDownBienHinh => level / 100f,
        // The panel's pieces grow by a share.
        Talent.TangTrangBiPhanTram => level / 100f,
        _ => level,
    };
}

namespace Duskfable.Game;

/// <summary>
/// Twelve lasting gifts. Gold buys a wish, and the wind chooses which gift grows by it. The component sits on the canvas, which is
/// always awake: its values reach the hero before anybody has seen the page.
/// </summary>
[Order(StartOrder.Talents)]
public partial class TalentManager : Component
{
    /// <summary>A talent may be so many levels ahead of the lowest one and still grow.</summary>
    public const int MAX_TALENT_LEVEL_GAP = 2;

    /// <summary>Counts of wishes after which the next one goes to the patrol.</summary>
    private static readonly int[] PatrolsTurn = [10, 20, 30, 50, 70, 90, 110, 130, 150];

    /// <summary>Names, pictures and values, by <see cref="Talent"/>.</summary>
    public TalentInfo[] talents = [];
    /// <summary>How far each has grown, by <see cref="Talent"/>.</summary>
    public List<TalentData> talentList = [];
    /// <summary>Talents that a wish can reach by chance. Those that it can't raise leave the list.</summary>
    public List<Talent> talentRandom = [];
    /// <summary>The wishes bought so far.</summary>
    public int totalUpgradeCount;

    private List<Talent> _everyChance;

    protected override void Created() => _everyChance = talentRandom;
    protected override void Started() => InitTalent();

    public void InitTalent()
    {
        LoadTalent();
        talentRandom = OpenToChance();
        totalUpgradeCount = talentList.Sum(data => data.currentLevel);
        foreach (var data in talentList)
            GiveToHero(data);
        ShowPage();
    }

    public bool CheckLevelPatrolToUpgrade() => Array.IndexOf(PatrolsTurn, totalUpgradeCount) >= 0;

    /// <summary>One of those that lag behind, and the patrol when it takes part.</summary>
    public Talent RandomSkillUpgrade()
    {
        var lowest = talentRandom.Where(talent => talent != Talent.TangPatrolReward).Select(LevelOf).DefaultIfEmpty().Min();
        var near = talentRandom.FindAll(talent => talent == Talent.TangPatrolReward || LevelOf(talent) <= lowest + MAX_TALENT_LEVEL_GAP);
        return Picker.Any(near.Count > 0 ? near : talentRandom);
    }

    /// <summary>What a level gives; of the patrol's three gifts none.</summary>
    public float GetTalentDataStats(Talent talent, int index) => talent == Talent.TangPatrolReward ? 0 : talents[(int)talent].values[index];

    // ---- save ----

    /// <summary>Reads the levels, or begins with none. What the save lacks, or holds beyond the tables, is put right.</summary>
    public void LoadTalent()
    {
        talentList = [.. talents.Select(info => new TalentData { talent = info.talent, maxLevel = info.MaxLevel })];
        if (!CloudSaving.IsNew(CloudSaving.IS_CHECK_FIRST_TIME_TALENT, CloudSaving.TALENT_LIST_DATA)
            && CloudSaving.TryRead<List<TalentData>>(CloudSaving.TALENT_LIST_DATA) is { } saved)
        {
            foreach (var (data, old) in talentList.Zip(saved).Where(static pair => pair.Second != null))
            {
                data.maxLevel = Math.Clamp(old.maxLevel, 1, data.maxLevel);
                data.currentLevel = Math.Clamp(old.currentLevel, 0, data.maxLevel);
            }
            return;
        }
        CloudSaving.SetBool(CloudSaving.IS_CHECK_FIRST_TIME_TALENT, true);
        SaveTalent();
    }

    public void SaveTalent() => CloudSaving.SetString(CloudSaving.TALENT_LIST_DATA, Json.Write(talentList, indented: true));

    // ---- levels ----

    private int LevelOf(Talent talent) => talentList[(int)talent].currentLevel;

    private static bool IsFull(TalentData data) => data.currentLevel >= data.maxLevel;

    private List<Talent> OpenToChance() => _everyChance.FindAll(talent => IsOpenToChance(talentList[(int)talent]));

    /// <summary>The patrol has turns of its own and takes part only for its last level.</summary>
    private static bool IsOpenToChance(TalentData data) =>
        !IsFull(data) && (data.talent != Talent.TangPatrolReward || data.currentLevel == data.maxLevel - 1);

    private Talent Choose() =>
        CheckLevelPatrolToUpgrade() && !IsFull(talentList[(int)Talent.TangPatrolReward]) ? Talent.TangPatrolReward : RandomSkillUpgrade();

    private void GiveToHero(TalentData data)
    {
        if (data.currentLevel == 0 || CharacterStats.Instance is not { } hero)
            return;
        var info = talents[(int)data.talent];
        var value = info.values[data.currentLevel];
        hero.SetTalent(data.talent, data.talent == Talent.TangHoiMauCucMau ? value / 100 : value);
        if (data.talent == Talent.TangTrangBiPhanTram)
            hero.WearAgain();
        if (data.talent != Talent.TangPatrolReward)
            return;
        hero.talentPatrolEquipmentRate = (info.equipmentRates ?? info.values)[data.currentLevel];
        hero.talentPatrolMaterialRate = (info.materialRates ?? info.values)[data.currentLevel];
        PatrolManager.Instance?.RefreshHourEarn();
    }
}

namespace Duskfable.Game;

/// <summary>Records of the game in the save: the campaign, the wallet, the equipment, and what the reset leaves of them.</summary>
public partial class CloudSaving
{
    private const int LockedStage = -2;
    public const int OpenStage = -1;
    private const int MostStars = 3;

    /// <summary>The state of each stage: -2 locked, -1 open, 0 to 3 finished with so many stars.</summary>
    public int[] levelProgress = [];

    // ---- campaign ----

    public void LoadGameProgress()
    {
        var isNew = IsNew(IS_FIRST_TIME_PLAY, GAME_PROGRESS_SAVE);
        SetBool(IS_FIRST_TIME_PLAY, true);
        if (!isNew)
        {
            ReadProgress();
            CheckWeekAndDailyReset();
        }
        else
        {
            levelProgress = ProgressAfter(finishedStages: 0);
            SetInt(STAGE_PROGRESS, 0);
            SetInt(CHAPTER_PROGRESS, 0);
            SaveGameProgress();
        }
        DayResets.RememberLogin();
    }

    public void SaveGameProgress() => SetString(GAME_PROGRESS_SAVE, Json.Write(levelProgress, indented: true));

    /// <summary>Stores what became of a stage, by its index from 0. There is none after the last.</summary>
    public static void SaveLevel(int index, int value)
    {
        if (Instance != null && index >= 0 && index < Instance.levelProgress.Length)
        {
            Instance.levelProgress[index] = value;
            Instance.SaveGameProgress();
        }
        FlushLocal();
        RequestSync();
    }

    private void ReadProgress()
    {
        levelProgress = TryRead<int[]>(GAME_PROGRESS_SAVE) ?? [];
        if (CanBeProgress(levelProgress))
        {
            for (var stage = 0; stage < CampaignSize.Stages; stage++)
                levelProgress[stage] = Math.Min(levelProgress[stage], MostStars);
            return;
        }

        Log.Error("[CloudSaving] The table of stages cannot be read; it is rebuilt from the highest stage won, without its stars.");
        levelProgress = ProgressAfter(GetInt(STAGE_PROGRESS));
        SaveGameProgress();
    }

    /// <summary>There were stages with a fourth star, for which the map has no place. Some stage is always open.</summary>
    private static bool CanBeProgress(int[] stages) => stages.Length == CampaignSize.Stages && stages.Max() >= OpenStage
        && Array.TrueForAll(stages, static state => state is >= LockedStage and <= MostStars + 1);

    private static int[] ProgressAfter(int finishedStages)
    {
        var progress = new int[CampaignSize.Stages];
        for (var stage = 0; stage < CampaignSize.Stages; stage++)
            progress[stage] = stage < finishedStages ? 0 : stage == finishedStages ? OpenStage : LockedStage;
        return progress;
    }

    /// <summary>A lost flag alone doesn't make a new game: the record must be missing too.</summary>
    public static bool IsNew(string flag, string record) => !GetBool(flag) && !HasRecord(record);

    /// <summary>The record, or null when there is none that can be read.</summary>
    public static T? TryRead<T>(string key) where T : class
    {
        try
        {
            return Json.Read<T>(GetString(key));
        }
        catch (FormatException problem)
        {
            Log.Error($"[CloudSaving] The entry \"{key}\" is broken. {problem.Message}");
            return null;
        }
    }

    /// <summary>A list of fixed length. Whatever the save lacks is as at the beginning.</summary>
    public static T[] ReadList<T>(string key, int length)
    {
        var list = TryRead<T[]>(key) ?? [];
        Array.Resize(ref list, length);
        return list;
    }

    /// <summary>The same for numbers that count something. Even their sum is a number.</summary>
    public static int[] ReadCounts(string key, int length) =>
        Array.ConvertAll(ReadList<int>(key, length), count => Math.Clamp(count, 0, int.MaxValue / length));

    /// <summary>A list of records, without the gaps of a damaged one.</summary>
    public static List<T> ReadRecords<T>(string key) where T : class => [.. (TryRead<List<T>>(key) ?? []).OfType<T>()];

    // ---- equipment ----

    public static void SaveInventory() => SetString(INVENTORY, InventoryManager.Instance.GetSaveInventoryJson());

    public static void LoadInventory()
    {
        var inventory = InventoryManager.Instance;
        var isNew = IsNew(FIRST_TIME_INVENTORY_CHECK, INVENTORY);
        SetBool(FIRST_TIME_INVENTORY_CHECK, true);
        if (isNew)
        {
            inventory.itemList = [];
            SaveInventory();
            return;
        }

        var items = ReadAndWearItems();
        if (items.Count == 0)
            return;

        inventory.itemList = items;
        inventory.InitItemList();
    }

    /// <summary>Gives the balancing panel a list of its own.</summary>
    public static void LoadInventoryToolItem()
    {
        if (!GetBool(FIRST_TIME_INVENTORY_CHECK))
            return;

        var items = ReadAndWearItems();
        if (items.Count > 0)
            ToolStats.Instance.itemList = items;
    }

    public static void SaveLevelInventory() => SetString(ITEM_LEVEL, Json.Write(InventoryManager.Instance.itemLevel));

    public static void LoadLeveLInventory()
    {
        var inventory = InventoryManager.Instance;
        if (!IsNew(IS_CHECK_FIRST_TIME_PLAYER_INVENTORY, ITEM_LEVEL))
        {
            inventory.itemLevel = ReadCounts(ITEM_LEVEL, CharacterStats.Slots);
            return;
        }

        inventory.itemLevel = new int[CharacterStats.Slots];
        SaveLevelInventory();
        SetBool(IS_CHECK_FIRST_TIME_PLAYER_INVENTORY, true);
    }

    /// <summary>
    /// The saved items, of which the hero puts on what was worn. A record that names no item, or one of a style that there isn't, is left out;
    /// only pieces of the eight slots can be worn. While a slot's styles are unknown its piece stays marked as worn, or the next save would
    /// take it off for good.
    /// </summary>
    private static List<Item> ReadAndWearItems()
    {
        var items = new List<Item>();
        foreach (var record in ReadRecords<ItemSave>(INVENTORY))
        {
            if (!record.TryRead(out var item) || !item.IsTicket && StylesOf(item) is > 0 and var styles && item.itemStyle >= styles)
            {
                Log.Warn($"[CloudSaving] An item of the inventory cannot be read and is left out: \"{record.i}\"");
                continue;
            }

            items.Add(item);
            item.isEquiped &= !item.IsTicket;
            if (item.isEquiped && StylesOf(item) > 0)
                CharacterStats.Instance.EquipSwitchItem(item);
        }
        return items;

        static int StylesOf(Item item) => InventoryManager.Instance.GetItemData((int)item.type).Length;
    }

    // ---- wallet ----

    public static void SaveCharacters()
    {
        var profile = CharacterStats.Instance;
        SetInt(PLAYER_GOLD, profile.playerGold);
        SetInt(PLAYER_GEM, profile.playerDiamond);
        profile.SaveEnergy();
        SetInt(PLAYER_KEY, profile.totalDailyChestKey);
        SetInt(PLAYER_KEY_RARE, profile.totalWeeklyChestKey);
    }

    public static void LoadCharacters()
    {
        var profile = CharacterStats.Instance;
        profile.playerGold = GetInt(PLAYER_GOLD);
        profile.playerDiamond = GetInt(PLAYER_GEM);
        profile.playerEnergy = GetInt(PLAYER_ENERGY);
        profile.totalDailyChestKey = GetInt(PLAYER_KEY);
        profile.totalWeeklyChestKey = GetInt(PLAYER_KEY_RARE);
    }

    // ---- patrol and daily reward ----

    public static void SavePatrol() => SetString(PATROL_TIME_CLAIM, GameTime.ToSaveString(GameTime.Now));

    public static DateTime LoadPatrol() => GameTime.ParseSavedOr(GetString(PATROL_TIME_CLAIM), GameTime.Now);

    public static void LoadDailyReward() => DailyRewardManager.Instance.dailyReward = GetInt(CURRENT_DAY_OF_WEEK_LOG_IN);

    public static void SaveDailyRewardData()
    {
        SetInt(CURRENT_DAY_OF_WEEK_LOG_IN, DailyRewardManager.Instance.dailyReward);
        RequestSync();
    }
}

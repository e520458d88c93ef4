namespace Duskfable.Game;

/// <summary>
/// What the patrol earns while nobody plays: gold by the minute, pieces and material by chance, for a day at most. Everything follows
/// from the time of the last claim, so it goes on while the game is closed.
/// </summary>
[Order(StartOrder.MenuScreens)]
public partial class PatrolManager : Component
{
    // Seconds.
    private const int MAX_TIME_REWARD = 86_400;
    private const int Minute = 60;
    private const int MaterialStep = 600;
    private const int EquipmentStep = 3_600;
    /// <summary>Seconds after a claim in which there is no other.</summary>
    private const int ClaimPause = 600;

    private const string tongdo = "tongDo";
    private const string tongMaterial = "tongMaterial";
    private const string listEquipmentStr = "listEquipment";
    private const string listMaterialStr = "listMaterial";

    public static PatrolManager Instance { get => field.Alive()!; private set; }

    /// <summary>Gold an hour before anything is added.</summary>
    public int patrolDefaultGold = 120;
    /// <summary>Chances in percent before anything is added: of material each ten minutes, and of a piece each hour.</summary>
    public int patrolDefaultScrollRate = 12, patrolDefaultItemRate = 4;

    public DateTime timeLastClaim;
    /// <summary>Seconds on patrol.</summary>
    public int patrolTimerReward;
    /// <summary>Draws made since the last claim.</summary>
    public int totalEquipment, totalMaterial;
    public List<ItemPatrolInfo> equipmentListPatrol = [];
    /// <summary>Upgrade materials found so far, by slot.</summary>
    public int[] materialArray = new int[CharacterStats.Slots];
    /// <summary>The chapter, from 1.</summary>
    public int topCampaignReached;

    public int CurrentGoldPatrols => patrolTimerReward / Minute * GoldPerMinute;
    public int GoldPerHour => 60 * GoldPerMinute;
    public float EquipmentChance => Hero.talentPatrolEquipmentRate + 2 * topCampaignReached + patrolDefaultItemRate;
    public float MaterialChance => Hero.talentPatrolMaterialRate + patrolDefaultScrollRate + 2 * topCampaignReached;

    /// <summary>Seconds until there can be a claim.</summary>
    public int claimCoodownTimer => Math.Max(0, ClaimPause - patrolTimerReward);

    private int GoldPerMinute => patrolDefaultGold / 60 + Hero.talentPatrolRewardVang;
    private static CharacterStats Hero => CharacterStats.Instance;

    protected override void Created() => Instance = this;
    protected override void Started() => InitPatrol();

    protected override void Frame()
    {
        var before = patrolTimerReward;
        ReadClock();
        if (patrolTimerReward == before)
            return;
        if (patrolTimerReward / MaterialStep != before / MaterialStep)
            DrawWhatIsDue();
        if (patrolTimerReward / Minute != before / Minute)
            UpdatePatrolUI();
        else if (patrolTimerReward < EquipmentStep)
            ShowTime();
    }

    public void InitPatrol()
    {
        topCampaignReached = CloudSaving.GetInt(CloudSaving.CHAPTER_PROGRESS) + 1;
        if (!CloudSaving.IsNew(CloudSaving.IS_FIRST_TIME_PATROL, CloudSaving.PATROL_TIME_CLAIM))
        {
            totalEquipment = CloudSaving.GetInt(tongdo);
            totalMaterial = CloudSaving.GetInt(tongMaterial);
            timeLastClaim = CloudSaving.LoadPatrol();
            equipmentListPatrol = (CloudSaving.TryRead<List<ItemPatrolInfo>>(listEquipmentStr) ?? []).FindAll(Exists);
            materialArray = CloudSaving.ReadCounts(listMaterialStr, CharacterStats.Slots);
        }
        else
        {
            BeginPatrol();
            SaveEquipmentList();
            SaveMaterialList();
            CloudSaving.SetBool(CloudSaving.IS_FIRST_TIME_PATROL, true);
        }
        ReadClock();
        DrawWhatIsDue();
        InitPatrolQuickClaim();
        RefreshHourEarn();
        UpdatePatrolUI();
    }

    // ---- the finds ----

    /// <summary>Everything that he found comes home, and he sets out again.</summary>
    public void ClaimButton()
    {
        if (claimCoodownTimer > 0)
            return;
        var funnel = ReceiveItemManager.Instance;
        funnel.AddItemReward(ItemUniversalID.GOLD, CurrentGoldPatrols, true);
        for (var slot = 0; slot < materialArray.Length; slot++)
            funnel.AddMaterialReward(materialArray[slot], slot, true);
        if (equipmentListPatrol.Count > 0)
            funnel.AddPieces(equipmentListPatrol.Select(found => new Item((ITEM_TYPE)found.ItemType, ITEM_RARITY.Common, found.ItemStyle)), true);

        Array.Clear(materialArray);
        equipmentListPatrol.Clear();
        SaveMaterialList();
        SaveEquipmentList();
        BeginPatrol();
        CloudSaving.SaveCharacters();
        funnel.OpenItemReceivePopUp();
        MissionManager.Instance?.IncreaseDailyEXPData(DailyQuestType.ClaimPatrol, 1);
        UpdatePatrolUI();
    }

    private void BeginPatrol()
    {
        patrolTimerReward = totalEquipment = totalMaterial = 0;
        timeLastClaim = GameTime.Now;
        SaveDraws();
        CloudSaving.SavePatrol();
    }

    private void ReadClock()
    {
        var seconds = Math.Round(GameTime.SecondsSince(timeLastClaim));
        // The last claim was made by a clock that went ahead. The device's own, asked before the web has answered, proves nothing.
        if (seconds < 0 && GameTime.IsSynced)
        {
            timeLastClaim = GameTime.Now;
            CloudSaving.SavePatrol();
        }
        patrolTimerReward = (int)Math.Clamp(seconds, 0, MAX_TIME_REWARD);
    }

    /// <summary>A draw for each ten minutes and each hour that have none yet.</summary>
    private void DrawWhatIsDue()
    {
        var pieces = equipmentListPatrol.Count;
        var material = materialArray.Sum();
        for (; totalEquipment < patrolTimerReward / EquipmentStep; totalEquipment++)
        {
            Log.Info($"rate item equipment: {EquipmentChance}");
            if (Succeeds(EquipmentChance))
            {
                var piece = new Item(ITEM_RARITY.Common);
                equipmentListPatrol.Add(new ItemPatrolInfo { ItemType = (int)piece.type, ItemStyle = piece.itemStyle });
            }
        }
        for (; totalMaterial < patrolTimerReward / MaterialStep; totalMaterial++)
        {
            Log.Info($"Phan tram patrol material:{MaterialChance}");
            if (Succeeds(MaterialChance))
                materialArray[Rng.Int(0, materialArray.Length)]++;
        }

        SaveDraws();
        if (equipmentListPatrol.Count > pieces)
            SaveEquipmentList();
        if (materialArray.Sum() > material)
            SaveMaterialList();
        // An open basket shows them at once.
        CloudSaving.FlushNextFrame();
    }

    private static bool Succeeds(float chance) => chance >= Rng.Int(0, 100);

    /// <summary>The styles may be others than when the piece was found.</summary>
    private static bool Exists(ItemPatrolInfo found) => found.ItemType is >= 0 and < CharacterStats.Slots
        && found.ItemStyle >= 0 && found.ItemStyle < InventoryManager.Instance.GetItemData(found.ItemType).Length;

    // ---- save ----

    private void SaveDraws()
    {
        CloudSaving.SetInt(tongdo, totalEquipment);
        CloudSaving.SetInt(tongMaterial, totalMaterial);
    }

    public void SaveEquipmentList() => CloudSaving.SetString(listEquipmentStr, Json.Write(equipmentListPatrol, indented: true));
    public void SaveMaterialList() => CloudSaving.SetString(listMaterialStr, Json.Write(materialArray, indented: true));
}

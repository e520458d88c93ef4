namespace Duskfable.Game;

/// <summary>Gold, gems, energy and keys. Each change is saved before any screen hears of it. Who spends checks the balance first.</summary>
public partial class CharacterStats
{
    /// <summary>Energy grows by itself only below this.</summary>
    public const int MAX_ENERGY = 50;
    public const float ENERGY_REGEN_SECONDS = 60;
    private const int NewGameEnergy = 30;
    private const int TutorialGold = 200;

    public int playerGold;
    /// <summary>Gems.</summary>
    public int playerDiamond;
    public int playerEnergy;
    /// <summary>Seconds until the next point of energy.</summary>
    public float energyTimer = ENERGY_REGEN_SECONDS;
    /// <summary>Keys of the silver chest.</summary>
    public int totalDailyChestKey;
    /// <summary>Keys of the golden chest.</summary>
    public int totalWeeklyChestKey;

    /// <summary>Real time up to which the energy has grown.</summary>
    private double _regeneratedUntil;

    public void IncreaseGold(int amount)
    {
        playerGold = Sum(playerGold, amount);
        CloudSaving.SetInt(CloudSaving.PLAYER_GOLD, playerGold);
        if (MenuUIManager.Instance != null)
            MenuUIManager.Instance.RefreshGoldMenu();
        if (InventoryUI.Instance != null)
            InventoryUI.Instance.CheckUpgradeItemAvailableAll();
    }

    public void ConsumeGold(int amount) => IncreaseGold(-amount);

    public void IncreaseGem(int amount)
    {
        playerDiamond = Sum(playerDiamond, amount);
        CloudSaving.SetInt(CloudSaving.PLAYER_GEM, playerDiamond);
        if (MenuUIManager.Instance != null)
            MenuUIManager.Instance.RefreshDiamondMenu();
    }

    public void DecreaseGem(int amount)
    {
        IncreaseGem(-amount);
        CloudSaving.RequestSync();
    }

    /// <summary>Gifts may lift the energy above its limit.</summary>
    public void IncreaseEnergy(int amount)
    {
        playerEnergy = Sum(playerEnergy, amount);
        SaveEnergy();
        if (MenuUIManager.Instance != null)
            MenuUIManager.Instance.RefreshEnergyMenu();
    }

    /// <summary>Spends energy, or nothing when there is too little.</summary>
    public void ConsumeStamina(int stamina)
    {
        if (playerEnergy < stamina)
            return;

        if (MissionManager.Instance != null)
            MissionManager.Instance.IncreaseDailyEXPData(DailyQuestType.ConsumeStamina, stamina);
        PiggyBankManager.Feed(stamina);
        playerEnergy = Sum(playerEnergy, -stamina);
        SaveEnergy();
    }

    public void IncreaseKey(int amount)
    {
        totalDailyChestKey = Sum(totalDailyChestKey, amount);
        CloudSaving.SetInt(CloudSaving.PLAYER_KEY, totalDailyChestKey);
        RefreshChests();
    }

    public void DecreaseKey(int amount)
    {
        IncreaseKey(-amount);
        CloudSaving.RequestSync();
    }

    public void IncreaseRareKey(int amount)
    {
        totalWeeklyChestKey = Sum(totalWeeklyChestKey, amount);
        CloudSaving.SetInt(CloudSaving.PLAYER_KEY_RARE, totalWeeklyChestKey);
        RefreshChests();
    }

    public void DecreaseKeyRare(int amount)
    {
        IncreaseRareKey(-amount);
        CloudSaving.RequestSync();
    }

    /// <summary>Credits the wallet; what doesn't belong into it is ignored.</summary>
    public void IncreasePlayerAsset(ItemUniversalID id, int amount)
    {
        switch (id)
        {
            case ItemUniversalID.GEM: IncreaseGem(amount); break;
            case ItemUniversalID.GOLD: IncreaseGold(amount); break;
            case ItemUniversalID.ENERGY: IncreaseEnergy(amount); break;
            case ItemUniversalID.KEY: IncreaseKey(amount); break;
            case ItemUniversalID.KEY_RARE: IncreaseRareKey(amount); break;
        }
    }

    /// <summary>What the first upgrade costs, as a gift of the tutorial.</summary>
    public void TutorialFreeUpgrade()
    {
        playerGold = Sum(playerGold, TutorialGold);
        if (InventoryManager.Instance != null)
            InventoryManager.Instance.fragmentArray[0]++;
    }

    /// <summary>Adds the energy that grew while the game was closed.</summary>
    public void SyncStaminaWithTime()
    {
        if (CloudSaving.Instance == null || !GameTime.IsSynced)
            return;

        CloudSaving.Instance.staminaTime = GameTime.ParseSavedOr(CloudSaving.GetString(CloudSaving.STAMINA_TIME), GameTime.Now);
        CloudSaving.CheckStaminaTime();
    }

    /// <summary>In real time: it also grows while the game stands still or is minimised, and while the device sleeps with the game open.</summary>
    internal void RegenerateEnergy()
    {
        var seconds = (float)(Time.RealNowExact - _regeneratedUntil);
        _regeneratedUntil = Time.RealNowExact;
        // What grows before the start-up has finished is added by it.
        if (playerEnergy >= MAX_ENERGY || CloudSaving.Instance is { isInit: false })
            return;

        energyTimer -= seconds;
        if (energyTimer > 0)
            return;

        for (; energyTimer <= 0 && playerEnergy < MAX_ENERGY; energyTimer += ENERGY_REGEN_SECONDS)
        {
            playerEnergy++;
            CloudSaving.Instance?.staminaTime += TimeSpan.FromSeconds(ENERGY_REGEN_SECONDS);
        }
        if (playerEnergy == MAX_ENERGY)
            energyTimer = ENERGY_REGEN_SECONDS;
        if (MenuUIManager.Instance != null)
            MenuUIManager.Instance.RefreshEnergyMenu();
    }

    /// <summary>The energy and since when the next point grows belong together, or a crash would have minutes counted twice.</summary>
    internal void SaveEnergy()
    {
        if (CloudSaving.Instance != null && GameTime.IsSynced)
            CloudSaving.SaveStaminaState();
        else
            CloudSaving.SetInt(CloudSaving.PLAYER_ENERGY, playerEnergy);
    }

    private static void RefreshChests()
    {
        if (ShopManager.Instance != null && ShopManager.Instance.shopTreasureManager != null)
            ShopManager.Instance.shopTreasureManager.UpdateChestKeyUI();
    }

    /// <summary>A balance stops at its largest value and never turns over.</summary>
    internal static int Sum(int balance, int amount) => (int)Math.Clamp((long)balance + amount, int.MinValue, int.MaxValue);
}

namespace Duskfable.Game;

/// <summary>
/// The player's profile: the wallet, the energy that grows with time, and what equipment and talents add up to.
/// One component, placed in the first scene and kept.
/// </summary>
[Order(StartOrder.Profile)]
public partial class CharacterStats : Component
{
    /// <summary>How many pieces of equipment the hero can wear.</summary>
    public const int Slots = 8;
    private const int Rarities = 6;

    public static CharacterStats Instance { get => field.Alive()!; private set; }

    protected override void Created()
    {
        App.TargetFrameRate = 60;
        fullSetCount = new int[Rarities];
        _regeneratedUntil = Time.RealNowExact;
        Instance = this.StaysUnless(Instance);
    }

    protected override void Started()
    {
        InitPlayerStats();
        InitDamageBurst();
    }

    protected override void Frame() => RegenerateEnergy();

    /// <summary>Reads the profile from the save, or begins a new one.</summary>
    public void InitPlayerStats()
    {
        EmptySlots();
        weaponType = WEAPON_TYPE.Shuriken;
        energyTimer = ENERGY_REGEN_SECONDS;

        if (CloudSaving.IsNew(CloudSaving.FIRST_TIME_CHARACTER_CHECK, CloudSaving.PLAYER_GOLD))
        {
            playerGold = 0;
            playerDiamond = 0;
            playerEnergy = NewGameEnergy;
            CloudSaving.SaveCharacters();
        }
        else
        {
            CloudSaving.LoadCharacters();
            SyncStaminaWithTime();
        }
        CloudSaving.SetBool(CloudSaving.FIRST_TIME_CHARACTER_CHECK, true);
    }

    /// <summary>A new game's wallet and empty slots.</summary>
    public void ResetPlayer()
    {
        EmptySlots();
        playerEnergy = NewGameEnergy;
        energyTimer = ENERGY_REGEN_SECONDS;
        playerGold = playerDiamond = totalDailyChestKey = totalWeeklyChestKey = 0;
        if (CloudSaving.Instance != null)
            CloudSaving.SaveCharacters();
        CloudSaving.SetBool(CloudSaving.FIRST_TIME_CHARACTER_CHECK, true);
    }

    private void EmptySlots()
    {
        playerItems = new Item[Slots];
        playerItemEquipStatus = new bool[Slots];
        talentEquipmentExtra = new int[Slots];
    }
}

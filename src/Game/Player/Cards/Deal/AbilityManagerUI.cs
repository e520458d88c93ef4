namespace Duskfable.Game;

/// <summary>
/// Deals the cards of a run and applies the one that is picked: game time stops, a hand turns over, one is taken, and the fight changes
/// at once.
/// </summary>
[Order(StartOrder.Cards)]
public partial class AbilityManagerUI : Component
{
    private const float BuffTextDelay = 0.2f;

    public static AbilityManagerUI Instance { get => field.Alive()!; private set; }

    // ---- the old strip of slots; a stage may do without ----

    public Entity? slotHolder;
    public Animator? abilityAnimator;

    // ---- cards ----

    /// <summary>One picture for each card of a hand.</summary>
    public Image[] mainSlotImageArray = [];
    /// <summary>The pool that hands are dealt from.</summary>
    public List<Ability> abilityList = [];
    public List<Ability> abilityPremium = [];
    /// <summary>By <see cref="AbilityUpgrade"/>.</summary>
    public Ability[] abilityUpgrade = [];
    /// <summary>The hand on offer.</summary>
    public Ability[] abilityPickArray = [];
    /// <summary>The cards that orbs stand for, by <see cref="Elemental"/>.</summary>
    public Ability[] swordSkill = new Ability[5];
    public Ability? maxHp;

    // ---- what cards are worth: shares, unless they say otherwise ----

    /// <summary>Negative: what the pause between throws changes by.</summary>
    public float attackSpeedBigRate = -0.35f, attackSpeedSmallRate = -0.25f;
    /// <summary>What each attack card adds to the attack.</summary>
    public float atackSmallRate = 0.15f, attackBigRate = 0.3f;
    public float maxHpRate = 0.2f;
    /// <summary>The damage that more shots at once cost ("giảm", to lower).</summary>
    public float DoubleGiamDamageRate = 0.25f, MultiShotGiamDamageRate = 0.15f;
    public float MultiShotAttackSpeedRate = 1.1f;
    /// <summary>Percent.</summary>
    public float CritRate = 10;
    /// <summary>How often a clone comes when an enemy dies, and when a shot hits.</summary>
    public float CloneSpawnRate = 0.3f, CloneHitRate = 0.05f;
    public float DashCoolDownSecondsGiam = 2;
    public float DashDamageIncreaseRate = 1;
    public float DamageReducded = 0.1f;
    /// <summary>Seconds that ice holds an enemy.</summary>
    public float freezeTime = 2;

    // ---- how the run goes ----

    /// <summary>The first deal of the stage is over.</summary>
    public bool isFirstAbitlyPick;
    /// <summary>The offer of a free card.</summary>
    public Entity freeSpinCanvas;
    /// <summary>Cards received in this stage.</summary>
    public int totalAbility;
    public bool isAddedUpgradeFire, isAddedUpgradePoison, isAddedUpgradeLighting, isAddedUpgradeDark, isAddedUpgradeIce;

    /// <summary>Short lines of the pause board; the second ones stand alone.</summary>
    public Label ImmuTextPause, ImmuTextPause2, BuffTextPause, BuffTextPause2;

    // ---- the card screen ----

    /// <summary>A new hand for an advertisement, once a stage.</summary>
    public Entity RerollButton;
    /// <summary>A scene without one deals no cards.</summary>
    public CardSelectScreen screen;
    /// <summary>Real seconds between a pick and its effect, when more picks follow and when it was the last one.</summary>
    public float redealDelay = 0.5f, restartDelay = 1.5f;
    public int currentSelectAbilityIndex;

    private static MainEventsLog Stage => MainEventsLog.Instance;
    private static NinjaMovementScript Hero => NinjaMovementScript.Instance;
    private static CharacterStatsInGame Stats => CharacterStatsInGame.Instance;
    private static AbilityManager Flags => AbilityManager.Instance;
    private static GameplayUI Hud => GameplayUI.Instance;

    protected override void Created()
    {
        if (Instance == null)
            Instance = this;
    }

    protected override void Started()
    {
        freezeTime = 1.5f;
        if (slotHolder != null)
            abilityAnimator = slotHolder.Get<Animator>()!;
        abilityPickArray = new Ability[mainSlotImageArray.Length];
        // A list of its own: picks take cards out, and the next stage begins with all of them.
        abilityList = [.. Stage.scriptableAbility?.abilityList ?? abilityList];
        FindCardsOfOrbs();
        if (HardMode.IsOn || screen == null)
            return;

        screen.CardSelected += OnCardSelected;
        screen.RerollRequested += OnRerollRequested;
        CheckAbilityItem();
        abilityPremium.AddRange(abilityList.Where(card => card.rareAbilities));
        CheckAbilityUpgradeAdded();
        screen.BossLevel = Stage.isManDanhBoss || Hero.isGoldDungeon;
        screen.BossSkillSlots = Stage.firstTimeAbility;
        CallLater(nameof(UpdateBuffText), BuffTextDelay);
    }

    protected override void LateFrame()
    {
        if (RerollButton != null && screen.IsVisible)
            RerollButton.Need<Button>().Usable = MayReroll;
    }

    protected override void Destroyed()
    {
        if (screen == null)
            return;
        screen.CardSelected -= OnCardSelected;
        screen.RerollRequested -= OnRerollRequested;
    }

    private void FindCardsOfOrbs()
    {
        foreach (var card in abilityList)
        {
            switch (card.abilityName)
            {
                case AbilitySupport.Sword_Fire: swordSkill[(int)Elemental.Fire] = card; break;
                case AbilitySupport.Sword_Bolt: swordSkill[(int)Elemental.Bolt] = card; break;
                case AbilitySupport.Sword_Freeze: swordSkill[(int)Elemental.Freeze] = card; break;
                case AbilitySupport.Sword_Poison: swordSkill[(int)Elemental.Poison] = card; break;
                case AbilitySupport.Sword_Dark: swordSkill[(int)Elemental.Dark] = card; break;
                case AbilitySupport.Max_Hp: maxHp = card; break;
            }
        }
    }

    /// <summary>What the enemies resist and what hurts them, as the pause board shows it.</summary>
    public void UpdateBuffText() =>
        MapBuffManager.Instance.WriteOnPauseBoard(ImmuTextPause, BuffTextPause, ImmuTextPause2, BuffTextPause2);

    private static void Count(Ability card, string source) =>
        FirebaseController.Instance?.LogSelectInGameAbility(card.Name, source);
}

using System.Globalization;

namespace Duskfable.Game;

/// <summary>The main menu: six tabs, of which one is shown, what the player owns, and the ways to everything else.</summary>
[Order(StartOrder.Menu)]
public partial class MenuUIManager : Component
{
    public const int Shop = 0;
    public const int Inventory = 1;
    public const int Home = 2;
    public const int Dungeons = 3;
    public const int Talents = 4;
    public const int Campaign = 5;

    private static readonly VFX_Music_UI[] TabSounds =
    [
        VFX_Music_UI.GoldPurchase, VFX_Music_UI.OpenInventory, VFX_Music_UI.ButtonClick,
        VFX_Music_UI.OpenCampaign, VFX_Music_UI.OpenSkill, VFX_Music_UI.OpenCampaign,
    ];

    public static MenuUIManager Instance { get => field.Alive()!; private set; }

    /// <summary>What each tab shows; null where there is no screen yet.</summary>
    public Entity?[] menuTabContainer = [];
    public int currentTab = Home;
    public TabStrip tabs;

    /// <summary>The wallet above all pages, and its numbers.</summary>
    public Entity currencyPanel;
    public RollingNumber gold_Text, diamond_Text, energy_Text;

    public Image battlePassHoldSlider;
    public Label battlePassHoldLevelText, battlePassHoldExpText;
    /// <summary>Written by the battle pass.</summary>
    public Label battlePassSeasonText;
    /// <summary>Written by the level rewards, with a dot for those that wait.</summary>
    public Label playerLevelText;
    public Entity playerLevelDot;

    /// <summary>What can be opened over the tabs, by the names of the screens.</summary>
    public Dictionary<string, Overlay> overlays = [];

    private DateTime _today;

    protected override void Created()
    {
        Instance = this;
        _today = GameTime.Today;
        if (CloudSaving.Instance != null)
            CloudSaving.CheckDayChanged();
    }

    protected override void Enabled() => CloudSaving.OnDayChanged += HandleDayChanged;
    protected override void Disabled() => CloudSaving.OnDayChanged -= HandleDayChanged;

    protected override void Started()
    {
        MissionManager.Instance?.RefreshIfNewDay();
        InGameMailManager.Instance?.DeliverLetters();
        RefreshAllCurrency();
        RefreshBattlePassMenu();
        Preferences.SetInt(HardMode.Entry, 0);
    }

    protected override void Frame()
    {
        if (!IsPageInFront)
            return;
        // Midnight brings its gifts, and a season's end the next one.
        if ((GameTime.Today != _today || HasSeasonEnded) && !IsBusy)
            BeginAnew();
        for (var tab = 0; tab < tabs.tabs.Length; tab++)
            if (Input.Pressed(Keys.D1 + tab))
                MainMenuButton(tab);
    }

    /// <summary>Nothing lies over the page.</summary>
    private bool IsPageInFront => menuTabContainer[currentTab] is { } page && MenuKeys.Listens(page);

    /// <summary>The player is in the middle of something that a new day may not take away, such as a short play before a gift.</summary>
    internal bool IsBusy => !IsPageInFront || Scene.Changes || AdsController.Instance is { isShowingAd: true };

    private static bool HasSeasonEnded => BattlePass.Instance is { HasEnded: true };

    private void BeginAnew()
    {
        _today = GameTime.Today;
        if (CloudSaving.CheckDayChanged() || HasSeasonEnded)
            HandleDayChanged();
    }

    /// <summary>Every screen starts again, with what the new day brings.</summary>
    public void HandleDayChanged()
    {
        Log.Info("[MenuUIManager] Sang ngay moi khi dang o menu -> tai lai menu.");
        Scene.Reload();
    }

    // ---- tabs ----

    /// <summary>
    /// Goes to a tab, and out of any room that lies over the tabs. One without a screen says that it is still to come, one that is sealed names
    /// the stage that opens it.
    /// </summary>
    public void MainMenuButton(int i)
    {
        if (menuTabContainer[i] is null)
            ComingSoon();
        else if (SealOf(i) is { } seal)
            NotifyMaterialManager.Instance?.Tell($"Win level {seal.stages} and it opens");
        else
        {
            foreach (var overlay in overlays.Values)
                if (overlay is Room)
                    overlay.Close();
            tabs.Select(i);
        }
    }

    /// <summary>What keeps a tab shut; null when it is open.</summary>
    public OpensLater? SealOf(int tab) => tabs.tabs[tab].Get<OpensLater>() is { IsOpen: false } seal ? seal : null;

    /// <summary>The strip has changed to another tab.</summary>
    public void TabChanged(int tab)
    {
        currentTab = tab;
        Play(TabSounds[tab]);
    }

    // ---- what the player owns ----

    public void RefreshGoldMenu() => gold_Text.Value = CharacterStats.Instance.playerGold;
    public void RefreshDiamondMenu() => diamond_Text.Value = CharacterStats.Instance.playerDiamond;
    public void RefreshEnergyMenu() => energy_Text.Value = CharacterStats.Instance.playerEnergy;

    public void RefreshAllCurrency()
    {
        RefreshEnergyMenu();
        RefreshDiamondMenu();
        RefreshGoldMenu();
    }

    public void RefreshBattlePassMenu()
    {
        var experience = CloudSaving.GetInt(MissionManager.BATTLE_PASS_EXP);
        battlePassHoldLevelText.Text = CloudSaving.GetInt(MissionManager.BATTLE_PASS_LEVEL).ToString(CultureInfo.InvariantCulture);
        battlePassHoldExpText.Text = $"{experience}/{BattlePass.MAX_EXP_LEVEL_BATTLEPASS}";
        battlePassHoldSlider.Fill = (float)experience / BattlePass.MAX_EXP_LEVEL_BATTLEPASS;
    }

    // ---- what else can be opened ----

    public void OpenSettingButton() => Open("Settings");
    public void OpenBattlePass() => Open("Pass");
    public void OpenVipPopUp() => Open("Vip");
    public void OpenDailyReward() => Open("Login");
    public void OpenPatrol() => Open("Patrol");

    /// <summary>The pig is opened without a click.</summary>
    public void OpenPiggyBank() => Show("Savings");

    /// <summary>Opens the screen of this name. Where there is none yet, it says that one is still to come.</summary>
    public void Open(string name)
    {
        if (Show(name))
            Play(VFX_Music_UI.ButtonClick);
    }

    private bool Show(string name)
    {
        if (overlays.TryGetValue(name, out var screen))
            screen.Open();
        else
            ComingSoon();
        return screen is not null;
    }

    /// <summary>The menu of former days, with its own purse, masks, shapes and skills.</summary>
    public void OpenOlderHouse()
    {
        Play(VFX_Music_UI.ButtonClick);
        Scene.Load(Older.MainCanvas.SceneName);
    }

    // The plus beside each part of the wallet.
    public void BuyEnergy() => EnergyPurchaseManager.Instance.OpenPopUpEnergy();
    public void BuyGold() => ShopManager.Instance.GoldCurrencyButton();
    public void BuyGems() => ShopManager.Instance.GemCurrencyButton();

    /// <summary>Answers a button that has no screen yet.</summary>
    public void ComingSoon() => NotifyMaterialManager.Instance?.SpawnNotification(NotifyMissingType.ComingSoon);

    private static void Play(VFX_Music_UI sound) => AudioManager.Instance?.PlayVFXMusicUI(sound);
}

using System.Globalization;

namespace Duskfable.Game;

/// <summary>What the player sees of the battle pass: the string with its levels, the offer below, and the missions that fill it.</summary>
public partial class BattlePass
{
    /// <summary>What the offer adds up, in this order.</summary>
    public static readonly ItemUniversalID[] Summary =
    [
        ItemUniversalID.KEY_RARE, ItemUniversalID.GEM, ItemUniversalID.MATERIAL, ItemUniversalID.GOLD, ItemUniversalID.ITEM_RARE,
        ItemUniversalID.ITEM_EPIC, ItemUniversalID.ARTIFACT_FRAGMENT_LEGEND, ItemUniversalID.ARTIFACT_FRAGMENT_UNIQUE,
    ];

    public Room battlePassPanel;
    public BattlePassSlot[] battlePassSlots = [];
    public LevelRoad battlePassScroll;

    /// <summary>What the seasons are called: one name for each two months in which they begin, from December on.</summary>
    public string[] seasons = [];
    public Label seasonName;
    public Label battlePassLevel_Text, battlePassExpProgressText, countDownBattlePass_Text;
    /// <summary>What leads to the next level, or that there is none.</summary>
    public Label levelHint;
    public Image battlePassSlider;
    /// <summary>The way to a further level, and the gems beyond the last one.</summary>
    public Entity buttonOpenLevelPurchase, extraRewardTreasure;
    public Dot questDot;

    // The same beside the missions that raise it.
    public Label battlePassLevelQuestPanel_Text, battlePassPanelExpProgressText;
    public Image battlePassQuestPanelSlider;
    /// <summary>Shows the first free reward, where there is one.</summary>
    public Image? bigRewardImage;

    /// <summary>What the other two tracks cost, or that they are his.</summary>
    public Entity activeBattlePassButton, premiumFlame, goldenButton, goldenFlame;
    public PaperPanel popUpActiveBattlePass, popUpPurchaseLevel, battlePassQuestPanel;
    /// <summary>By <see cref="Summary"/>.</summary>
    public ReceiveItemSlot[] itemReward = [];
    public Label popUpPurchaseLevelText;
    public Button buyLevelBattlePassButton;

    private RewardTrack[] Tracks => [free, premium, superPremium];

    /// <summary>Everything that stays as it is while the season runs.</summary>
    private void InitPage()
    {
        foreach (var slot in battlePassSlots)
            slot.Fill(Tracks);
        for (var i = 0; i < Summary.Length; i++)
            ReceiveItemManager.Instance.FillInFull(itemReward[i], Summary[i], SumOf(Summary[i]));
        popUpPurchaseLevelText.Text = $"Do you want to spend {BATTLEPASS_LEVEL_PRICE_DIAMOND} gems to purchase level";
        seasonName.Text = seasons.ElementAtOrDefault(GetSeasonStart().Month % 12 / 2) ?? "";
        RefreshSeasonCountDown();
        RefreshBattlePassLevelUI(false);
        Missions.CheckNotiQuestDaily();
        Missions.CheckNotiQuestWeekly();
        MenuUIManager.Instance?.RefreshBattlePassMenu();
    }

    /// <summary>How much of a kind is on the second track.</summary>
    public int SumOf(ItemUniversalID kind) => premium.rewards.Where(reward => reward.itemID == kind).Sum(reward => reward.amount);

    public void RefreshSeasonCountDown()
    {
        var left = GetSeasonEnd() - GameTime.Now;
        if (left < TimeSpan.Zero)
            left = TimeSpan.Zero;
        countDownBattlePass_Text.Text = $"Season ends : {left.Days} Days {left.Hours} Hours";
        MenuUIManager.Instance?.battlePassSeasonText.Text = countDownBattlePass_Text.Text;
    }

    public void RefreshBattlePassLevelUI(bool isLevelUp)
    {
        battlePassLevel_Text.Text = battlePassLevelQuestPanel_Text.Text = Level.ToString(CultureInfo.InvariantCulture);
        battlePassExpProgressText.Text = battlePassPanelExpProgressText.Text = $"{Missions.battlePassExp}/{MAX_EXP_LEVEL_BATTLEPASS}";
        battlePassSlider.Fill = battlePassQuestPanelSlider.Fill = (float)Missions.battlePassExp / MAX_EXP_LEVEL_BATTLEPASS;
        levelHint.Text = Level < HighestLevel ? "Daily missions fill the string." : "This is the season's last level.";
        buttonOpenLevelPurchase.Active = Level < HighestLevel;
        extraRewardTreasure.Active = Missions.currentTotalExtraReward > 0;
        ShowLevels();
        if (isLevelUp)
            AudioManager.Instance?.PlayVFXMusicUI(VFX_Music_UI.LevelUpItem);
    }

    private void ShowLevels()
    {
        var tracks = Tracks;
        foreach (var slot in battlePassSlots)
            slot.Show(tracks, Level);
        activeBattlePassButton.Active = !premium.isOwned;
        premiumFlame.Active = premium.isOwned;
        goldenButton.Active = !superPremium.isOwned;
        goldenFlame.Active = superPremium.isOwned;
        MenuNotifyManager.Show(NotifyPlace.BattlePass, AnyWaits || superPremium.AnyWaits(Level));
    }

    public void SetBigRewardSprite() => bigRewardImage?.Sprite = ReceiveItemManager.Instance.IconOf(free.rewards[0].itemID);

    // Missions of the day wait to be claimed, or none does.
    public void SetActiveQuestNotify() => questDot.Entity.Active = true;
    public void SetDeactiveQuestNotify() => questDot.Entity.Active = false;

    /// <summary>The newest level stands near the middle, or the last one with rewards.</summary>
    public void JumpToCurrentReward()
    {
        if (Level > 0)
            battlePassScroll.Centre(battlePassSlots[Math.Min(Level, MAX_LEVEL_BATTLEPASS) - 1]);
    }

    // ---- what opens and closes ----

    public void CloseBattlePass()
    {
        CloseBattlePassQuestPanel();
        battlePassPanel.Close();
    }

    public void ActiveBatttlePass() => popUpActiveBattlePass.Open();
    public void CloseActiveBatttlePass() => popUpActiveBattlePass.Close();

    public void OpenPopUpLevelPurchaseBattlePass()
    {
        buyLevelBattlePassButton.Usable = CanPayLevel;
        popUpPurchaseLevel.Open();
    }

    public void ClosePopUpLevelPurchase() => popUpPurchaseLevel.Close();

    public void OpenBattlePassQuestPanel() => battlePassQuestPanel.Open();
    public void CloseBattlePassQuestPanel() => battlePassQuestPanel.Close();
}

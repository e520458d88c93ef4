using System.Globalization;

namespace Duskfable.Game;

/// <summary>The player's own level, which every won stage raises, and what lies along its way.</summary>
[Order(StartOrder.MenuScreens)]
public class LevelRewardManager : Component
{
    /// <summary>With the last stage he comes to the last level.</summary>
    public const int ExperienceOfStage = 50;
    public const string PLAYER_LEVEL_REWARD_LEVEL = "levelRewardLevel";

    [PaidFor] internal const string WarriorOwned = "isPurchaseLevelPremium", SuperPremiumOwned = "isPurchaseLevelSuperPremium";

    private const int ExperienceOfLevel = 100;
    private const string PLAYER_LEVEL_REWARD_EXP = "levelRewardEXP";
    private const string FREE_RECEIVE_LEVEL_DATA = "freeReceiveLevelData";
    private const string PREMIUM_RECEIVE_LEVEL_DATA = "premiumReceiveLevelData";
    private const string SUPER_PREMIUM_RECEIVE_LEVEL_DATA = "superPremiumReceiveLevelData";

    public static LevelRewardManager Instance { get => field.Alive()!; private set; }

    public readonly RewardTrack free = new(FREE_RECEIVE_LEVEL_DATA);
    /// <summary>Two further tracks, which are bought once.</summary>
    public readonly RewardTrack warrior = new(PREMIUM_RECEIVE_LEVEL_DATA, WarriorOwned);
    public readonly RewardTrack superPremium = new(SUPER_PREMIUM_RECEIVE_LEVEL_DATA, SuperPremiumOwned);

    /// <summary>The player's level from 0; the screen shows one more.</summary>
    public int playerLevel;
    public int playerEXP;

    public LevelRewardSlot[] rewardSlots = [];
    public LevelRoad levelScroll;
    public Image fillProgressPlayer;
    public Label playerLevelText, levelProgressText, rankText;
    /// <summary>What a full level brings.</summary>
    public Label levelHint;
    /// <summary>The rank from a level on.</summary>
    public (int From, string Name)[] ranks = [];
    /// <summary>What the further tracks cost, as long as they aren't his.</summary>
    public Entity warriorButton, lordButton;

    private RewardTrack[] Tracks => [free, warrior, superPremium];

    protected override void Created() => Instance = this;

    protected override void Started()
    {
        InitLevelData();
        foreach (var slot in rewardSlots)
            slot.Fill(Tracks);
        Show();
    }

    /// <summary>A stage was won. The menu with its screen isn't there then.</summary>
    public static void StageWon()
    {
        Begin();
        AddExperience(ExperienceOfStage);
    }

    public void IncreasePlayerEXP(int exp)
    {
        AddExperience(exp);
        ReadLevel();
        Show();
    }

    public void NormalButton(int index) => Claim(0, index);
    public void PremiumButton(int index) => Claim(1, index);
    public void SuperPremiumButton(int index) => Claim(2, index);

    public void Claim(int track, int index)
    {
        var rewards = Tracks[track];
        if (!rewards.IsWaiting(index, playerLevel))
            return;
        rewards.Take(index);
        rewards.Save();
        Show();
        ReceiveItemManager.Instance.OpenItemReceivePopUp();
        if (FirstWaiting is var (next, level))
            levelScroll.GetUp<MenuKeys>()?.GoOn(ButtonOf(track, index), ButtonOf(next, level));
    }

    private Button ButtonOf(int track, int index) => rewardSlots[index].rewards[track].Need<Button>();

    private (int Track, int Index)? FirstWaiting
    {
        get
        {
            for (var index = 0; index < Math.Min(playerLevel, RewardTrack.Levels); index++)
                if (Array.FindIndex(Tracks, track => track.IsWaiting(index, playerLevel)) is >= 0 and var track)
                    return (track, index);
            return null;
        }
    }

    public void OrderWarriors() => IAPController.Instance?.MakePurchase(IAPController.PRODUCT_WARRIOR_LEVELS);
    public void OrderLords() => IAPController.Instance?.MakePurchase(IAPController.PRODUCT_LORD_LEVELS);

    /// <summary>It was paid for.</summary>
    public void BuyWarriorPack()
    {
        warrior.Buy();
        Show();
    }

    /// <inheritdoc cref="BuyWarriorPack"/>
    public void BuyPremiumPack()
    {
        superPremium.Buy();
        Show();
    }

    public void CloseLevelReward() => MenuUIManager.Instance.MainMenuButton(MenuUIManager.Home);

    /// <summary>The first reward that waits stands near the middle, or else those of the newest level.</summary>
    public void JumpToCurrentReward()
    {
        if (playerLevel == 0)
            return;
        var (track, index) = FirstWaiting ?? (0, Math.Min(playerLevel, RewardTrack.Levels) - 1);
        levelScroll.Centre(rewardSlots[index], track);
    }

    private void InitLevelData()
    {
        Begin();
        foreach (var track in Tracks)
            track.Load();
        ReadLevel();
    }

    private void ReadLevel()
    {
        playerLevel = CloudSaving.GetInt(PLAYER_LEVEL_REWARD_LEVEL);
        playerEXP = CloudSaving.GetInt(PLAYER_LEVEL_REWARD_EXP);
    }

    private void Show()
    {
        var tracks = Tracks;
        foreach (var slot in rewardSlots)
            slot.Show(tracks, playerLevel);
        warriorButton.Active = !warrior.isOwned;
        lordButton.Active = !superPremium.isOwned;
        playerLevelText.Text = (playerLevel + 1).ToString(CultureInfo.InvariantCulture);
        levelProgressText.Text = $"{playerEXP}/{ExperienceOfLevel}";
        fillProgressPlayer.Fill = (float)playerEXP / ExperienceOfLevel;
        levelHint.Text = playerLevel < RewardTrack.Levels
            ? "Every win counts. A full level pays." : $"Every win counts. The rewards end at level {RewardTrack.Levels}.";
        rankText.Text = Array.FindLast(ranks, rank => rank.From <= playerLevel + 1).Name;
        if (MenuUIManager.Instance is not { } menu)
            return;
        menu.playerLevelText.Text = $"Level {playerLevel + 1}";
        menu.playerLevelDot.Active = Array.Exists(tracks, track => track.AnyWaits(playerLevel));
    }

    // ---- the records, which stages write, too ----

    private static void Begin()
    {
        if (!CloudSaving.IsNew(CloudSaving.IS_CHECK_FIRST_TIME_LEVEL, PLAYER_LEVEL_REWARD_LEVEL))
            return;
        CloudSaving.SetBool(CloudSaving.IS_CHECK_FIRST_TIME_LEVEL, true);
        CloudSaving.SetInt(PLAYER_LEVEL_REWARD_LEVEL, 0);
        CloudSaving.SetInt(PLAYER_LEVEL_REWARD_EXP, 0);
        foreach (var received in new[] { FREE_RECEIVE_LEVEL_DATA, PREMIUM_RECEIVE_LEVEL_DATA, SUPER_PREMIUM_RECEIVE_LEVEL_DATA })
            CloudSaving.SetString(received, Json.Write(new bool[RewardTrack.Levels], indented: true));
    }

    /// <summary>One level at a time: what is left over waits for the next call.</summary>
    private static void AddExperience(int exp)
    {
        var experience = CloudSaving.GetInt(PLAYER_LEVEL_REWARD_EXP) + exp;
        if (experience >= ExperienceOfLevel)
        {
            experience -= ExperienceOfLevel;
            CloudSaving.SetInt(PLAYER_LEVEL_REWARD_LEVEL, CloudSaving.GetInt(PLAYER_LEVEL_REWARD_LEVEL) + 1);
        }
        CloudSaving.SetInt(PLAYER_LEVEL_REWARD_EXP, experience);
    }
}

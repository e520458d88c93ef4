using System.Globalization;
using Duskfable.Content;
using Duskfable.Game;

namespace Duskfable.Benchmarks;

/// <summary>Somebody who takes everything that waits for him, and always buys the cheapest thing that he can have.</summary>
internal sealed class EconomyPlayer(Habits habits, int stages)
{
    // What a stage holds.
    private const int SmallCoins = 55, BigCoins = 3, Kills = 20, Energy = 5;
    private const float ShareWhenLost = 0.6f;
    private const float WishSeconds = 3;

    // A soldier, before the curves.
    private const float SoldierHealth = 27, SoldierDamage = 9;

    /// <summary>How hard each stage is meant to be, from 1 to 10.</summary>
    private static readonly int[] Hard =
    [
        1, 2, 2, 3, 4, 3, 4, 3, 5, 4, 5, 5, 5, 6, 7, 4, 5, 6, 4, 6, 7, 5, 7, 7, 5, 7, 6, 8, 5, 9,
        5, 6, 7, 6, 5, 7, 7, 7, 8, 6, 8, 7, 8, 6, 9, 6, 7, 8, 8, 7, 8, 9, 8, 8, 9, 7, 8, 9, 3, 10,
    ];

    /// <summary>The share of runs that is lost, by that.</summary>
    private static readonly float[] Lost = [0.02f, 0.04f, 0.08f, 0.13f, 0.20f, 0.28f, 0.38f, 0.48f, 0.58f, 0.68f];

    private static readonly Dictionary<string, float[][]> Curves = DataFiles.Read<Dictionary<string, float[][]>>("curves");
    private static readonly MainEventsLog StageValues = new();

    private int _done, _stuck, _bought, _boughtToday;
    private long _spent;

    public int LongestStuck { get; private set; }
    public int IdleDays { get; private set; }

    private static CharacterStats Hero => CharacterStats.Instance;
    private static InventoryManager Store => InventoryManager.Instance;
    private static TalentManager Tree => Scene.First<TalentManager>()!;

    public void Live(Host game)
    {
        var (before, bought) = (_done, _bought);
        for (var run = 0; run < habits.Runs; run++)
        {
            PlayStage();
            if (run == 0)
                TakeWhatWaits(game);
            Dress();
            Buy(game);
        }
        TakeWhatWaits(game);
        Dress();
        Buy(game);
        CloudSaving.SaveCharacters();

        _boughtToday = _bought - bought;
        _stuck = _done == before && _done < stages ? _stuck + 1 : 0;
        LongestStuck = Math.Max(LongestStuck, _stuck);
        if (_boughtToday == 0)
            IdleDays++;
    }

    public string Tell(int day) => string.Create(CultureInfo.InvariantCulture,
        $"{day,4}  {_done,5}  {Hero.GetPlayerDMGFullStats(),6}  {Hero.GetHPFullStats(),6}  {Strength(Math.Min(_done, stages - 1)),7:0.00}  "
        + $"{Store.itemLevel.Average(),6:0.0}  {Tree.totalUpgradeCount,6}  {Assets.All<ArtifactData>().Count(ArtifactProgress.IsUnlocked),5}  "
        + $"{_spent + Hero.playerGold,7}  {_spent,7}  {Hero.playerGold,6}  {_boughtToday,6}");

    // ---- a stage ----

    private void PlayStage()
    {
        var stage = Math.Min(_done, stages - 1);
        var lost = Lost[Hard[stage] - 1];
        var won = Rng.Float(0, 1) >= 1 / (1 + (1 / lost - 1) * MathF.Pow(Strength(stage), 3));
        var coins = SmallCoins * (StageValues.minCoinNho + StageValues.maxCoinNho) / 2 + BigCoins * (StageValues.minCoinTo + StageValues.maxCoinTo) / 2;
        ReceiveItemManager.Instance.AddItemReward(ItemUniversalID.GOLD, (int)(coins * (won ? 1 : ShareWhenLost)), false);

        var missions = MissionManager.Instance;
        Hero.playerEnergy = CharacterStats.MAX_ENERGY;
        Hero.ConsumeStamina(Energy);
        missions.IncreaseDailyEXPData(DailyQuestType.PlayCampaign, 1);
        missions.IncreaseWeeklyEXPData(WeeklyQuestType.PlayCampaign, 1);
        for (var enemy = 0; enemy < Kills; enemy++)
        {
            missions.IncreaseDailyEXPData(DailyQuestType.KillEnemies, 1);
            missions.IncreaseWeeklyEXPData(WeeklyQuestType.KillEnemies, 1);
        }
        if (!won)
            return;
        LevelRewardManager.Instance.IncreasePlayerEXP(LevelRewardManager.ExperienceOfStage);
        _done = Math.Max(_done, stage + 1);
        CloudSaving.SetInt(CloudSaving.CHAPTER_PROGRESS, _done / 15);
    }

    /// <summary>The hero against what the stage is made for: 1 is right.</summary>
    private static float Strength(int stage)
    {
        var hard = Hard[stage];
        float blows = 2.6f + 0.13f * (hard - 1), share = 0.073f + 0.012f * (hard - 1);
        var critical = (5 + Hero.talentCrit) / 100 * (0.5f + Hero.talentCritDMG / 100);
        var blow = Hero.GetPlayerDMGFullStats() * (1 + critical);
        var lasts = Hero.GetHPFullStats() / (0.9f - Hero.talentReduceDMG / 100) / (0.9f - Hero.talentNeTranh / 100);
        var (needed, felt) = (SoldierHealth * Curves["leveHpCurve"][stage][1] / blow, SoldierDamage * Curves["levelDamageCurve"][stage][1] / lasts);
        return MathF.Sqrt(blows * share / needed / felt);
    }

    // ---- the menu ----

    private void TakeWhatWaits(Host game)
    {
        var (missions, panel, pass, levels) = (MissionManager.Instance, MissionManagerUI.Instance, BattlePass.instance, LevelRewardManager.Instance);
        PatrolManager.Instance.ClaimButton();
        for (var i = 0; i < habits.QuickPatrols; i++)
            PatrolManager.Instance.QuickClaimStamina();
        foreach (var period in new[] { missions.day, missions.week })
        {
            foreach (var mission in period.missions.Where(mission => !mission.done && period.IsReached(mission)).ToArray())
                panel.MissionButton(period, mission);
            panel.currentTab = period == missions.day ? MissionManagerUI.Daily : MissionManagerUI.Weekly;
            var chest = Array.IndexOf(period.received, false);
            if (chest >= 0 && chest < period.Reached)
                panel.MissionBarRewardButton(chest);
        }
        pass.NormalBattlePassButton(0);
        for (var level = 0; level < Math.Min(levels.playerLevel, RewardTrack.Levels); level++)
            if (levels.free.IsWaiting(level, levels.playerLevel))
                levels.Claim(0, level);

        // Keys open chests; gems buy golden ones.
        var shop = ShopManager.Instance.shopTreasureManager;
        for (; Hero.totalDailyChestKey > 0; Hero.DecreaseKey(1))
            shop.OpenChestSilver();
        for (; Hero.totalWeeklyChestKey > 0; Hero.DecreaseKeyRare(1))
            shop.OpenChestGolden();
        for (; Hero.playerDiamond >= 300; Hero.DecreaseGem(300))
            shop.OpenChestGolden();

        // The menu stands still under the board with rewards.
        game.Advance(1);
        if (ReceiveItemManager.Instance.IsReceivePopupOpen)
            ReceiveItemManager.Instance.CloseItemReceivePopUp();
        game.Advance(1);
    }

    /// <summary>Forges what he can, and wears the best of each slot.</summary>
    private static void Dress()
    {
        InventoryUI.instance.RefreshInventory();
        Store.SortForgeAll();
        Store.ForgeAllInventory();
        InventoryUI.instance.RefreshInventory();
        foreach (var slot in Store.itemList.Where(item => !item.IsTicket).GroupBy(item => item.type).ToArray())
        {
            var best = slot.MaxBy(item => (item.rare, Store.GetItemMainStat(item)))!;
            if (!best.isEquiped)
                Hero.EquipSwitchItem(best);
        }
        CloudSaving.SaveInventory();
    }

    private void Buy(Host game)
    {
        while (true)
        {
            var slots = Enumerable.Range(0, CharacterStats.Slots)
                .Where(slot => Hero.playerItems[slot] is not null && Store.isAvailableUpgrade(Store.itemLevel[slot], slot))
                .OrderBy(slot => Store.itemLevel[slot]).ToArray();
            var upgrade = slots.Length > 0 ? Store.GetGoldCostUpgrade(Store.itemLevel[slots[0]] + 1) : int.MaxValue;
            var wish = Tree.talentRandom.Count > 0 ? Tree.GetGoldCostTalent() : int.MaxValue;
            if (Math.Min(upgrade, wish) > Hero.playerGold)
                return;
            _spent += Math.Min(upgrade, wish);
            _bought++;
            if (upgrade <= wish)
            {
                InventoryUI.instance.currentEquipmentChoose = slots[0];
                InventoryUI.instance.UpgradeSelectedItem();
                continue;
            }
            Tree.UpgradeTalentButton();
            game.Advance(WishSeconds);
        }
    }
}

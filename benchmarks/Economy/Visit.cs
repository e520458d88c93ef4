using Duskfable.Game;

namespace Duskfable.Benchmarks;

/// <summary>What somebody does in the menu, by its own buttons.</summary>
internal sealed class Visit(Habits habits)
{
    /// <summary>Until a chest has opened and its rewards lie on their board.</summary>
    private const float ChestSeconds = 1.5f;

    // What the dungeons hold: enemies in the court, lamps along the run.
    private const int CourtKills = 45, Lamps = 6;

    private static readonly ITEM_TYPE[] AllSlots = Enum.GetValues<ITEM_TYPE>()[..CharacterStats.Slots];

    public int Bought, Spent;

    /// <summary>The day and the stage that waits for him.</summary>
    public string When = "";
    /// <summary>What he has used of the menu.</summary>
    public readonly Dictionary<string, Use> Uses = [];

    public void Use(string thing, int times = 1)
    {
        if (times > 0)
            Uses[thing] = Uses.TryGetValue(thing, out var use) ? use with { Last = When, Times = use.Times + times } : new Use(When, When, times);
    }

    private static CharacterStats Hero => CharacterStats.Instance;
    private static InventoryManager Store => InventoryManager.Instance;
    private static ReceiveItemManager Funnel => ReceiveItemManager.Instance;

    // ---- what waits ----

    public void TakeWhatWaits(Host game)
    {
        Use("gift of the evening", DailyRewardManager.Instance.isNewLogin ? 1 : 0);
        DailyRewardManager.Instance.DailyItemButton();
        ReadLetters();
        EnterDungeons(game);
        Use("patrol", PatrolManager.Instance.claimCoodownTimer > 0 ? 0 : 1);
        PatrolManager.Instance.ClaimButton();
        var left = PatrolManager.Instance.currentQuickClaimStamina;
        for (var i = 0; i < habits.QuickPatrols; i++)
            PatrolManager.Instance.QuickClaimStamina();
        Use("quick patrol", left - PatrolManager.Instance.currentQuickClaimStamina);
        TakeGifts();
        OpenChests(game);
        TakeTracks();
        TakeBoards(game);
    }

    /// <summary>Only the first time of each day: the second one costs a film.</summary>
    private void EnterDungeons(Host game)
    {
        if (CloudSaving.GetInt(CloudSaving.STAGE_PROGRESS) < 3)
            return;
        var chapter = CloudSaving.GetInt(CloudSaving.CHAPTER_PROGRESS);
        if (DungeonManager.Instance.totalGoldDungeon > 1)
        {
            Use("gold court");
            Enter(DungeonManager.Instance.gold, DungeonManager.Instance.GoldDungeonButton);
            Hero.IncreaseGold(CourtKills * new GoldDungeonManager().vangTungCon[chapter]);
            Journey.CountKills(CourtKills);
        }
        if (DungeonManager.Instance.totalRunDungeon > 1 && habits.Doors > 1)
        {
            Use("long run");
            Enter(DungeonManager.Instance.runner, DungeonManager.Instance.EventRunInfiniteButton);
            Funnel.AddItemReward(ItemUniversalID.MATERIAL, Lamps * new InfiniteRunManager().materialModule[chapter], false);
        }

        // Behind the door there is the menu again.
        void Enter(DungeonDoor door, Action press)
        {
            door.scene = Scene.Name;
            press();
            game.Advance(0.3f);
        }
    }

    private void ReadLetters()
    {
        if (InGameMailManager.Instance is not { } mailbox)
            return;
        foreach (var letter in mailbox.Mails.Where(mailbox.CanClaim).ToArray())
        {
            Use("letter");
            mailbox.ClaimReward(letter);
        }
    }

    private void TakeGifts()
    {
        var shop = ShopManager.Instance;
        var savings = Scene.First<PiggyBankManager>()!;
        Use("gift of the shop", shop.buttonFreeGold.Active || shop.shopTreasureManager.freeDailyChestBtn.Active ? 1 : 0);
        Use("savings", savings.IsFull ? 1 : 0);
        if (shop.buttonFreeGold.Active)
            shop.RewardFreeGoldAds();
        if (shop.shopTreasureManager.freeDailyChestBtn.Active)
            shop.shopTreasureManager.OpenDailyChestFreeBTN();
        shop.shopTreasureManager.OpenWeeklyChestFreeBTN();
        savings.BuyPiggyBankButton();
    }

    private void OpenChests(Host game)
    {
        // First it gives what is in it, and then it is woken again.
        ArtifactTreasureManager.Instance.OnChestButtonClicked();
        TakeBoards(game);
        if (ArtifactTreasureManager.Instance.state == ArtifactTreasureManager.State.Unlock)
        {
            Use("chest of shards");
            ArtifactTreasureManager.Instance.OnChestButtonClicked();
        }

        var chests = ShopManager.Instance.shopTreasureManager;
        Use("common chest", Hero.totalDailyChestKey);
        while (Hero.totalDailyChestKey > 0)
            chests.OpenChestDailySpendBtn();
        Use("golden chest, by key", Hero.totalWeeklyChestKey);
        Use("golden chest, by gems", Hero.playerDiamond / ShopTreasureManager.GOLDEN_CHEST_PRICE);
        while (Hero.totalWeeklyChestKey > 0 || Hero.playerDiamond >= ShopTreasureManager.GOLDEN_CHEST_PRICE)
            chests.OpenChestWeeklySpendBtn();
    }

    /// <summary>Missions and their chests, the pass, and the player's own level.</summary>
    private void TakeTracks()
    {
        var (missions, panel, levels) = (MissionManager.Instance, MissionManagerUI.Instance, LevelRewardManager.Instance);
        foreach (var (page, period) in new[] { (MissionManagerUI.Daily, missions.day), (MissionManagerUI.Weekly, missions.week) })
        {
            foreach (var mission in period.missions.Where(mission => !mission.done && period.IsReached(mission)).ToArray())
            {
                Use($"mission of the {(period == missions.day ? "day" : "week")}");
                panel.MissionButton(period, mission);
            }
            panel.Show(page);
            Use($"chest of the {(period == missions.day ? "day" : "week")}'s missions", period.HasChestToOpen ? 1 : 0);
            if (period.HasChestToOpen)
                panel.MissionBarRewardButton(Array.IndexOf(period.received, false));
        }
        var pass = BattlePass.Instance.free.received;
        var taken = pass.Count(true);
        BattlePass.Instance.NormalBattlePassButton(0);
        Use("pass", pass.Count(true) - taken);
        Use("the whole pass", taken < pass.Length && !pass.Contains(false) ? 1 : 0);
        BattlePass.Instance.OpenTreasureExtra();
        for (var level = 0; level < RewardTrack.Levels; level++)
            if (levels.free.IsWaiting(level, levels.playerLevel))
            {
                Use("level road");
                levels.Claim(0, level);
            }
    }

    /// <summary>The menu stands still under the board with rewards.</summary>
    private static void TakeBoards(Host game)
    {
        game.Advance(ChestSeconds);
        while (Funnel.IsReceivePopupOpen)
        {
            Funnel.CloseItemReceivePopUp();
            game.Advance(ChestSeconds);
        }
    }

    // ---- what he buys ----

    public void Spend(Host game)
    {
        Dress();
        while (BuyCheapest(game))
            Bought++;
    }

    /// <summary>Chooses the strongest piece for each ticket, forges what he can, and wears the best of each slot.</summary>
    private void Dress()
    {
        foreach (var ticket in Store.itemList.FindAll(item => item.IsTicket))
        {
            var (rank, slot) = Math.DivRem(ticket.type - ITEM_TYPE.Select_Weapon_Rare, CharacterStats.Slots);
            var styles = Enumerable.Range(0, Store.GetItemData(slot).Length).Select(style => new Item((ITEM_TYPE)slot, ITEM_RARITY.Rare + rank, style));
            Store.itemList.Remove(ticket);
            Store.itemList.Add(styles.MaxBy(Store.GetItemMainStat)!);
            Use("ticket");
        }
        InventoryUI.Instance.RefreshInventory();
        Store.SortForgeAll();
        var pieces = Store.itemList.Count;
        Store.ForgeAllInventory();
        Use("forge", (pieces - Store.itemList.Count) / 2);
        foreach (var slot in AllSlots)
            if (Store.itemList.Where(item => item.type == slot).MaxBy(item => (item.rare, Store.GetItemMainStat(item))) is { isEquiped: false } best)
                Hero.EquipSwitchItem(best);
        InventoryUI.Instance.RefreshInventory();
    }

    private bool BuyCheapest(Host game)
    {
        var tree = Scene.First<TalentManager>()!;
        var slots = Enumerable.Range(0, CharacterStats.Slots)
            .Where(slot => Hero.playerItems[slot] is not null && Store.isAvailableUpgrade(Store.itemLevel[slot], slot)).ToArray();
        var slot = slots.Length > 0 ? slots.MinBy(slot => Store.itemLevel[slot]) : -1;
        var upgrade = slot >= 0 ? Store.GetGoldCostUpgrade(Store.itemLevel[slot] + 1) : int.MaxValue;
        var wish = tree.talentRandom.Count > 0 && CloudSaving.GetInt(CloudSaving.STAGE_PROGRESS) > 1 ? tree.GetGoldCostTalent() : int.MaxValue;
        var price = Math.Min(upgrade, wish);
        if (price > Hero.playerGold)
            return false;

        var before = Hero.playerGold;
        Use(price == upgrade ? "level for a slot" : "wish");
        if (price == upgrade)
        {
            InventoryUI.Instance.currentEquipmentChoose = slot;
            InventoryUI.Instance.UpgradeSelectedItem();
        }
        else
        {
            tree.UpgradeTalentButton();
            while (tree.isUpgrade)
                game.Advance(1);
        }
        if (Hero.playerGold != before - price)
            throw new InvalidOperationException($"{price} gold was to be paid, but {before} became {Hero.playerGold}.");
        Spent += price;
        return true;
    }
}

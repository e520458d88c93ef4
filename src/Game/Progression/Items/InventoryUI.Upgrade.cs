namespace Duskfable.Game;

/// <summary>One more level for a slot.</summary>
public partial class InventoryUI
{
    /// <summary>Raises the slot whose sheet is open by one level. The caller has checked what it costs.</summary>
    public void UpgradeSelectedItem()
    {
        var slot = currentEquipmentChoose;
        var next = Store.itemLevel[slot] + 1;
        int gold = Store.GetGoldCostUpgrade(next), material = Store.GetDeisgnCost(next);

        SetLevel(slot, next);
        var missions = MissionManager.Instance;
        missions?.IncreaseDailyEXPData(DailyQuestType.UpgradeEquiment, 1);
        missions?.IncreaseWeeklyEXPData(WeeklyQuestType.UpgradeEquiment, 1);
        Hero.ConsumeGold(gold);
        Store.DeceraseFragmentArray(slot, material);
    }

    /// <summary>The piece in the slot is worn anew, since what it gives depends on the level.</summary>
    public void SetLevel(int slot, int level)
    {
        var piece = Hero.playerItems[slot]!;
        Hero.RemoveSwitchItem(slot);
        Store.itemLevel[slot] = level;
        ShowLevel(slot);
        Hero.EquipSwitchItem(piece);
        RefreshStatsUI();
        CloudSaving.SaveLevelInventory();
    }
}

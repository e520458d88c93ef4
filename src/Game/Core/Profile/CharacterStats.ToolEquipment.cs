namespace Duskfable.Game;

/// <summary>Equipment from the balancing panel: it works on the running stage and leaves the inventory alone.</summary>
public partial class CharacterStats
{
    public void EquipSwitchItemTool(Item item)
    {
        RemoveSwitchItemTool((int)item.type);
        EquipItemTool(item);
        Wear(item);
        CountBuffs(ToolStats.Instance.GetItemData);
    }

    public void RemoveSwitchItemTool(int itemType)
    {
        RemoveItemTool(playerItems[itemType]);
        playerItems[itemType] = null;
        playerItemEquipStatus[itemType] = false;
        CountBuffs(ToolStats.Instance.GetItemData);
    }

    public void EquipItemTool(Item item)
    {
        var panel = ToolStats.Instance;
        var main = panel.GetItemMainStat(item);
        var extra = (int)MathF.Floor(talentIncreaseEquipment * main);
        talentEquipmentExtra[(int)item.type] = extra;
        AddMainStatInGame(item, main + extra);
        if (item.type == ITEM_TYPE.Weapon)
            CharacterStatsInGame.Instance.AttacKSpeed = panel.GetItemAttackSpeed(item);

        fullSetCount[(int)item.rare]++;
    }

    public void RemoveItemTool(Item? item)
    {
        if (item == null)
            return;

        var panel = ToolStats.Instance;
        AddMainStatInGame(item, -(panel.GetItemMainStat(item) + talentEquipmentExtra[(int)item.type]));
        if (item.type == ITEM_TYPE.Weapon)
            CharacterStatsInGame.Instance.AttacKSpeed = BareHandAttackSpeed;

        item.isEquiped = false;
        fullSetCount[(int)item.rare]--;
    }

    private static void AddMainStatInGame(Item item, int amount)
    {
        if (item.GivesAttack)
            CharacterStatsInGame.Instance.playerDMG += amount;
        else
            CharacterStatsInGame.Instance.maxHp += amount;
    }
}

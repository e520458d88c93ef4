namespace Duskfable.Game;

/// <summary>The three rounds.</summary>
public partial class TutorialManager
{
    private static MenuUIManager Menu => MenuUIManager.Instance;
    private static InventoryUI Gear => InventoryUI.Instance;
    private static DisplayEquipment Sheet => DisplayEquipment.Instance;

    /// <summary>
    /// A sword that somebody left is put on and sharpened, and then the road waits. The sword is the player's from the start, and so is what
    /// the sharpening costs.
    /// </summary>
    public void StartInventoryTutorial()
    {
        // Whoever ended the game in the middle of the tour has it already.
        if (IsTheSword(CharacterStats.Instance.playerItems[0]))
        {
            CloudSaving.SetBool(finishInventoryTutorial, true);
            return;
        }
        if (InventoryManager.Instance.itemList.Find(IsTheSword) is not { } sword)
        {
            sword = new Item(ITEM_TYPE.Weapon, ITEM_RARITY.Common, 0);
            InventoryManager.Instance.itemList.Add(sword);
            CloudSaving.SaveInventory();
        }
        var isPaid = false;
        Begin(TutorialCase.Inventory, inventoryWords,
        [
            new(() => Tab(MenuUIManager.Inventory), () => Menu.MainMenuButton(MenuUIManager.Inventory)),
            new(() => CellOf(sword), () => Gear.ItemSlotFunction(Array.Find(Scene.All<ItemSlot>(), cell => Holds(cell, sword))!)),
            new(() => (RectTransform)Sheet.equipButton.Transform, () =>
            {
                Sheet.PutOn();
                Pay();
            }),
            new(() => Gear.iconEquipmentRarity[0].Rect, () => Gear.EquipmentSlotButton(0)),
            new(() => (RectTransform)Sheet.upgradeButton.Transform, Sheet.UpgradeButton),
            // An open sheet can't be closed while it shows the sharpening.
            new(() => Sheet.upgradeCouroutine ? null : CrossOf(Sheet.panel.Entity), Sheet.CloseDisplayEquipment),
            new(() => CrossOf(Gear.Entity), Gear.CloseInventoryButton),
            new(() => Tab(MenuUIManager.Campaign), () => Menu.MainMenuButton(MenuUIManager.Campaign)),
        ], () =>
        {
            Pay();
            CloudSaving.SetBool(finishInventoryTutorial, true);
        });

        void Pay()
        {
            if (isPaid)
                return;
            isPaid = true;
            CharacterStats.Instance.TutorialFreeUpgrade();
            CloudSaving.SaveCharacters();
            InventoryManager.Instance.SaveFragment();
            Menu.RefreshGoldMenu();
        }
    }

    public void StartTalentTutorial()
    {
        var talents = Scene.First<TalentManager>()!;
        Begin(TutorialCase.Talent, talentWords,
        [
            new(() => Tab(MenuUIManager.Talents), () =>
            {
                Log.Info("on click tutorial");
                Menu.MainMenuButton(MenuUIManager.Talents);
            }),
            new(() => (RectTransform)talents.TalentUpgradeButton.Transform, () =>
            {
                Log.Info("isclicktalent true");
                Log.Info("upgradeTalent");
                talents.UpgradeFreeTalentTutorial();
            }),
            new(() => (RectTransform)talents.talentAfterUpgradePanel.Transform, talents.CloseTalentPanelUpdate),
            new(() => CrossOf(talents.Entity), talents.CloseTalentButton),
        ], () => Preferences.SetInt(finishTalentTutorial, 1));
    }

    public void StartEventTutorial() => Begin(TutorialCase.Event, eventWords,
        [new(() => Tab(MenuUIManager.Dungeons), () => Menu.MainMenuButton(MenuUIManager.Dungeons))],
        () =>
        {
            Preferences.SetInt(finishEventTutorial, 1);
            CloudSaving.SetBool(AllDone, true);
        });

    private static bool IsTheSword(Item? piece) => piece is { type: ITEM_TYPE.Weapon, rare: ITEM_RARITY.Common, itemStyle: 0 };

    private static RectTransform Tab(int tab) => (RectTransform)Menu.tabs.tabs[tab].Transform;

    /// <summary>That of a sheet or a page.</summary>
    private static RectTransform? CrossOf(Entity screen) => Array.Find(screen.GetAllDown<Button>(), button => button.Name is "Close" or "ClosePage")?.Rect;

    /// <summary>Brought into view, if it lies further down.</summary>
    private static RectTransform? CellOf(Item piece)
    {
        if (Array.Find(Scene.All<ItemSlot>(), cell => Holds(cell, piece)) is not { } found)
            return null;
        var cell = (RectTransform)found.Transform;
        found.GetUp<ScrollView>()?.ToChild(cell);
        return cell;
    }

    private static bool Holds(ItemSlot cell, Item piece) =>
        cell.itemIndex >= 0 && cell.itemIndex < Gear.itemList.Count && Gear.itemList[cell.itemIndex] == piece;
}

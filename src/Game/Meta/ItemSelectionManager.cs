using System.Globalization;

namespace Duskfable.Game;

/// <summary>Turns a ticket into the piece that the player chooses, or shows what a ticket offers.</summary>
public class ItemSelectionManager : Component
{
    private const int None = -1;

    public static ItemSelectionManager Instance { get => field.Alive()!; private set; }

    public PaperPanel itemSelectPanel;
    public Label title, line;
    // A card for each style: its paper, its picture, its name, what it gives, the gifts that it has at once, and the brackets of the chosen one.
    public Image[] frameReward = [], frameIcon = [], statIcon = [];
    public Label[] styleName = [], styleStat = [];
    public Label[][] styleGifts = [];
    public Entity[] tickXanh = [];
    public Entity selectButton;
    /// <summary>Cards by <see cref="ITEM_RARITY"/>.</summary>
    public Sprite[] cards = [];

    public int itemReceiveType;
    /// <summary>The chosen style; -1 for none.</summary>
    public int previousIndex = None;
    /// <summary>It only shows what a ticket offers.</summary>
    public bool isPreviewSelect;
    public ITEM_RARITY selectRarity;

    protected override void Created() => Instance = this;

    public void SetLegendFrameItem(int slotType, bool preview) => Prepare(ITEM_RARITY.Legendary, slotType, preview);
    public void SetEpicFrameItem(int slotType, bool preview) => Prepare(ITEM_RARITY.Epic, slotType, preview);
    public void SetRareFrameItem(int slotType, bool preview) => Prepare(ITEM_RARITY.Rare, slotType, preview);
    public void OpenSelectItem() => itemSelectPanel.Open();

    public void SelectButton(int style)
    {
        if (isPreviewSelect)
            DisplayEquipment.Instance?.SetInfoItemPreview(itemReceiveType, (int)selectRarity, style);
        else
            ChooseOrLeave(style);
    }

    /// <summary>The same press once more takes the piece: whoever has chosen by a key goes on to that button.</summary>
    private void ChooseOrLeave(int style)
    {
        Choose(style == previousIndex ? None : style);
        if (previousIndex != None)
            selectButton.GetUp<MenuKeys>()?.GoOn(frameReward[style].Need<Button>(), selectButton.Need<Button>());
    }

    /// <summary>The ticket goes, the piece comes.</summary>
    public void AcceptButton()
    {
        if (previousIndex == None || isPreviewSelect)
            return;
        InventoryUI.Instance.RemoveItemSelectChest();
        var piece = new Item((ITEM_TYPE)itemReceiveType, selectRarity, previousIndex);
        ReceiveItemManager.Instance.AddPopUpWeaponQueue(piece);
        InventoryManager.Instance.itemList.Add(piece);
        ReceiveItemManager.Instance.OpenItemReceivePopUp();
        InventoryUI.Instance.RefreshInventory();
        CloseSelectItem();
    }

    public void CloseSelectItem()
    {
        Choose(None);
        isPreviewSelect = false;
        itemSelectPanel.Close();
    }

    public void CloseSelectPreview() => CloseSelectItem();

    private void Prepare(ITEM_RARITY rarity, int slotType, bool preview)
    {
        selectRarity = rarity;
        itemReceiveType = slotType;
        isPreviewSelect = preview;
        (title.Text, line.Text) = preview ? ("One of these", "Open the ticket, and you choose which.") : ("Choose one", "The others stay here.");
        var styles = InventoryManager.Instance.GetItemData(slotType);
        var gives = InventoryUI.Instance.StatIconOf(new Item((ITEM_TYPE)slotType, rarity, 0));
        for (var style = 0; style < frameReward.Length; style++)
        {
            frameReward[style].Entity.Active = style < styles.Length;
            if (style >= styles.Length)
                continue;
            frameReward[style].Sprite = cards[(int)rarity];
            frameIcon[style].Sprite = styles[style].itemInfo.icon;
            styleName[style].Text = styles[style].itemInfo.name;
            statIcon[style].Sprite = gives;
            styleStat[style].Text = styles[style].mainStats[(int)rarity].ToString(CultureInfo.InvariantCulture);
            ShowGifts(new Item((ITEM_TYPE)slotType, rarity, style), style);
        }
        Choose(None);
        if (preview)
            OpenSelectItem();
    }

    /// <summary>A single one is written larger. The more there are, the longer is the card.</summary>
    private void ShowGifts(Item piece, int style)
    {
        var rows = styleGifts[style];
        InventoryManager.Instance.SetBuffLineInfo(piece, rows);
        var gifts = rows.Index().Count(row => InventoryManager.IsUnlocked(piece, row.Index));
        for (var line = 0; line < rows.Length; line++)
        {
            rows[line].Entity.Active = line < gifts;
            rows[line].FontSize = gifts == 1 ? 26 : 20;
        }
        frameReward[style].Rect.Size = new Vector2(300, 450 + 50 * gifts);
    }

    private void Choose(int style)
    {
        previousIndex = style;
        selectButton.Active = style != None;
        for (var i = 0; i < tickXanh.Length; i++)
            tickXanh[i].Active = i == style;
    }
}

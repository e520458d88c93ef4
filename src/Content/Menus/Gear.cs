namespace Duskfable.Content;

/// <summary>The gear tab: the hero and what he wears, the satchel, and the forge.</summary>
internal static class Gear
{
    private const float Frame = 112;
    private const float Cell = 120;
    private const float Pitch = 143.4f;
    private const float Reach = 16;
    private const int Columns = 8;

    /// <summary>Where each slot stands, from the top: left what gives attack, right what gives HP.</summary>
    private static readonly (ITEM_TYPE Slot, bool IsLeft, int Place)[] Places =
    [
        (ITEM_TYPE.Weapon, true, 0), (ITEM_TYPE.Necklace, true, 1), (ITEM_TYPE.Ring, true, 2), (ITEM_TYPE.Talisman, true, 3),
        (ITEM_TYPE.Headgear, false, 0), (ITEM_TYPE.Armor, false, 1), (ITEM_TYPE.Glove, false, 2), (ITEM_TYPE.Belt, false, 3),
    ];

    /// <summary>The store of all equipment, with the styles of each slot.</summary>
    public static InventoryManager Store()
    {
        var styles = DataFiles.Read<Dictionary<string, ItemData[]>>("items");
        return new InventoryManager
        {
            weaponData = styles["weapon"], armorData = styles["armor"], beltData = styles["belt"], gloveData = styles["glove"],
            necklaceData = styles["necklace"], ringData = styles["ring"], talismanData = styles["talisman"], headgearData = styles["headgear"],
            // They stand on lit paper.
            buffUnlockedColor = Palette.Ink, buffLockedColor = Palette.Hex(0xA08A90),
        };
    }

    public static Entity Build()
    {
        var gear = new InventoryUI
        {
            iconRaritySprArr = Kit.ByRarity("item"), emptyRarityItem = Kit.Sprite("screens/slot-empty"), roses = Kit.ByRarity("rose"),
            itemIconSlots = [.. new Sprite?[CharacterStats.Slots], .. Rewards.Tickets("rare"), .. Rewards.Tickets("epic"), .. Rewards.Tickets("legendary")],
            attackIcon = Kit.Sprite("icons/sword"), healthIcon = Kit.Sprite("icons/heart"),
        };
        var title = Kit.Valance("Gear", gear, nameof(InventoryUI.CloseInventoryButton));
        gear.closeButton = title.Find("ClosePage")!;
        return Kit.Page("Gear", first: "Wear",
            Kit.Wall(), Dresser(gear), Forge(gear), Satchel(gear), Chosen(gear), Kit.Cheer(out gear.cheer), title, Anvil.Build(out gear.forgeHit)).With(gear);
    }

    // ---- what he wears ----

    private static Entity Dresser(InventoryUI gear)
    {
        const int slots = CharacterStats.Slots;
        gear.iconEquipmentRarity = new Image[slots];
        gear.iconEquipmentChild = new Image[slots];
        gear.notiUpgadeItem = new Image[slots];
        gear.iconEquipmentDefaultEmpty = new Entity[slots];
        gear.shineIconEquip = new Entity[slots];
        gear.levelEquipmentText = new Label[slots];
        var niche = Kit.Box("niche", 316, 536,
            Kit.Picture("screens/scenes/niche").At(Spot.Middle),
            Kit.Box("hero", 300, 396).At(Spot.Bottom, 20, 40).With(new PuppetGraphic("hero"), new Animator())).At(Spot.Top, 0, 44);
        niche.Rect().Clips = true;
        return Kit.Panel("worn", 640, 800).At(Spot.TopLeft, 48, 128).Into(out gear.wornPage).Holding(niche).Holding([.. Places.Select(place => Worn(gear, place))]).Holding(
            Kit.Row(12, Kit.Picture("icons/sword", 48), Kit.Number("", size: 36).Into(out gear.attackStatsUInfo), Kit.Words("attack", Palette.Mist, 24))
                .At(Spot.TopLeft, 28, 602),
            Kit.Row(12, Kit.Picture("icons/heart", 44), Kit.Number("", size: 36).Into(out gear.hpStatsInfo), Kit.Words("HP", Palette.Mist, 24))
                .At(Spot.TopRight, 28, 602),
            Kit.Button("Forge", "Forge", Accent.Quiet, 240, 96, textSize: 34).At(Spot.TopLeft, 32, 672).OnClick(gear, nameof(InventoryUI.ForgeButton))
                .Holding(Kit.Dot(out _).Into(out gear.forgeNotiIcon).At(Spot.TopRight, -8, -8)),
            Kit.Button("Artifacts", "Artifacts", Accent.Quiet, 328, 96, textSize: 34).At(Spot.TopRight, 32, 672).OnClick(gear, nameof(InventoryUI.OpenArtifacts)).Sealed(MenuScreens.ArtifactsOpenAfter));
    }

    private static Entity Worn(InventoryUI gear, (ITEM_TYPE Slot, bool IsLeft, int Place) place)
    {
        var slot = (int)place.Slot;
        var sign = place.Slot.ToString().ToLowerInvariant();
        return Kit.Box("slot-" + sign, Frame, Frame,
            Kit.Box("shine", 170, 170).At(Spot.Middle).With(new Image { Sprite = Kit.Sprite("effects/glow"), Colour = new Color(Palette.Gold, 0.5f) })
                .Into(out gear.shineIconEquip[slot]).Hidden(),
            Kit.Box("frame").Filling().With(new Image { Sprite = gear.emptyRarityItem }).Into(out gear.iconEquipmentRarity[slot]),
            Kit.Picture("glyphs/slot-" + sign, 62).Tinted(Palette.Hex(0x6A4A92)).At(Spot.Middle).Into(out gear.iconEquipmentDefaultEmpty[slot]),
            Kit.Box("piece", Frame * 0.66f, Frame * 0.66f).With(new Image()).Into(out gear.iconEquipmentChild[slot]).At(Spot.Middle).Hidden(),
            Kit.Count("").Into(out gear.levelEquipmentText[slot]).At(Spot.BottomRight, 5, 5).Hidden(),
            Kit.Picture("screens/mark-better").Into(out gear.notiUpgadeItem[slot]).Tinted(new Color(Color.White, 0f)).At(Spot.TopRight, 4, 4))
            .At(place.IsLeft ? Spot.TopLeft : Spot.TopRight, 24, 52 + place.Place * 134)
            .With(new Button()).OnClick(gear, nameof(InventoryUI.EquipmentSlotButton), slot);
    }

    // ---- the satchel ----

    private static Entity Satchel(InventoryUI gear)
    {
        var rows = new RowList { RowHeight = Pitch };
        gear.grid = new InventoryScroll { Scroll = rows };
        var content = Kit.Box("rows", Columns * Pitch, 100, [.. Enumerable.Range(0, 7).Select(_ => Row())]).With(rows, gear.grid);
        var viewport = Kit.Box("viewport").Filling().Holding(content.At(Spot.TopLeft, Reach));
        return Kit.Box("satchel", 1128, 670).At(Spot.TopLeft, 744, 128).Holding(
            Kit.Row(20, Kit.Heading("Satchel"), Kit.Number("", Palette.Mist, 24).Into(out gear.countText)).At(Spot.TopLeft, 0, 4),
            Filters(gear).At(Spot.TopRight, 0, 0),
            Kit.Box("window", Columns * Pitch + 2 * Reach, 576, viewport).At(Spot.TopLeft, -Reach, 76).Scrolling(viewport, content, air: 6),
            Kit.Nothing("").At(Spot.Bottom, 0, -74).Into(out gear.emptyText).Hidden());
    }

    private static Entity Row()
    {
        var row = Kit.Box("row", Columns * Pitch, Pitch).At(Spot.TopLeft);
        for (var column = 0; column < Columns; column++)
            row.Holding(ItemCell().At(Spot.TopLeft, column * Pitch, Reach));
        return row;
    }

    private static Entity ItemCell()
    {
        var cell = new ItemSlot { lockedTick = new Group() };
        return Kit.Box("item", Cell, Cell,
            Kit.Box("piece", Cell * 0.66f, Cell * 0.66f).With(new Image()).Into(out cell.itemIcon).At(Spot.Middle),
            Kit.Picture("screens/mark-worn").At(Spot.BottomLeft, 6, 6).Into(out cell.equipedTick),
            Kit.Picture("screens/mark-forge").At(Spot.TopRight, 4, 4).Into(out cell.canForgeIcon),
            Kit.Picture("screens/mark-better").At(Spot.BottomLeft, 6, 6).Into(out cell.canWearIcon),
            Kit.Picture("screens/badge", 22).At(Spot.TopRight, -2, -2).Into(out cell.notiTick),
            Kit.Box("picked").Filling().With(new Image { Sprite = Kit.Sprite("screens/select"), Colour = Palette.Gold }).Into(out cell.pickedTick))
            .With(new Image()).Into(out cell.itemRarity).With(new Button(), cell.lockedTick, cell);
    }

    private static Entity Filters(InventoryUI gear)
    {
        var filters = new TabStrip { tabs = new PaperTab[CharacterStats.Slots + 1], gap = 10 };
        var box = Kit.Box("filters", 9 * 72 + 8 * 10, 60);
        for (var i = 0; i < filters.tabs.Length; i++)
        {
            var name = i == 0 ? "All" : ((ITEM_TYPE)(i - 1)).ToString();
            var tab = filters.tabs[i] = new PaperTab
            {
                normal = Kit.Sprite("screens/page"), lit = Kit.Sprite("screens/page-lit"), width = 72, chosenWidth = 72, height = 60, rise = 0,
            };
            box.Holding(Kit.Box(name, 72, 60,
                Kit.Box("face").Filling().With(new Image()).Into(out tab.face),
                Sign(name, false).At(Spot.Middle).Into(out tab.waiting), Sign(name, true).At(Spot.Middle).Into(out tab.chosen)).At(Spot.BottomLeft)
                .With(new Button(), tab).OnClick(filters, nameof(TabStrip.Select), i));
        }
        filters.Changed.Bind(gear, nameof(InventoryUI.Filter));
        return box.With(filters);

        static Entity Sign(string name, bool lit) => name == "All"
            ? Kit.Number(name, lit ? Palette.Ink : Palette.Mist, 26)
            : Kit.Picture($"glyphs/{(lit ? "ink/" : "")}slot-{name.ToLowerInvariant()}", 38);
    }

    private static Entity Chosen(InventoryUI gear) => Kit.Box("chosen", 1128, 118).At(Spot.TopLeft, 744, 806)
        .With(new Image { Sprite = Kit.Sprite("screens/row-lit") }).Into(out gear.chosenStrip).Holding(
            Kit.Box("frame", 90, 90).With(new Image()).Into(out gear.chosenFrame).At(Spot.Left, 18)
                .Holding(Kit.Box("piece", 60, 60).With(new Image()).Into(out gear.chosenIcon).At(Spot.Middle)),
            Kit.Heading("", Palette.Ink).FontSize(40).Into(out gear.chosenName).At(Spot.TopLeft, 132, 16),
            Kit.Number("", size: 24).Into(out gear.chosenKind).At(Spot.TopLeft, 132, 68),
            Kit.Row(14, Kit.Picture("icons/heart", 44).Into(out gear.chosenStat), Kit.Change(out gear.statNow, out gear.statThen)).At(Spot.Right, 384),
            Kit.Button("Look", "Look", Accent.Quiet, 150, 92, textSize: 34).At(Spot.Right, 218).OnClick(gear, nameof(InventoryUI.Look)),
            Kit.Button("Wear", "Wear", Accent.Jade, 188, 92, textSize: 40).At(Spot.Right, 18).OnClick(gear, nameof(InventoryUI.EquipItem)));

    // ---- the forge ----

    private static Entity Forge(InventoryUI gear)
    {
        gear.colorSlotForged = new Image[3];
        gear.iconSlotForged = new Image[3];
        var hearth = Kit.Box("hearth", 568, 480).At(Spot.Top, 0, 112).Holding(
            Kit.Picture("screens/scenes/hearth").At(Spot.Middle),
            Pick(gear, 1, -196, 178), Pick(gear, 0, 0, 134), Pick(gear, 2, 196, 178),
            Kit.Rose(ITEM_RARITY.Rare, "icons/gold", 200).Into(out gear.resultRose).Icon(out gear.resultIcon).Into(out gear.resultFrame)
                .At(Spot.Top, 0, 226).With(new Button()).OnClick(gear, nameof(InventoryUI.UpgradeSlotItemPreview)).Hidden());
        return Kit.Panel("forge", 640, 800).At(Spot.TopLeft, 48, 128).Into(out gear.forgePage).Hidden().Holding(
            Kit.Heading("Three make one").At(Spot.TopLeft, 44, 44),
            hearth,
            Kit.Heading("").FontSize(40).Into(out gear.forgeName).At(Spot.Top, 0, 598),
            Kit.Words("", Palette.Mist, 24).Into(out gear.forgeText).At(Spot.Top, 0, 652),
            Kit.Button("ForgeAll", "Forge all", Accent.Ember, 200, 84, textSize: 34).At(Spot.TopLeft, 32, 700).Into(out gear.forgeButtonAll)
                .OnClick(gear, nameof(InventoryUI.ForgeAll)),
            Kit.Button("ForgeThree", "Forge", Accent.Ember, 184, 84, textSize: 38).At(Spot.TopLeft, 246, 700).Into(out gear.forgeButton)
                .OnClick(gear, nameof(InventoryUI.ConfirmForge)),
            Kit.Button("Back", "Back", Accent.Quiet, 160, 84, textSize: 36).At(Spot.TopRight, 32, 700).OnClick(gear, nameof(InventoryUI.CloseForgePage)));
    }

    private static Entity Pick(InventoryUI gear, int position, float x, float y) => Kit.Box($"pick {position}", Frame, Frame,
        Kit.Box("piece", Frame * 0.66f, Frame * 0.66f).With(new Image()).Into(out gear.iconSlotForged[position]).At(Spot.Middle))
        .At(Spot.Top, x, y - 112).With(new Image { Sprite = gear.emptyRarityItem }).Into(out gear.colorSlotForged[position])
        .With(new Button()).OnClick(gear, nameof(InventoryUI.ChooseItemUpgradeButton), position);
}

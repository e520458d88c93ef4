namespace Duskfable.Content;

/// <summary>The evening gifts: seven sheets on a cord.</summary>
internal static class Login
{
    private const float Pitch = 252;
    private const float FirstLeft = 66;
    private const float SheetWidth = 214;
    private const float LastWidth = 258;

    /// <summary>The picture of each evening's gift, how rare it looks, and what it is.</summary>
    private static readonly (string Icon, ITEM_RARITY Rarity, BoardItemType Kind)[] Gifts =
    [
        ("icons/gold", ITEM_RARITY.Common, BoardItemType.Gold), ("icons/energy", ITEM_RARITY.Common, BoardItemType.Stamina),
        ("icons/key", ITEM_RARITY.Uncommon, BoardItemType.Key), ("icons/materials/rope", ITEM_RARITY.Uncommon, BoardItemType.Material),
        ("icons/gem", ITEM_RARITY.Rare, BoardItemType.Diamond), ("icons/materials/steel", ITEM_RARITY.Uncommon, BoardItemType.Material),
        ("icons/rare-key", ITEM_RARITY.Legendary, BoardItemType.Key_Rare),
    ];

    public static Entity Build()
    {
        var login = new DailyRewardManager
        {
            coming = Kit.Sprite("screens/evening"), dailyUnclaimed = Kit.Sprite("screens/evening-lit"), dailyClaimed = Kit.Sprite("screens/evening-past"),
            dailyRewardSlot = new DailyRewardSlot[Gifts.Length], dailySelect = new Entity[Gifts.Length],
        };
        var board = Kit.Box("evenings", 1920, 1080).At(Spot.Middle).Holding(
            Kit.Title("Seven Evenings").At(Spot.Top, 0, 84),
            Kit.Strip(Kit.Words("Come by every day. We'll keep a light on.", Palette.Mist)).At(Spot.Top, 0, 192),
            Kit.Picture("screens/rope", 1800, 96).At(Spot.TopLeft, 60, 262),
            Kit.Box("sheets").Filling().Holding([.. Enumerable.Range(0, Gifts.Length).Select(evening => Evening(login, evening))]),
            Kit.Button("TakeTonight", "Claim", Accent.Gold, 400, 112, textSize: 52).At(Spot.Top, 0, 850).Into(out login.takeButton)
                .OnClick(login, nameof(DailyRewardManager.CloseDailyRewardButton)));
        var screen = Kit.MenuPopup("Login", board, first: "TakeTonight", closes: (login, nameof(DailyRewardManager.CloseDailyRewardButton)));
        // The board is as large as the screen, so its cross stands inside.
        board.Find("Close")!.At(Spot.TopRight, 48, 84);
        login.dailyPanelPopUp = board.Need<PaperPanel>();
        return screen.With(login);
    }

    private static Entity Evening(DailyRewardManager login, int evening)
    {
        var (icon, rarity, kind) = Gifts[evening];
        var isLast = evening == Gifts.Length - 1;
        var width = isLast ? LastWidth : SheetWidth;
        var left = FirstLeft + evening * Pitch + (isLast ? 22 : 0);
        var top = 372 - MathF.Abs(evening - 3) * 6;
        var gift = DailyRewardManager.GiftOf(evening);
        var slot = login.dailyRewardSlot[evening] = new DailyRewardSlot();
        var touch = new ItemDescriberTouch { itemType = kind };
        slot.ItemDescriberTouch = new ItemDescriberTouch[gift.Count];
        slot.ItemDescriberTouch[0] = touch;
        slot.amounts = new Label[gift.Count];
        return Kit.Box($"evening {evening + 1}", width, 400,
            Kit.Box("light", 620, 620).At(Spot.Middle).With(new Image { Sprite = Kit.Sprite("effects/glow"), Colour = new Color(Palette.Gold, 0.5f) })
                .Into(out login.dailySelect[evening]).Hidden(),
            Kit.Box("thread", 3, 70).At(Spot.Top, 0, -56).With(new Image { Colour = Palette.Red }),
            Kit.Box("paper").Filling().With(new Image { CatchesTouches = true }).Into(out slot.claimImage),
            Kit.Number("", size: 26).Into(out slot.day).At(Spot.Top, 0, 48),
            Kit.Rose(rarity, icon, 168).At(Spot.Top, 0, 104),
            Kit.Number(gift[0].Amount.ToString(), size: 36).Into(out slot.amounts[0]).At(Spot.Top, 0, 286),
            More(login, evening).At(Spot.Top, 0, 342),
            Kit.Picture("screens/seal-taken", 100).At(Spot.Top, 0, 138).Into(out slot.doneDaily).Hidden(),
            Kit.Dot(out _).At(Spot.TopRight, -4, 8).Into(out slot.notify)).At(Spot.TopLeft, left, top)
            .With(new Button(), touch, slot).Into(out slot.button).OnClick(login, nameof(DailyRewardManager.PressEvening), evening);
    }

    /// <summary>The last evening gives three things, and each tells what it is.</summary>
    private static Entity More(DailyRewardManager login, int evening)
    {
        var (row, slot, gift) = (Kit.Row(12), login.dailyRewardSlot[evening], DailyRewardManager.GiftOf(evening));
        for (var i = 1; i < gift.Count; i++)
        {
            var (name, icon, kind) = gift[i].Kind == ItemUniversalID.GEM
                ? ("more gems", "icons/gem", BoardItemType.Diamond) : ("more gold", "icons/gold", BoardItemType.Gold);
            var touch = slot.ItemDescriberTouch[i] = new ItemDescriberTouch { itemType = kind };
            row.Holding(Kit.Row(4, Kit.Picture(icon, 34), Kit.Number(gift[i].Amount.ToString(), size: 22).Into(out slot.amounts[i]))
                .Named(name).With(new Button { TouchMargin = 6 }, touch).OnClick(login, nameof(DailyRewardManager.PressEvening), evening));
        }
        return row;
    }
}

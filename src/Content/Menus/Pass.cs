namespace Duskfable.Content;

/// <summary>The season's pass. A kite's string carries its levels, what is free above, the silk and the golden track below.</summary>
internal static class Pass
{
    private const float Free = 414;
    private const float Silk = 652;
    private const float Golden = 794;
    private const float Level = 592;
    private const string Price = "$4.99";

    public static Entity Build()
    {
        var pass = new BattlePass { battlePassSlots = new BattlePassSlot[RewardTrack.Levels], itemReward = new ReceiveItemSlot[BattlePass.Summary.Length] };
        var rewards = DataFiles.ReadTracks("battle-pass", "free", "premium", "superPremium");
        pass.seasons = ["Season of Snow", "Season of New Rice", "Season of Kites", "Season of Rain", "Season of Drums", "Season of Cakes"];
        pass.free.rewards = rewards["free"];
        pass.premium.rewards = rewards["premium"];
        pass.superPremium.rewards = rewards["superPremium"];
        var room = Kit.Room("Pass", first: "Missions", [("←  →", "along the string"), ("Enter", "claim all up to here")],
            Kit.Picture("screens/scenes/kites").At(Spot.Top),
            Progress(pass),
            LevelTrack.Build(pass.battlePassSlots, Level, 540, [Free, Silk, Golden], out pass.battlePassScroll),
            LevelTrack.Name("Free", Accent.Quiet, Free),
            LevelTrack.Name("Silk", Accent.Gold, Silk).Holding(Owned(out pass.premiumFlame)),
            LevelTrack.Name("Golden", Accent.Gold, Golden).Holding(Owned(out pass.goldenFlame)),
            Kit.Column(8,
                Offer("GetIt", "The Silk String", Price).Into(out pass.activeBattlePassButton).OnClick(pass, nameof(BattlePass.ActiveBatttlePass)),
                Offer("GetGolden", "The Golden String", "$9.99").Into(out pass.goldenButton).OnClick(pass, nameof(BattlePass.OrderGolden)))
                .At(Spot.TopRight, 48, 236),
            Kit.Valance("").Into(out pass.seasonName));
        pass.battlePassPanel = room.Need<Room>();
        pass.battlePassPanel.Opened.Bind(pass, nameof(BattlePass.JumpToCurrentReward));
        return room.With(pass).Holding(Ask(pass), Bargain(pass), Quests(pass));
    }

    private static Entity Progress(BattlePass pass) => Kit.Box("progress", 1200, 250).At(Spot.TopLeft, 720, 128).Holding(
        Kit.Overline("Level", Palette.Cream).At(Spot.TopLeft, 10, 0),
        Kit.Number("", Palette.Moon, 80).Into(out pass.battlePassLevel_Text).At(Spot.TopLeft, 6, 16),
        Kit.Gauge(out pass.battlePassSlider, 300, 34).At(Spot.TopLeft, 136, 40),
        Kit.Number("", Palette.Moon).Into(out pass.battlePassExpProgressText).At(Spot.TopLeft, 454, 38),
        Kit.Words("", Palette.Cream, 26).Into(out pass.levelHint).At(Spot.TopLeft, 136, 84),
        Kit.Row(20,
            Kit.Button("NextLevel", "Next level", Accent.Quiet, 330, 96, LevelPrice(), textSize: 34).DullWhileTooDear()
                .Into(out pass.buttonOpenLevelPurchase).OnClick(pass, nameof(BattlePass.OpenPopUpLevelPurchaseBattlePass)),
            Kit.Button("Missions", "Missions", Accent.Quiet, 260, 96, textSize: 34).OnClick(pass, nameof(BattlePass.OpenBattlePassQuestPanel))
                .Holding(Kit.Dot(out pass.questDot).At(Spot.TopRight, -8, -6))).At(Spot.TopLeft, 6, 144),
        Kit.Picture("screens/chests/golden", 130).At(Spot.TopLeft, -170, 40).Into(out pass.extraRewardTreasure)
            .With(new Button()).OnClick(pass, nameof(BattlePass.OpenTreasureExtra)),
        Kit.Row(10, Kit.Picture("glyphs/clock", 30), Kit.Number("", Palette.Moon, 26).Into(out pass.countDownBattlePass_Text)).At(Spot.TopRight, 180, 12));

    // ---- what the other two cost ----

    private static Entity Offer(string name, string title, string price) =>
        Kit.Button(name, title, Accent.Gold, 480, 80, Kit.ShopPrice(out _, price), textSize: 32);

    private static Entity Owned(out Entity seal) => Kit.Picture("screens/seal-taken", 56).At(Spot.TopRight, -16, -24).Into(out seal);

    /// <summary>All that the silk track holds.</summary>
    private static Entity Bargain(BattlePass pass)
    {
        var cells = Kit.Grid(4, 124, 24);
        for (var i = 0; i < pass.itemReward.Length; i++)
            cells.Holding(Kit.Cell(out pass.itemReward[i], 124));
        var sheet = Kit.LitSheet("bargain", 760, 720, Accent.Gold).At(Spot.Middle).Holding(
            Kit.NameText("The Silk String", Palette.Ink).At(Spot.Top, 0, 48),
            Kit.Words("It lasts until the season ends, and comes with 30 ad-free days.", Palette.Dusk, 24).Wide(520).At(Spot.Top, 0, 120),
            cells.At(Spot.Top, 0, 196),
            Kit.Words("You also get all those you've already passed.", Palette.Dusk, 24).At(Spot.Top, 0, 490),
            Kit.Button("BuyPass", "Get it", Accent.Gold, 440, 112, Kit.ShopPrice(out _, Price), textSize: 44).At(Spot.Bottom, 0, 56)
                .OnClick(pass, nameof(BattlePass.BuyPremium)));
        return Kit.RoomPopup("Close", out pass.popUpActiveBattlePass, sheet);
    }

    private static Entity Ask(BattlePass pass) => Kit.RoomPopup("Close", out pass.popUpPurchaseLevel,
        Kit.LitSheet("hurry", 760, 400, Accent.Ember).At(Spot.Middle).Holding(
            Kit.NameText("In a hurry?", Palette.Ink).At(Spot.Top, 0, 52),
            Kit.Words("", Palette.Dusk, 26).Into(out pass.popUpPurchaseLevelText).At(Spot.Top, 0, 146),
            Kit.Button("BuyLevel", "One level", Accent.Ember, 440, 112, LevelPrice(), textSize: 44).Into(out pass.buyLevelBattlePassButton)
                .At(Spot.Bottom, 0, 56).OnClick(pass, nameof(BattlePass.BuyLevelBattlePass))));

    private static Entity LevelPrice() => Kit.Price("gem", BattlePass.BATTLEPASS_LEVEL_PRICE_DIAMOND, () => BattlePass.CanPayLevel);

    /// <summary>What fills the string.</summary>
    private static Entity Quests(BattlePass pass)
    {
        var list = Missions.List(out var missions, columns: 1, height: 638);
        missions.isBattlePass = true;
        return Kit.RoomPopup("Mission", out pass.battlePassQuestPanel,
            Kit.Panel("quests", 1000, 830).At(Spot.Middle).Holding(
                Kit.Heading("Missions").At(Spot.TopLeft, 48, 44),
                Kit.Row(16,
                    Kit.Overline("Level", Palette.Cream), Kit.Number("", Palette.Moon, 44).Into(out pass.battlePassLevelQuestPanel_Text),
                    Kit.Gauge(out pass.battlePassQuestPanelSlider, 260, 26), Kit.Number("", Palette.Moon, 26).Into(out pass.battlePassPanelExpProgressText))
                    .At(Spot.TopRight, 60, 44),
                list.At(Spot.Top, 0, 120)));
    }
}

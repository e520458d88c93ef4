namespace Duskfable.Content;

/// <summary>A lane with straw men and soldiers, and the balancing panel over it: 1 shows and changes what the hero wears, 2 his talents, 3 helps him.</summary>
public static class BalanceScene
{
    public const string Name = "balance";

    /// <summary>Above the heads of those who fight.</summary>
    private const float Height = 620;
    private const float Width = 1160;
    private const float WideWidth = 1800;

    public static void Build()
    {
        var course = new Course();
        Skin.Wear(Themes.Bamboo);
        course.Put("enemies/straw-man", 22, 1.1f);
        course.Put("enemies/soldier", 34, 1.1f);
        course.Put("enemies/soldier", 42, 1.1f);
        course.Walk(60);
        StageKit.Place(1, new Vector2(5, Course.Floor + 1.2f), course.Build(Themes.Bamboo), stage => stage.scriptableAbility = new AbilityObjects());
        Scene.Add(Panel());
    }

    private static Entity Panel()
    {
        var panel = new ToolGameManager { toolStatsPanel = Stats(), toolTalentPanel = Talents() };
        panel.toolPageObject = Page("game",
            Kit.Button("Heal", "Full health", Accent.Jade).OnClick(panel, nameof(ToolGameManager.HoiMaxMauButton)),
            Kit.Button("Life", "One more life", Accent.Ember).OnClick(panel, nameof(ToolGameManager.TangMang)));
        return Kit.Screen("Balance", ScreenLayer.Trader,
            panel.toolStatsPanel, panel.toolTalentPanel, panel.toolPageObject,
            Kit.Row(12,
                Tab(1, "Stats", panel, nameof(ToolGameManager.ToolStatButton)),
                Tab(2, "Talents", panel, nameof(ToolGameManager.ToolTalentButton)),
                Tab(3, "Game", panel, nameof(ToolGameManager.ToolGameButton))).At(Spot.Bottom, 0, 16)).With(panel);
    }

    private static Entity Tab(int number, string word, ToolGameManager panel, string operation) =>
        Kit.Button(word, $"{number}  {word}", Accent.Quiet, 240, 72, textSize: 30).With(new ButtonKey { key = Keys.D0 + number }).OnClick(panel, operation);

    private static Entity Page(string name, params ReadOnlySpan<Entity> rows) => Page(name, Width).Holding(Left(8, rows).At(Spot.TopLeft, 40, 40));

    private static Entity Page(string name, float width) => Kit.Panel(name, width, Height).At(Spot.Top).Hidden();

    private static Entity Left(float gap, params ReadOnlySpan<Entity> rows)
    {
        var column = Kit.Column(gap, rows);
        column.Need<Layout>().Align = TextAlign.Left;
        return column;
    }

    private static Entity Stats()
    {
        var store = Gear.Store();
        var stats = new ToolStats
        {
            weaponData = store.weaponData, armorData = store.armorData, beltData = store.beltData, gloveData = store.gloveData,
            necklaceData = store.necklaceData, ringData = store.ringData, talismanData = store.talismanData, headgearData = store.headgearData,
            rarityColorText = [Palette.Cream, Palette.Gain, Palette.Hex(0x6FB7FF), Palette.Hex(0xC98BFF), Palette.Gold, Palette.Red],
            itemToolObjects = new ItemToolObject[CharacterStats.Slots],
        };
        Entity worn = Left(8), alsoWorn = Left(8);
        for (var i = 0; i < CharacterStats.Slots; i++)
            (i < CharacterStats.Slots / 2 ? worn : alsoWorn).Holding(Piece(out stats.itemToolObjects[i]));
        var choice = Left(8,
            Left(0,
                Line(out stats.playerDMG), Line(out stats.playerHP), Line(out stats.playerEvasion), Line(out stats.playerCritDMG),
                Line(out stats.playerCritRate), Line(out stats.playerReduce), Line(out stats.playerHeadShot)),
            Kit.Row(16, Choose(out stats.slotItemDropDown, 200), Choose(out stats.pickRareDropDown, 180)),
            Kit.Row(16, Choose(out stats.pickItemDropDown, 300), Small("Wear", "Wear it").OnClick(stats, nameof(ToolStats.SwapWeapon))),
            Piece(out stats.itemSelect),
            Kit.Row(16,
                Small("WearAll", "A whole set").OnClick(stats, nameof(ToolStats.SwapAllWeapon)),
                Kit.Words("of level"), Level(out stats.inputFieldLevel)));
        return Page("stats", WideWidth)
            .Holding(choice.At(Spot.TopLeft, 40, 40), worn.At(Spot.TopLeft, 720, 40), alsoWorn.At(Spot.TopLeft, 1250, 40)).With(stats);
    }

    private static Entity Talents()
    {
        var talents = new ToolTalents
        {
            talentTexts = new Label[Enum.GetValues<Talent>().Length],
            talentList = [.. DataFiles.Read<TalentInfo[]>("talents").Select((info, i) => new TalentData { talent = (Talent)i, maxLevel = info.values.Length - 1 })],
        };
        return Page("talents",
        [
            .. Enumerable.Range(0, talents.talentTexts.Length).Select(i => Line(out talents.talentTexts[i])),
            Kit.Row(16, Choose(out talents.talentDropDown, 380), Choose(out talents.talentLevelDropDown, 160),
                Small("Set", "Set it").OnClick(talents, nameof(ToolTalents.SwapLevel))),
        ]).With(talents);
    }

    private static Entity Piece(out ItemToolObject piece)
    {
        piece = new ItemToolObject { textStatItem = new Label[4] };
        var gifts = Left(0);
        for (var i = 0; i < piece.textStatItem.Length; i++)
            gifts.Holding(Kit.Words("", Palette.Mist, 16).OneLine(500, 21).Aligned(TextAlign.Left).Into(out piece.textStatItem[i]));
        return Left(0,
            Kit.Row(14, Kit.Number("", size: 22).Into(out piece.headText), Kit.Number("", Palette.Mist, 20).Into(out piece.textLevel),
                Kit.Number("", Palette.Gold, 22).Into(out piece.textBaseStat)), gifts).With(piece);
    }

    private static Entity Line(out Label text) => Kit.Number("", size: 24).Into(out text);

    private static Entity Choose(out Chooser chooser, float width)
    {
        chooser = new Chooser();
        return Kit.Row(6,
            Small("Back", "<", 52).OnClick(chooser, nameof(Chooser.Back)),
            Kit.Box("value", width, 52, Kit.Number("", Palette.Gold, 22).Into(out chooser.word).At(Spot.Middle)),
            Small("Next", ">", 52).OnClick(chooser, nameof(Chooser.Next))).With(chooser);
    }

    private static Entity Level(out TextField field)
    {
        field = new TextField { mostLetters = 4 };
        var typed = Kit.Row(4, Kit.Number("", Palette.Gold, 22).Into(out field.label), Kit.Box("cursor", 3, 26).With(new Image { Colour = Palette.Cream }).Into(out field.cursor));
        var box = Kit.Box("Level", 110, 52, typed.At(Spot.Middle), Kit.Words("any", Palette.Mist, 20).At(Spot.Middle).Into(out field.hint))
            .With(new Image { Sprite = Kit.Sprite("screens/bar-window"), Colour = Palette.Backdrop }, new Button(), field);
        field.Text = "1";
        return box;
    }

    private static Entity Small(string name, string word, float width = 220) => Kit.Button(name, word, Accent.Quiet, width, 56, textSize: 24);
}

namespace Duskfable.Content;

/// <summary>The talents: twelve wishes on a tree. The sheet shows the last result and the next wish.</summary>
internal static class Talents
{
    /// <summary>Where the wishes hang, by <see cref="Talent"/>, and how far the wind has turned them.</summary>
    private static readonly (float X, float Y, float Turn)[] Twigs =
    [
        (222, 528, 3), (362, 510, -2), (484, 526, -4), (926, 500, 2), (1066, 492, -3), (1212, 522, 4),
        (290, 326, 3), (440, 330, -2), (590, 392, -4), (812, 380, 2), (986, 316, -3), (1140, 320, 4),
    ];

    public static Entity Build()
    {
        var wishes = DataFiles.Read<TalentInfo[]>("talents");
        DataFiles.Expect("talents", "talents", wishes, Twigs.Length);
        var talents = new TalentManager
        {
            talents = wishes,
            talentRandom = [.. Enum.GetValues<Talent>()],
            randomMauTalentBack = [Kit.Sprite("screens/wish")],
        };
        return Kit.Page("Talents", first: "Wish",
            Kit.Picture("screens/scenes/wishing-tree"),
            Kit.Box("glow", 900, 900).At(Spot.TopLeft, 250, -60)
                .With(new Image { Sprite = Kit.Sprite("effects/glow"), Colour = Palette.Gold }).Into(out talents.alphabackground),
            Kit.Box("leaves").At(Spot.Middle, -260, 60).With(new FallingPetals { Colour = Palette.Hex(0xFFB98A) }),
            Kit.Box("wishes").Filling().Holding(Wishes(talents)),
            Kit.Row(20,
                Kit.Heading("The Wishing Tree").FontSize(36),
                Kit.Number("", Palette.Mist, 24).Into(out talents.wishesText)).At(Spot.TopLeft, 48, 900),
            Sheet(talents),
            Kit.Cheer(out talents.cheer),
            Kit.Valance("Talents", talents, nameof(TalentManager.CloseTalentButton)),
            Kit.Bubble(
                out talents.talentSelectPanel, out talents.selectTalentTitleText,
                out talents.selectTalentDescriptionText, out talents.selectTalentStatText)).With(talents);
    }

    private static Entity[] Wishes(TalentManager talents)
    {
        var count = Twigs.Length;
        talents.talentTransform = new RectTransform[count];
        talents.talentIcon = new Image[count];
        talents.talentBack = new Image[count];
        talents.talentTextLevel = new Label[count];
        talents.talentLocked = new Entity[count];
        talents.vienChon = Kit.Box("frame").Filling().With(new Image { Sprite = Kit.Sprite("screens/select"), Colour = Palette.Gold }).Hidden();
        return [.. Enumerable.Range(0, count).Select(i => Wish(talents, i)), talents.vienChon];
    }

    /// <summary>A wish swings about the end of its thread.</summary>
    private static Entity Wish(TalentManager talents, int i)
    {
        var (x, y, turn) = Twigs[i];
        var thread = Kit.Box("thread", 3, 44).At(Spot.Top, 0, -8).With(new Image { Colour = Palette.Red });
        var locked = Kit.Picture("screens/wish-dark").Into(out talents.talentLocked[i])
            .Holding(Kit.Picture("glyphs/lock", 34).Tinted(Palette.Disabled).At(Spot.Top, 0, 47));
        var paper = Kit.Picture("screens/wish").Into(out talents.talentBack[i]).Into(out talents.talentTransform[i]).Holding(
            Kit.Picture(talents.talents[i].icon.Name, 62).Into(out talents.talentIcon[i]).At(Spot.Top, 0, 33),
            Kit.Number("", Palette.Ink, 26).Into(out talents.talentTextLevel[i]).At(Spot.Bottom, 0, 8),
            locked);
        return Kit.Box(talents.talents[i].name, 104, 170, thread, paper.At(Spot.Bottom)).At(Spot.TopLeft, x - 52, y).SwungFromTop(turn)
            .With(new Button()).OnClick(talents, nameof(TalentManager.SelectTalent), i);
    }

    private static Entity Sheet(TalentManager talents) => Kit.LitSheet("sheet", 472, 620, Accent.Gold).At(Spot.TopLeft, 1400, 300).Holding(
        Kit.Box("result").Filling().Hidden().Into(out talents.talentAfterUpgradePanel).Holding(
            Kit.Overline("The wind chose", Palette.Hex(0xB4502F)).At(Spot.Top, 0, 41),
            Kit.Rose(ITEM_RARITY.Uncommon, "icons/talents/attack", 190).Icon(out talents.talentIconAfterUpgrade).At(Spot.Top, 0, 81),
            Kit.Column(6,
                Kit.NameText("", Palette.Ink).FontSize(48).Into(out talents.talentNameAfterUpgrade),
                Kit.Words("", Palette.Dusk, 26).Wide(420).Into(out talents.talentDescriptionAfterUpgrade),
                Kit.Change(out talents.statsBeforeUpdate, out talents.statsAfterUpgrade)).At(Spot.Top, 0, 282)),
        Kit.Box("invitation").Filling().Into(out talents.talentInvitation).Holding(
            Kit.Rose(ITEM_RARITY.Uncommon, "glyphs/talents", 190).At(Spot.Top, 0, 81),
            Kit.Words("You pay. The wind chooses.", Palette.Dusk).At(Spot.Top, 0, 340)
                .With(new Group(), new ShownWhile { holds = () => !talents.talentsDone.Active })),
        Kit.Words("Every wish has come true.", Palette.Dusk).At(Spot.Top, 0, 500).Into(out talents.talentsDone),
        Kit.Button("Wish", "Wish", Accent.Gold, 412, 112,
                Kit.Price("gold", out talents.goldCostTalentText, () => CharacterStats.Instance.playerGold >= talents.GetGoldCostTalent()), textSize: 52)
            .At(Spot.Top, 0, 464).OnClick(talents, nameof(TalentManager.UpgradeTalentButton)).Into(out talents.TalentUpgradeButton));
}

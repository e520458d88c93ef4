using Duskfable.Game.Older;

namespace Duskfable.Content;

/// <summary>The older house's four skills, each of ten levels.</summary>
internal static class OlderSkills
{
    private const float RowTop = 170;
    private const float RowStep = 170;

    public static Entity Build(MainCanvas hub, OlderGoods goods)
    {
        var page = Kit.Box("skills").Filling().Holding(Kit.Wall(), Kit.Picture("screens/scenes/village").Tinted(OlderScenes.Evening));
        var trees = goods.skills.Select((skill, i) => Tree(hub, goods, skill, i)).ToArray();
        for (var i = 0; i < trees.Length; i++)
        {
            var leads = new MainBtn { ShowItem = trees[i], HireItems = [.. trees] };
            page.Holding(Kit.Box(goods.skills[i].name, 250, 150,
                Kit.Picture("glyphs/" + goods.skills[i].glyph, 60).At(Spot.Left, 16), Kit.Heading(goods.skills[i].name).FontSize(32).At(Spot.Left, 86))
                .At(Spot.TopLeft, 60, RowTop + i * RowStep)
                .With(new Image { Sprite = Kit.Sprite("screens/row") }, new Button(), leads).OnClick(leads, nameof(MainBtn.HireAndShow)));
            trees[i].Shown(i == 0);
        }
        return page.Holding(trees).Holding(OlderScenes.AboutMoney().At(Spot.Bottom, 0, 160));
    }

    private static Entity Tree(MainCanvas hub, OlderGoods goods, SkillInfo skill, int place)
    {
        var count = skill.levels.Length;
        var tree = new SkillTree
        {
            skillName = skill.entry, hub = hub, skillCost = goods.skillCost,
            buttons = new SkillButton[count], costTexts = new Label[count],
            segments = new Entity[count], infoPanels = new Entity[count], points = new Entity[count],
        };
        var sheet = Kit.LitSheet("sheet", 460, 620, Accent.Gold).At(Spot.TopRight, 80, 180);
        var levels = Kit.Box("levels", 980, 620).At(Spot.TopLeft, 350, 180);
        for (var i = 0; i < count; i++)
        {
            levels.Holding(Level(tree, skill, i));
            sheet.Holding(Kit.Box("about", 400, 420,
                Kit.Rose(ITEM_RARITY.Uncommon, "glyphs/" + skill.glyph, 170).At(Spot.Top),
                Kit.Overline($"{skill.name}, level {i + 1}", Palette.Hex(0xB4502F)).At(Spot.Top, 0, 186),
                Kit.NameText(skill.levels[i], Palette.Ink).FontSize(36).Wide(390).At(Spot.Top, 0, 226)).At(Spot.Top, 0, 44).Into(out tree.infoPanels[i]).Hidden());
        }
        sheet.Holding(
            Kit.Strip(Kit.Number("Learnt", Palette.Jade, 30)).Into(out tree.upgradedText).At(Spot.Bottom, 0, 80),
            OlderScenes.Action("Learn", out tree.upgrade, 380).At(Spot.Bottom, 0, 44).OnClick(tree.upgrade, nameof(UpgradeBtn.UpgradeThisTarget)));
        // The chosen skill's row on the left is lit by its own page.
        return Kit.Box(skill.name + " levels").Filling().With(tree).Holding(
            Kit.Box("chosen", 262, 162).At(Spot.TopLeft, 54, RowTop + place * RowStep - 6)
                .With(new Image { Sprite = Kit.Sprite("screens/select"), Colour = Palette.Gold }),
            levels, sheet);
    }

    /// <summary>Five levels to the right, and five more below them.</summary>
    private static Entity Level(SkillTree tree, SkillInfo skill, int i)
    {
        var level = tree.buttons[i] = new SkillButton { Level = i + 1, tree = tree };
        return Kit.Box($"level {i + 1}", 150, 190,
            Kit.Picture("screens/stop-closed", 130).Into(out level.missing).At(Spot.Top),
            Kit.Picture("screens/stop-open", 130).Into(out level.reached).At(Spot.Top),
            Kit.Picture("glyphs/ink/" + skill.glyph, 60).At(Spot.Top, 0, 35),
            Kit.Picture("screens/pip", 34).Tinted(Palette.Gold).Into(out tree.points[i]).At(Spot.TopRight, 12, 2),
            Kit.Box("full", 130, 10).At(Spot.Top, 0, 136).With(new Image { Colour = Palette.Gold }).Into(out tree.segments[i]),
            Kit.Price("copper", out tree.costTexts[i], () => tree.levelSkill > i || Wallet.Hub.Holds(tree.skillCost[i], 0)).At(Spot.Bottom, 0, -10),
            OlderScenes.Chosen(out level.highlight))
            .At(Spot.TopLeft, i % 5 * 200, i / 5 * 290 + 60).With(new Button(), level).OnClick(level, nameof(SkillButton.Click));
    }
}

namespace Duskfable.Content;

/// <summary>The village square, where the menu begins: a lantern for each room, the hero before the moon, tonight's stage.</summary>
internal static class Home
{
    private const float CordLeft = 150;
    private const float CordWidth = 1620;
    private const float CordTop = 148;
    private const float CordSag = 72;
    private const float Middle = 960;
    private const float LanternGap = 196;
    /// <summary>More lanterns than fit at the usual distance hang closer together.</summary>
    private const float LanternRoom = 1260;

    public static Entity Build() => Kit.Page("Home", first: "Play",
        Kit.Picture("screens/scenes/village"),
        Kit.Picture("screens/drape-left").At(Spot.Left), Kit.Picture("screens/drape-right").At(Spot.Right),
        Kit.Picture("screens/rope", CordWidth, 96).Tinted(Palette.Hex(0xB06A70)).At(Spot.TopLeft, CordLeft, CordTop - 24),
        Kit.Box("hero", 300, 423).At(Spot.BottomLeft, 620, 196).With(new PuppetGraphic("hero"), new Animator()),
        Kit.Box("lanterns").Filling(),
        Kit.Picture("screens/strip-top").At(Spot.Top));

    /// <summary>Hangs the lanterns, and what else leads from here to other screens.</summary>
    public static void Hang(Entity home, MenuUIManager menu, MenuNotifyManager dots, Dictionary<string, Entity> screens)
    {
        var page = home.Find("page")!;
        var lanterns = Array.FindAll(MenuScreens.Lanterns, lantern => OpensLater.HasWon(lantern.HangsAfter));
        for (var i = 0; i < lanterns.Length; i++)
            page.Find("lanterns")!.Holding(Lantern(lanterns[i], i, lanterns.Length, menu, dots));
        page.Holding(Profile(menu), Bought(menu), Pass(menu), Sheet(screens["Campaign"].GetDown<CampaignManager>(withInactive: true)!));
    }

    private static Entity Lantern(MenuLantern plan, int place, int all, MenuUIManager menu, MenuNotifyManager dots)
    {
        var lantern = new PaperLantern { lit = Kit.Sprite("screens/lantern-lit"), dark = Kit.Sprite("screens/lantern-dark"), phase = place * 0.37f };
        var x = Middle + (place - (all - 1) / 2f) * MathF.Min(LanternGap, LanternRoom / (all - 1));
        var y = CordTop + CordSag * MathF.Pow(MathF.Sin(MathF.PI * (x - CordLeft) / CordWidth), 0.8f);
        var word = Kit.Row(0, Kit.Number(plan.Name, Palette.Mist, 24).Into(out lantern.word)).With(new Image { Sprite = Kit.Sprite("screens/price") });
        word.Need<Layout>().Padding = (20, 6, 20, 7);

        var button = Kit.Box(plan.Name, 150, 222,
            Kit.Picture("screens/lantern-dark").Into(out lantern.face).Into(out lantern.body).At(Spot.Top).SwungFromTop(0).Holding(
                Kit.Box("glow", 340, 340).At(Spot.Middle).With(new Image { Sprite = Kit.Sprite("effects/glow"), Colour = new Color(Palette.Gold, 0.8f) })
                    .Into(out lantern.glow).Hidden(),
                Kit.Picture("glyphs/" + plan.Glyph, 54).Into(out lantern.sign).At(Spot.Middle, 0, 13),
                Kit.Dot(out _).Into(out lantern.dot).At(Spot.TopRight, -6, 28)),
            word.At(Spot.Bottom)).At(Spot.TopLeft, x - 75, y).With(new Button(), lantern);

        foreach (var dot in plan.Dots)
            dots.notifyContainer[(int)dot] = lantern.dot;
        if (plan.Watch is not null)
            button.With(plan.Watch(lantern.dot));
        return plan.Leads.Length > 0 ? button.OnClick(menu, plan.Leads) : button.OnClick(menu, nameof(MenuUIManager.Open), plan.Name);
    }

    private static Entity Profile(MenuUIManager menu) => Kit.Box("Profile", 320, 84,
        Kit.Picture("screens/portrait", 90).At(Spot.Left, -4),
        Kit.Number("Minh").At(Spot.TopLeft, 92, 4),
        Kit.Number("", Palette.Gold, 22).Into(out menu.playerLevelText).At(Spot.TopLeft, 92, 44),
        Kit.Dot(out _).Into(out menu.playerLevelDot).At(Spot.TopLeft, 52, -4)).At(Spot.TopLeft, 44, 6)
        .With(new Button()).OnClick(menu, nameof(MenuUIManager.Open), "Level rewards");

    private static Entity Bought(MenuUIManager menu) =>
        Kit.Button("Vip", "Bought", Accent.Quiet, 120, 64, textSize: 28).At(Spot.TopLeft, 376, 14).OnClick(menu, nameof(MenuUIManager.OpenVipPopUp));

    private static Entity Pass(MenuUIManager menu) => Kit.Box("PassSign", 450, 138,
        Kit.Picture("glyphs/pass", 82).Tinted(Palette.Gold).At(Spot.Left, 15),
        Kit.Row(12, Kit.Number("Pass"), Kit.Number("", Palette.Gold).Into(out menu.battlePassHoldLevelText)).At(Spot.TopLeft, 114, 22),
        Kit.Row(14, Kit.Gauge(out menu.battlePassHoldSlider, 222), Kit.Number("", Palette.Mist, 22).Into(out menu.battlePassHoldExpText))
            .At(Spot.TopLeft, 114, 62),
        Kit.Words("", Palette.Mist, 20).Into(out menu.battlePassSeasonText).At(Spot.TopLeft, 114, 98)).At(Spot.TopLeft, 150, 788)
        .With(new Image { Sprite = Kit.Sprite("screens/row") }, new Button()).OnClick(menu, nameof(MenuUIManager.OpenBattlePass));

    private static Entity Sheet(CampaignManager road)
    {
        var tonight = new Tonight { road = road };
        return Kit.LitSheet("tonight", 420, 382, Accent.Ember).At(Spot.TopLeft, 1372, 534).With(tonight).Holding(
            Kit.Overline("Tonight", Palette.Hex(0xB4502F)).At(Spot.TopLeft, 36, 42),
            Kit.NameText("", Palette.Ink).FontSize(46).OneLine(352, 53).Aligned(TextAlign.Left).Into(out tonight.title).At(Spot.TopLeft, 34, 80),
            Kit.Words("", Palette.Dusk, 24).Sized(352, 64).Aligned(TextAlign.Left, VerticalAlign.Top).Into(out tonight.line).At(Spot.TopLeft, 36, 142),
            Kit.Button("Play", "Play", Accent.Ember, 360, 112, Kit.EnergyPrice(CampaignManager.COST_CAMPAIGN_ENERGY), textSize: 60)
                .At(Spot.Bottom, 0, 34).OnClick(tonight, nameof(Tonight.Play)));
    }
}

namespace Duskfable.Content;

/// <summary>
/// The menu between the stages: six tabs below, the wallet above, and the rooms behind the lanterns of the home page. It only puts
/// together what <see cref="MenuScreens"/> lists.
/// </summary>
public static class SelectScene
{
    public const string Name = "Select";

    private const float TabWidth = 290;
    private const float ChosenWidth = 382;

    public static void Build()
    {
        Scene.Add(new Entity("Camera").With(new Camera()));
        Scene.Add(MenuMusic.Build());
        KeptManagers.PlaceForMenus();
        Scene.Add(new Entity("Rewards").With(Rewards.Funnel()));
        Scene.Add(Kit.Toasts(112));
        Scene.Add(LightsUp.Build());

        var menu = new MenuUIManager();
        var dots = new MenuNotifyManager { notifyContainer = new Entity[Enum.GetValues<NotifyPlace>().Length] };
        var screens = new Dictionary<string, Entity>();
        foreach (var (name, build) in MenuScreens.Tabs.Select(tab => (tab.Name, tab.Build)).Concat(MenuScreens.Lanterns.Select(lantern => (lantern.Name, lantern.Build))))
            if (build is not null)
                screens[name] = build();
        foreach (var build in MenuScreens.Others)
        {
            var screen = build();
            screens[screen.Name] = screen;
        }
        Entity[] frame = [Tabs(menu, dots, screens), Wallet(menu)];
        Home.Hang(screens["Home"], menu, dots, screens);
        foreach (var (name, screen) in screens)
            if (!Array.Exists(MenuScreens.Tabs, tab => tab.Name == name) && screen.GetDown<Overlay>(withInactive: true) is { } overlay)
                menu.overlays[name] = overlay;

        foreach (var tab in MenuScreens.Tabs)
            if (screens.TryGetValue(tab.Name, out var page))
                page.GetDown<MenuKeys>(withInactive: true)!.around = frame;
        Scene.Add(ShortPlays(screens.Values));
        foreach (var screen in screens.Values)
            Scene.Add(screen);
        foreach (var part in frame)
            Scene.Add(part);
        Scene.Add(new Entity("scenery ahead").With(new SceneryAhead()));
    }

    /// <summary>What is shown and hidden of a screen: its page, or all of it.</summary>
    private static Entity? PageOf(Dictionary<string, Entity> screens, string name) =>
        screens.TryGetValue(name, out var screen) ? screen.Find("page") ?? screen : null;

    /// <summary>Every button for a short play shows whether there is one.</summary>
    private static Entity ShortPlays(IEnumerable<Entity> screens)
    {
        var buttons = screens.SelectMany(screen => screen.GetAllDown<DailyUses>(withInactive: true)).Where(button => button.ready is not null).ToArray();
        return new Entity("ShortPlays").With(new AdsObjectHideController
        {
            finishLoadAds = [.. buttons.Select(button => button.ready!)], loadAdsText = [.. buttons.Select(button => button.loading!)],
        });
    }

    private static Entity Tabs(MenuUIManager menu, MenuNotifyManager dots, Dictionary<string, Entity> screens)
    {
        var tabs = Kit.Tabs("tabs", TabWidth, ChosenWidth, [.. MenuScreens.Tabs.Select(tab => (tab.Name, tab.Glyph, tab.Name))]).Into(out menu.tabs);
        menu.menuTabContainer = [.. MenuScreens.Tabs.Select(tab => PageOf(screens, tab.Name))];
        for (var i = 0; i < MenuScreens.Tabs.Length; i++)
        {
            var paper = menu.tabs.tabs[i];
            var number = $"{i + 1}";
            paper.waiting.Holding(Kit.Number(number, Palette.Hex(0x7D68A0), 22).At(Spot.TopLeft, 22, 18));
            paper.chosen.Holding(Kit.Number(number, Palette.Hex(0xB08F86), 22).At(Spot.TopLeft, 22, 22));
            if (menu.menuTabContainer[i] is null)
                paper.Entity.Holding(Kit.Picture("screens/seal-locked", 44).At(Spot.TopRight, 16, 12)).Need<Button>().Usable = false;
            foreach (var place in MenuScreens.Tabs[i].Dots)
                paper.Entity.Holding(Kit.Dot(out _).At(Spot.TopRight, 10, 6).Into(out dots.notifyContainer[(int)place]));
            if (MenuScreens.Tabs[i].OpensAfter > 0)
                paper.Entity.Sealed(MenuScreens.Tabs[i].OpensAfter);
        }
        menu.tabs.pages = menu.menuTabContainer;
        menu.tabs.Selected = menu.currentTab;
        menu.tabs.Changed.Bind(menu, nameof(MenuUIManager.TabChanged));
        menu.tabs.leaving = new Glimpse();
        return Kit.Screen("Tabs", ScreenLayer.Tabs,
            Kit.Box("leaving").Filling().With(menu.tabs.leaving), Kit.Picture("screens/strip-bottom").At(Spot.Bottom), tabs.At(Spot.Bottom))
            .With(menu, dots, new AnimatorUI());
    }

    private static Entity Wallet(MenuUIManager menu)
    {
        menu.currencyPanel = Kit.Wallet(out var purse).At(Spot.TopRight, 128, 16);
        menu.energy_Text = purse.energy!;
        menu.gold_Text = purse.gold;
        menu.diamond_Text = purse.gems;
        purse.energy!.Buys(menu, nameof(MenuUIManager.BuyEnergy));
        purse.gold.Buys(menu, nameof(MenuUIManager.BuyGold));
        purse.gems.Buys(menu, nameof(MenuUIManager.BuyGems));
        return Kit.Screen("Purse", ScreenLayer.Purse, menu.currencyPanel,
            Kit.Picture("icons/settings", 59).At(Spot.TopLeft, 1828, 18).With(new Button { TouchMargin = 16 })
                .OnClick(menu, nameof(MenuUIManager.OpenSettingButton)));
    }
}

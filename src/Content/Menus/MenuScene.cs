namespace Duskfable.Content;

/// <summary>A stand-in of the menu hub: the purse above, six tabs below. Those without a screen are locked.</summary>
public static class MenuScene
{
    public const string Name = "menu";

    private const float TabWidth = 290, ChosenWidth = 382;

    /// <summary>In the order of their numbers. A tab is named like the canvas of its screen.</summary>
    private static readonly (string Name, string Glyph, string Word)[] Tabs =
    [
        ("Shop", "shop", "Shop"), ("Gear", "gear", "Gear"), ("Home", "home", "Home"),
        ("Dungeons", "dungeon", "Dungeons"), ("Talents", "talents", "Talents"), ("Campaign", "campaign", "Campaign"),
    ];

    public static void Build()
    {
        Scene.Add(new Entity("Camera").With(new Camera()));
        Scene.Add(SoundBoards.Interface("menu"));
        var startedAlone = CharacterStats.Instance == null;
        KeptManagers.PlaceForMenus();
        if (startedAlone)
            Scene.Add(new Entity("PocketMoney").With(new PocketMoney()));
        Scene.Add(Kit.Toasts(112));

        var menu = new MenuUIManager();
        Entity[] screens = [Home(menu), Talents.Build()];
        Entity[] frame = [Strip(menu, screens), Purse(menu)];
        foreach (var screen in screens)
            Scene.Add(screen).GetDown<MenuKeys>(withInactive: true)!.around = frame;
        foreach (var part in frame)
            Scene.Add(part);
    }

    private static Entity Home(MenuUIManager menu) => Kit.Page("Home", first: "ToTree",
        Kit.Picture("screens/scenes/village"),
        Kit.LitSheet("tonight", 480, 372, Accent.Ember).At(Spot.BottomRight, 48, 160).Holding(
            Kit.Overline("Tonight", Palette.Hex(0xB4502F)).At(Spot.Top, 0, 44),
            Kit.NameText("The Wishing Tree", Palette.Ink).FontSize(44).At(Spot.Top, 0, 84),
            Kit.Words("The wind is in a good mood.", Palette.Dusk, 26).At(Spot.Top, 0, 150),
            Kit.Button("ToTree", "Go there", Accent.Ember, 420, 112, textSize: 52).At(Spot.Bottom, 0, 28)
                .OnClick(menu, nameof(MenuUIManager.MainMenuButton), 4)),
        Kit.Valance("Home"));

    private static Entity Strip(MenuUIManager menu, Entity[] screens)
    {
        var tabs = Kit.Tabs("tabs", TabWidth, ChosenWidth, Tabs).Into(out menu.tabs);
        menu.menuTabContainer = [.. Tabs.Select(tab => Array.Find(screens, screen => screen.Name == tab.Name)?.Find("page") ?? Kit.Box("none"))];
        for (var i = 0; i < Tabs.Length; i++)
        {
            var (tab, number) = (menu.tabs.tabs[i], $"{i + 1}");
            tab.waiting.Holding(Kit.Number(number, Palette.Hex(0x7D68A0), 22).At(Spot.TopLeft, 22, 18));
            tab.chosen.Holding(Kit.Number(number, Palette.Hex(0xB08F86), 22).At(Spot.TopLeft, 22, 22));
            if (menu.menuTabContainer[i].Name == "none")
                tab.Entity.Holding(Kit.Picture("screens/seal-locked", 44).At(Spot.TopRight, 16, 12)).Need<Button>().Usable = false;
        }
        (menu.tabs.pages, menu.tabs.Selected) = (menu.menuTabContainer, menu.currentTab);
        menu.tabs.Changed.Bind(menu, nameof(MenuUIManager.TabChanged));
        return Kit.Screen("Tabs", ScreenLayer.Tabs, Kit.Picture("screens/strip-bottom").At(Spot.Bottom), tabs.At(Spot.Bottom)).With(menu);
    }

    private static Entity Purse(MenuUIManager menu) => Kit.Screen("Purse", ScreenLayer.Purse,
        Kit.Wallet(menu, nameof(MenuUIManager.ComingSoon)).At(Spot.TopLeft, 1016, 16),
        Kit.Picture("icons/settings", 59).At(Spot.TopLeft, 1828, 18).With(new Button { TouchMargin = 16 })
            .OnClick(menu, nameof(MenuUIManager.ComingSoon)));
}

/// <summary>Something to spend when the scene is started by itself.</summary>
internal sealed class PocketMoney : Component
{
    protected override void Started() => CharacterStats.Instance.IncreaseGold(80_000);
}

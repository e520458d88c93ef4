using Duskfable.Game.Older;

namespace Duskfable.Content;

/// <summary>The older hub: the way to the stages, and what copper and silver buy.</summary>
public static class OlderSelect
{
    public const string Name = MainCanvas.SceneName;

    public static void Build()
    {
        var goods = DataFiles.Read<OlderGoods>("older");
        var hub = new MainCanvas { goldTexts = new Label[1], gemTexts = new Label[1], policyPage = OnlineSettings.Read().privacyPage };
        var loading = OlderScenes.Loading();
        var sounds = SoundBoards.Interface("menu");
        (string, string, Entity)[] pages =
        [
            ("Road", "campaign", OlderRoad.Build(loading)),
            ("Masks", "people", OlderMasks.Build(hub, goods)),
            ("Transform", "transform", OlderShapes.Build(hub, goods)),
            ("Skills", "talents", OlderSkills.Build(hub, goods)),
            ("Store", "shop", OlderStore.Build(hub)),
        ];
        var more = More(hub, sounds.Need<AudioSource>(), out var sheet);
        var door = Kit.Picture("glyphs/home", 56).Named("Leave").Tinted(Palette.Gold).At(Spot.TopRight, 138, 20)
            .With(new Button { TouchMargin = 16 }).OnClick(hub, nameof(MainCanvas.Leave));
        var screen = OlderScenes.Hub("The Older House", "stage 1", "Leave", pages, hub.goldTexts, hub.gemTexts, Totals(hub), Gift(hub), door, more);
        hub.goldTexts[0].Entity.Parent!.With(new Button()).OnClick(hub.totals.Need<TogglePanel>(), nameof(TogglePanel.ShowToggleSkillPoint));

        Scene.Add(new Entity("Camera").With(new Camera()));
        Scene.Add(sounds);
        KeptManagers.PlaceOlderStore();
        Scene.Add(new Entity("ShortPlays").With(new AdCreator()));
        Scene.Add(screen.With(hub));
        Scene.Add(sheet);
        Scene.Add(StoreSheet.Build(OlderStore.Names(goods)));
        Scene.Add(Kit.Toasts(112));
        Scene.Add(loading);
    }

    /// <summary>Stars and artifacts so far; a press tells what they are, as one on the copper does.</summary>
    private static Entity Totals(MainCanvas hub)
    {
        var totals = hub.totals = new ShowStarAndAtf();
        var tells = new TogglePanel();
        return Kit.Box("totals", 420, 96).At(Spot.TopLeft, 520, 0).With(totals, tells).Holding(
            Total("Stars", "screens/pip", out totals.stars).At(Spot.Left, 0).OnClick(tells, nameof(TogglePanel.ShowToggleStar)),
            Total("Artifacts", "glyphs/people", out totals.artifacts).At(Spot.Left, 210).OnClick(tells, nameof(TogglePanel.ShowToggleATF)),
            Tells("Three scrolls wait in each stage.").Into(out tells.star),
            Tells("Copper pays for skills, level by level.", 840).Into(out tells.skillPoint),
            Tells("Eight things that somebody lost.").Into(out tells.artifact));
    }

    private static Entity Total(string name, string sign, out Label number) =>
        Kit.Box(name, 200, 72, Kit.Picture(sign, 40).Tinted(Palette.Gold).At(Spot.Left, 8), Kit.Number("", size: 30).Into(out number).At(Spot.Left, 60))
            .With(new Button());

    /// <summary>Below what was pressed.</summary>
    private static Entity Tells(string sentence, float x = 0) => Kit.Strip(Kit.Words(sentence)).At(Spot.BottomLeft, x, -52).Hidden();

    private static Entity Gift(MainCanvas hub) => Kit.Box("Gift", 210, 64,
        Kit.Row(10, Kit.Picture("glyphs/short-play", 42), Kit.Picture("icons/silver", 42), Kit.Number("100")).At(Spot.Middle)).At(Spot.TopRight, 700, 16)
        .With(new Image { Sprite = Kit.Sprite("screens/chip") }, new Button()).Into(out hub.giftButton).OnClick(hub, nameof(MainCanvas.ShowFullAd));

    /// <summary>The gear wheel, and the sheet behind it.</summary>
    private static Entity More(MainCanvas hub, AudioSource theme, out Entity sheet)
    {
        var music = new MainPanelSellect { theme = theme };
        var door = new ShowAndHide();
        List<Entity> rows = [Kit.Switch("Music", out music.state, 480, lit: true).OnClick(music, nameof(MainPanelSellect.MusicOnOff))
            .Holding(Kit.Words("Music", Palette.Dusk, 32).At(Spot.Left, 40))];
        if (hub.policyPage.Length > 0)
            rows.Add(Kit.Button("Privacy", "Privacy", Accent.Quiet, 480, 88, textSize: 36).OnClick(hub, nameof(MainCanvas.policyClick)));
        if (SettingManager.HasStorePage)
            rows.Add(Kit.Button("RateUs", "Rate us", Accent.Quiet, 480, 88, textSize: 36).OnClick(hub, nameof(MainCanvas.RateUs)));
        rows.Add(Kit.Button("Done", "Done", Accent.Gold, 480, 88, textSize: 36));
        var paper = Kit.LitSheet("more", 640, 160 + rows.Count * 110, Accent.Gold).At(Spot.Middle).Holding(
            Kit.NameText("Settings", Palette.Ink).At(Spot.Top, 0, 48),
            Kit.Column(22, [.. rows]).At(Spot.Top, 0, 140));
        sheet = Kit.Popup("MoreCanvas", ScreenLayer.Popups, paper, escape: "Done", first: "Music").Hidden();
        rows[^1].OnClick(paper.Need<PaperPanel>(), nameof(PaperPanel.Close));
        door.Show = [sheet];
        return Kit.Picture("icons/settings", 59).At(Spot.TopRight, 44, 18).With(new Button { TouchMargin = 16 }, door, music)
            .OnClick(door, nameof(ShowAndHide.ShowAndHideNow));
    }
}

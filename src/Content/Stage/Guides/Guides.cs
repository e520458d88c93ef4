namespace Duskfable.Content;

/// <summary>What teaches the player inside a stage. The words of most stand in the field "words", which a map may set.</summary>
internal static class Guides
{
    public static void Register()
    {
        Prefabs.Register("guides/lesson", Lesson);
        Prefabs.Register("guides/scroll", Scroll);
        Prefabs.Register("guides/pause", Pause);
        Prefabs.Register("guides/passed", () => PropKit.Zone("passed", new TriggerGuild()));
        Prefabs.Register("guides/lines", Lines);
        Prefabs.Register("guides/dungeon", Dungeon);
        Prefabs.Register("guides/first-levels", FirstLevels);
        Prefabs.Register("guides/lives", Lives);
    }

    // ---- panels ----

    private static Entity Panel(string name, string button, Component target, string operation) =>
        Panel(name, 460, operation, Kit.Button(operation, button, Accent.Ember, 420).OnClick(target, operation));

    /// <summary>Hides the stage, so the game must stand still.</summary>
    private static Entity Panel(string name, float height, string escape, Entity answers)
    {
        var words = Kit.Words("", size: 36).Sized(720, 200).Aligned(TextAlign.Centre);
        var sheet = Kit.Panel("guide", 900, height).At(Spot.Middle).Holding(words.At(Spot.Top, 0, 70), answers.At(Spot.Bottom, 0, 54));
        return Kit.Popup(name, ScreenLayer.Guides, sheet, escape).With(PropKit.Heard("popup")).Hidden();
    }

    /// <summary>A strip of lit paper below the scrolls, which leaves the stage in view. It waits behind the abilities while they are dealt.</summary>
    private static Entity Slip(string name) =>
        Kit.LitSheet(name, 1060, 170, Accent.Jade).At(Spot.Top, 0, 190).With(new Group(), new ShownWhile { holds = static () => !IsCardNamed });

    /// <summary>For a moment the name of the ability that he has picked hangs where a slip is.</summary>
    private static bool IsCardNamed => GameplayUI.Instance?.UiPowerUpCanvas.GetDown<Group>() is { Alpha: > 0 };

    private static MapWords Words(Entity panel, string words) =>
        new() { label = panel.GetDown<Label>(withInactive: true)!, words = words };

    /// <summary>A stone by the way, before which something is explained.</summary>
    private static Entity Stele(string name, Component guide) => Zone(name, guide).Holding(PropKit.Picture("stele"));

    private static Entity Zone(string name, Component guide) => ThingKit.Zone(name, 1.2f, 4, guide);

    // ---- guides ----

    /// <summary>Time stands still until the player has read it.</summary>
    private static Entity Lesson()
    {
        // Whoever knows it already isn't kept: he may go on as soon as the button has appeared.
        var guide = new GuideTrigger { timeFreeze = 0.6f };
        var panel = Panel("Lesson", "Continue", guide, nameof(GuideTrigger.Resume));
        guide.ShowObj = [panel];
        guide.HideObj = [panel];
        return Stele("lesson", guide).With(Words(panel, "Jump from wall to wall: hold on, and jump again.")).Holding(panel);
    }

    /// <summary>Like a lesson, but it comes again on every visit.</summary>
    private static Entity Pause()
    {
        var pause = new TriggerPause();
        pause.panel = Panel("Pause", "Continue", pause, nameof(TriggerPause.UnPauseGame));
        return PropKit.Zone("pause", pause, Words(pause.panel, "Take a breath. The next part needs a steady hand.")).Holding(pause.panel);
    }

    /// <summary>The game goes on behind it.</summary>
    private static Entity Scroll()
    {
        const string read = nameof(Duskfable.Game.Guid.OnPress_IE);
        var guid = new Duskfable.Game.Guid();
        // It may stay for long, so it lies beside the gauge of the cold.
        var slip = Slip("guide").At(Spot.Top, 136, 190).Holding(
            Kit.Words("", Palette.Ink, 32).Sized(620, 90).Aligned(TextAlign.Left).At(Spot.Left, 80),
            Kit.Button(read, "Got it", Accent.Ember, 280, 84, textSize: 36).OnClick(guid, read).At(Spot.Right, 50)
                .Holding(Kit.KeyCap("Enter").At(Spot.Bottom, 0, -34)));
        guid.guid = Kit.Screen("Guide", ScreenLayer.Track, slip).WithKeys(read).With(PropKit.Heard("popup")).Hidden();
        // The zone is gone once it has acted; what it has opened stays.
        var guide = new HuongDan { guid = guid.guid };
        return new Entity("guide").With(guid, Words(guid.guid, "Shrines bring you back when you fall."), new MapGuide { guide = guide })
            .Holding(PropKit.Picture("stele"), Zone("zone", guide), guid.guid);
    }

    /// <summary>Types its lines after the message "ReadTextInventory"; each waits for "SetNextTextFinger".</summary>
    private static Entity Lines()
    {
        var text = Kit.Words("", Palette.Ink, 32).Sized(900, 90).Aligned(TextAlign.Left);
        var guide = new TutorialTextManager
        {
            textTutorialShow = text.Need<Label>(),
            inventoryText = ["Somebody's left a wisp here. Follow it!", "Well done! The way is open."],
        };
        guide.textPanel = Slip("lines").Holding(text.At(Spot.Middle)).Hidden()
            .With(new Button()).OnClick(guide, nameof(TutorialTextManager.NextTextButton));
        return new Entity("lines").With(guide).Holding(Kit.Screen("Lines", ScreenLayer.Track, guide.textPanel));
    }

    private static Entity Dungeon()
    {
        const string begin = nameof(DungeonInstruction.CloseInstruction);
        const string never = nameof(DungeonInstruction.DontShowAgainButton);
        var guide = new DungeonInstruction();
        guide.instructionPanel = Panel("Dungeon guide", 560, begin, Kit.Column(28,
            Kit.Button(begin, "Begin", Accent.Ember, 460).OnClick(guide, begin),
            Kit.Button(never, "Don't show again", Accent.Quiet, 460, 84).OnClick(guide, never)));
        return new Entity("dungeon guide").Holding(guide.instructionPanel)
            .With(guide, Words(guide.instructionPanel, "Every enemy you beat drops gold. Get as much as you can before the time is up."));
    }

    /// <summary>
    /// Belongs in the first stage: it points at the ring of experience, and at the level-up button. The words stand on paper, which comes
    /// and goes with the finger and the button.
    /// </summary>
    private static Entity FirstLevels()
    {
        const string levelUp = nameof(HuongDanManDau.LevelUpButtonHuongDan);
        var guide = new HuongDanManDau();
        var first = Kit.Heading("", Palette.Moon).Sized(440, 100).Aligned(TextAlign.Left).Hidden();
        var second = Kit.Heading("", Palette.Moon).Hidden();
        (guide.textHuongDan, guide.textHuongDan2) = (first.Need<Label>(), second.Need<Label>());
        (guide.textHuongDan.FontSize, guide.textHuongDan2.FontSize) = (34, 38);

        guide.ngonTay = Kit.Box("finger", 610, 150).Hidden().With(new Group(), new ShownWhile { holds = static () => true })
            .Holding(Kit.Panel("paper", 500, 136).At(Spot.Left, 110, -12), Kit.Picture("things/finger", 90).At(Spot.TopLeft));
        // It covers the level-up button itself, which would deal the cards behind it.
        guide.levelUpButtonHuongDan = Kit.Popup("Level up", ScreenLayer.Guides, Kit.Panel("paper", 860, 300).At(Spot.Middle, 0, 30).Holding(
            second.At(Spot.Top, 0, 64), Kit.Button(levelUp, "Level Up", Accent.Gold, 420).OnClick(guide, levelUp).At(Spot.Bottom, 0, 46)), levelUp).Hidden();
        return new Entity("first levels").With(guide).Holding(
            Kit.Screen("First levels", ScreenLayer.Track, guide.ngonTay.At(Spot.TopLeft, 100, 216), first.At(Spot.TopLeft, 242, 256)), guide.levelUpButtonHuongDan);
    }

    /// <summary>Three lives that go out one by one, for a place that counts its own; it answers "LifeDown".</summary>
    private static Entity Lives()
    {
        var lives = new Life { Life1 = Kit.Picture("screens/life", 64), Life2 = Kit.Picture("screens/life", 64), Life3 = Kit.Picture("screens/life", 64) };
        var row = Kit.Row(10, lives.Life1, lives.Life2, lives.Life3).At(Spot.Top, 0, 190);
        return new Entity("lives").With(lives).Holding(Kit.Screen("Lives", ScreenLayer.Track, row));
    }
}

using Duskfable.Content.Screens;

namespace Duskfable.Content;

/// <summary>What teaches the player inside a stage.</summary>
internal static class Guides
{
    private const int Order = 36;

    public static void Register()
    {
        Prefabs.Register("guides/lesson", Lesson);
        Prefabs.Register("guides/scroll", Scroll);
        Prefabs.Register("guides/pause", Pause);
        Prefabs.Register("guides/passed", () => Things.Zone("passed", new TriggerGuild()));
        Prefabs.Register("guides/lines", Lines);
        Prefabs.Register("guides/dungeon", Dungeon);
        Prefabs.Register("guides/first-levels", FirstLevels);
    }

    /// <summary>A panel whose words a map may set ("words").</summary>
    private static Entity Panel(string name, string button, Component target, string operation) =>
        Kit.Popup(name, Order, Kit.Panel("guide", 900, 460).At(Spot.Middle).Holding(
            Kit.Words("", size: 36).Sized(720, 200).Aligned(TextAlign.Centre).At(Spot.Top, 0, 70).Named("words"),
            Kit.Button(operation, button, Accent.Ember, 420).At(Spot.Bottom, 0, 56).OnClick(target, operation)), escape: operation).With(Things.Heard("popup")).Hidden();

    /// <summary>A strip of lit paper below the scrolls.</summary>
    private static Entity Slip(string name) => Kit.LitSheet(name, 1060, 170, Accent.Jade).At(Spot.Top, 0, 190);

    private static GuideWords Words(Entity panel, string words) => new() { label = panel.GetAllDown<Label>(withInactive: true)[0], words = words };

    /// <summary>Time stands still until the player has read it.</summary>
    private static Entity Lesson()
    {
        var guide = new GuideTrigger();
        var panel = Panel("Lesson", "Go on", guide, nameof(GuideTrigger.Resume));
        (guide.ShowObj, guide.HideObj) = ([panel], [panel]);
        return new Entity("lesson") { Layer = GameLayers.Zone }.With(Pieces.Reach(1.2f, 4), guide, Words(panel, "Jump from wall to wall: hold on, and jump again."))
            .Holding(Things.Picture("stele"), panel);
    }

    /// <summary>Like a lesson, but it comes again on every visit.</summary>
    private static Entity Pause()
    {
        var pause = new TriggerPause();
        pause.panel = Panel("Pause", "Go on", pause, nameof(TriggerPause.UnPauseGame));
        return Things.Zone("pause", pause, Words(pause.panel, "Take a breath. What comes now wants a steady hand.")).Holding(pause.panel);
    }

    /// <summary>The game goes on behind it, so it leaves the stage in view.</summary>
    private static Entity Scroll()
    {
        const string read = nameof(Duskfable.Game.Guid.OnPress_IE);
        var guid = new Duskfable.Game.Guid();
        var panel = Kit.Screen("Guide", Order, Slip("guide").Holding(
            Kit.Words("", Palette.Ink, 32).Sized(620, 90).Aligned(TextAlign.Left).At(Spot.Left, 80),
            Kit.Button(read, "Understood", Accent.Ember, 280, 84, textSize: 36).At(Spot.Right, 50).OnClick(guid, read))).WithKeys(read).With(Things.Heard("popup")).Hidden();
        guid.guid = panel;
        // The trigger is gone once it has acted; what it has opened stays.
        var trigger = new Entity("trigger") { Layer = GameLayers.Zone }.With(Pieces.Reach(1.2f, 4), new HuongDan { guid = panel });
        return new Entity("guide").With(guid, Words(panel, "Lanterns bring you back when you fall.")).Holding(Things.Picture("stele"), trigger, panel);
    }

    /// <summary>Types its lines after the message "ReadTextInventory"; each waits for "SetNextTextFinger".</summary>
    private static Entity Lines()
    {
        var text = Kit.Words("", Palette.Ink, 32).Sized(900, 90).Aligned(TextAlign.Left);
        var guide = new TutorialTextManager { inventoryText = ["Somebody left a wisp here. Follow it.", "Well done. The way lies open."], textTutorialShow = text.Need<Label>() };
        guide.textPanel = Slip("lines").With(new Button()).OnClick(guide, nameof(TutorialTextManager.NextTextButton)).Holding(text.At(Spot.Middle)).Hidden();
        return new Entity("lines").With(guide).Holding(Kit.Screen("Lines", Order, guide.textPanel).WithKeys("lines"));
    }

    private static Entity Dungeon()
    {
        var guide = new DungeonInstruction();
        guide.instructionPanel = Kit.Popup("Dungeon guide", Order, Kit.Panel("guide", 900, 560).At(Spot.Middle).Holding(
            Kit.Words("", size: 36).Sized(720, 200).Aligned(TextAlign.Centre).At(Spot.Top, 0, 70),
            Kit.Column(18, Kit.Button("CloseInstruction", "Begin", Accent.Ember, 460).OnClick(guide, nameof(DungeonInstruction.CloseInstruction)),
                Kit.Button("DontShowAgainButton", "Do not show again", Accent.Quiet, 460, 84).OnClick(guide, nameof(DungeonInstruction.DontShowAgainButton))).At(Spot.Bottom, 0, 50)), escape: "CloseInstruction").With(Things.Heard("popup")).Hidden();
        return new Entity("dungeon guide").With(guide, Words(guide.instructionPanel, "Every enemy that you beat leaves gold. The clock decides when it ends.")).Holding(guide.instructionPanel);
    }

    /// <summary>Belongs in the first stage: it points at the ring of experience, and at the level-up button.</summary>
    private static Entity FirstLevels()
    {
        const string levelUp = nameof(HuongDanManDau.LevelUpButtonHuongDan);
        var guide = new HuongDanManDau();
        // Words stand on paper, which comes and goes with the finger and the button.
        var finger = Kit.Box("finger", 960, 130).At(Spot.TopLeft, 100, 216).Holding(Kit.Panel("paper", 850, 96).At(Spot.Left, 110, -12), Kit.Picture("things/finger", 90).At(Spot.TopLeft)).Hidden();
        var button = Kit.Panel("level up", 860, 300).At(Spot.Middle, 0, 30)
            .Holding(Kit.Button(levelUp, "Level up", Accent.Gold, 420).At(Spot.Bottom, 0, 46).OnClick(guide, levelUp)).Hidden();
        var (first, second) = (Kit.Heading("", Palette.Moon).At(Spot.TopLeft, 250, 262).Hidden(), Kit.Heading("", Palette.Moon).At(Spot.Middle, 0, 100).Hidden());
        (first.Need<Label>().FontSize, second.Need<Label>().FontSize) = (34, 38);
        (guide.ngonTay, guide.textHuongDan, guide.textHuongDan2, guide.levelUpButtonHuongDan) = (finger, first.Need<Label>(), second.Need<Label>(), button);
        return new Entity("first levels").With(guide).Holding(Kit.Screen("First levels", Order, finger, button, first, second).WithKeys(levelUp));
    }
}

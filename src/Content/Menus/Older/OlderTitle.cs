using Duskfable.Game.Older;

namespace Duskfable.Content;

/// <summary>The older title: the name comes down on its threads, and then the tale can begin.</summary>
public static class OlderTitle
{
    public const string Name = "older-title";

    private const float Drop = 520;
    private const float DropSeconds = 0.9f;
    /// <summary>So far to the left of the middle that no letter stands before the moon.</summary>
    private const float Left = 310;

    public static void Build()
    {
        Scene.Add(new Entity("Camera") { Transform = { Position = new Vector3(0, 8.5f, -10) } }.With(new Camera()));
        Scene.Add(SoundBoards.Interface());
        Scene.Add(new Entity("Picture").Holding(
            Scenery.Sheet("sky", 50), Scenery.Sheet("layer-1-mountains", 40), Scenery.Sheet("layer-2-terraces", 30), Scenery.Sheet("layer-3-bamboo-back", 25),
            Scenery.Ground(), Scenery.Piece("lantern", -9, Scenery.Floor, 11), Scenery.Piece("gate", -3.2f, Scenery.Floor, 12),
            Scenery.Piece("lantern", 7, Scenery.Floor, 11),
            Scenery.Figure("hero", 0.6f), Scenery.Petals(), Scenery.Sheet("layer-5-near", -5)));

        var theme = new AudioSource { Clip = AudioClip.Get("title"), Loop = true };
        var title = new FirstScene { theme = theme };
        var leave = new Quit();
        var question = Question();
        leave.ratePanel = question.GetDown<PaperPanel>(withInactive: true)!;
        Scene.Add(Kit.Screen("OlderTitle", ScreenLayer.Pages,
            Logo(title),
            Kit.Box("place").Filling().With(new PlayButtonRatioFix()).Holding(
                Kit.Button("Begin", "Begin", Accent.Ember, 440, 124, textSize: 60).At(Spot.Bottom, 0, 32).OnClick(title, nameof(FirstScene.Play))),
            Kit.SignButton("Leave", "close").At(Spot.TopRight, 48, 48).OnClick(leave, nameof(Quit.Leave)))
            .With(title, theme, leave).WithKeys(escape: "Leave", first: "Begin", inPlay: true));
        Scene.Add(question);
    }

    /// <summary>The logo, which hangs above the screen at first.</summary>
    private static Entity Logo(FirstScene title)
    {
        var bell = new AudioSource { Clip = AudioClip.Get("bell") };
        var rings = new PlayAudioSource { sound = bell };
        var fall = new Tween { from = Drop, to = 0, duration = DropSeconds, ease = Ease.OutBack, playOnStart = true };
        var name = Kit.Title("Duskfable").FontSize(196);
        var logo = Kit.Box("logo", 900, 240, Thread().At(Spot.Top, -320, -240), Thread().At(Spot.Top, 320, -240), name.At(Spot.Middle))
            .At(Spot.Top, -Left, 130 - Drop);
        fall.Updated.Add(way => logo.Rect().AnchoredPosition = new Vector2(-Left, way - 130));
        fall.Completed.Bind(title, nameof(FirstScene.Ready));
        fall.Completed.Bind(rings, nameof(PlayAudioSource.PlayAudio));
        return logo.With(bell, rings, fall, new IPadRatio());
    }

    private static Entity Thread() => Kit.Box("thread", 2, 290).With(new Image { Colour = new Color(Palette.Moon, 0.55f) });

    private static Entity Question()
    {
        var later = new RateLater();
        var no = new RateNo();
        var ok = new RateOk();
        var sheet = Kit.LitSheet("RatePanel", 1060, 400, Accent.Gold).At(Spot.Middle).Holding(
            Kit.NameText("Did you like the tale so far?", Palette.Ink).At(Spot.Top, 0, 56),
            Kit.Words("You can say so in the store. Either way the game ends now.", Palette.Dusk, 30).At(Spot.Top, 0, 146),
            Kit.Row(20,
                Kit.Button("Later", "Later", Accent.Quiet, 310).OnClick(later, nameof(RateAnswer.Answer)),
                Kit.Button("No", "No", Accent.Quiet, 310).OnClick(no, nameof(RateAnswer.Answer)),
                Kit.Button("Yes", "Yes", Accent.Gold, 310).OnClick(ok, nameof(RateAnswer.Answer))).At(Spot.Bottom, 0, 50)).With(later, no, ok);
        return Kit.Popup("RateCanvas", ScreenLayer.Popups, sheet, escape: "Later", first: "Yes").Hidden();
    }
}

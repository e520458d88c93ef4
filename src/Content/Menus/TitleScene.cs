namespace Duskfable.Content;

/// <summary>The first thing a player sees: the hero before the gate at dusk, while the services wake behind the picture.</summary>
public static class TitleScene
{
    public const string Name = "title";

    public static void Build()
    {
        Scene.Add(new Entity("Camera") { Transform = { Position = new Vector3(0, 8.5f, -10) } }.With(new Camera()));
        Scene.Add(Picture());
        Scene.Add(SoundBoards.Interface("title"));

        // Whoever comes back from the end of the tale has a save that runs.
        var kept = CloudSaving.Instance;
        var saving = kept ?? new CloudSaving();
        Scene.Add(Controls(saving));
        Scene.Add(LoadingScreen());
        Scene.Add(LightsUp.Build());
        if (kept is null)
            Scene.Add(new Entity("CloudSaving").With(saving));
        else
            kept.ShowStartButtons();
        KeptManagers.PlaceFirst();
        Scene.Add(Asking.Consent());
        Scene.Add(new Entity("Account").With(new FirebaseAuthController(), new InGameMailManager()));
        Scene.Add(new Entity("Analytics").With(new FirebaseController()));
    }

    // ---- what there is to press ----

    private static Entity Controls(CloudSaving saving)
    {
        var confirm = NewGame(saving, out var question);
        saving.taptoplay = Kit.Button("TapToPlay", "Play", Accent.Ember, 440, 124, textSize: 60).At(Spot.BottomLeft, 150, 342)
            .OnClick(saving, nameof(CloudSaving.TapToPlayButton)).Hidden();
        saving.buttonLogin = Kit.Button("LogIn", "Try again", Accent.Ember, 440, 124, textSize: 52).At(Spot.BottomLeft, 150, 342)
            .OnClick(saving, nameof(CloudSaving.LogInButton)).Hidden()
            .Holding(Kit.Strip(Kit.Words("The village isn't answering. Is this device online?")).At(Spot.BottomLeft, 0, -74));
        saving.resetPlayer = Kit.Button("ResetPlayer", "New game", Accent.Quiet, 270, 88, textSize: 36).At(Spot.BottomLeft, 150, 232)
            .OnClick(question, nameof(NewGameSheet.Ask)).With(question).Hidden();
        var shuriken = Kit.Picture("icons/shuriken", 72).With(new AutoRotator { RotationSpeed = -300 });
        saving.spinner = Kit.Row(24, shuriken, Kit.Strip(Kit.Words("Loading ...."))).At(Spot.BottomLeft, 156, 368).Hidden();

        return new Entity("Title").Holding(
            Kit.Screen("TitleCanvas", ScreenLayer.Pages,
                Thread().At(Spot.TopLeft, 236, 0), Thread().At(Spot.TopLeft, 876, 0),
                Logo().At(Spot.TopLeft, 150, 160),
                Kit.Strip(Kit.Overline("A tale of paper and moonlight", Palette.Cream)).At(Spot.TopLeft, 158, 366),
                saving.spinner, saving.taptoplay, saving.buttonLogin, saving.resetPlayer,
                Kit.KeyRow().At(Spot.BottomLeft, 156, 44),
                Kit.Words($"Version {App.Version}", Palette.Mist, 22).At(Spot.BottomRight, 48, 30)).WithKeys(inPlay: true),
            confirm);
    }

    /// <summary>A screen for builds without a start button: switched on, it waits for the save and goes on by itself.</summary>
    private static Entity LoadingScreen()
    {
        var words = Kit.Heading("Loading ....").At(Spot.Bottom, 0, 150);
        var bar = Kit.Bar("LoadBar", "energy", 900).At(Spot.Bottom, 0, 90).Hidden();
        return Kit.Screen("LoadingScreen", ScreenLayer.Loading, words, bar).With(new LoadingScreenManager
        {
            resultLoginText = words.Need<Label>(),
            loadBar = bar,
            loadingFill = bar.Need<PaperBar>().filled,
        }).Hidden();
    }

    /// <summary>The name hangs from the rigging, as everything does that is not on the ground.</summary>
    private static Entity Thread() => Kit.Box("thread", 2, 204).With(new Image { Colour = new Color(Palette.Moon, 0.55f) });

    private static Entity Logo()
    {
        var logo = Kit.Title("Duskfable");
        logo.Need<Label>().FontSize = 196;
        return logo;
    }

    /// <summary>Asks again, so that nobody loses a game by one careless tap.</summary>
    private static Entity NewGame(CloudSaving saving, out NewGameSheet question)
    {
        question = new NewGameSheet();
        var panel = Kit.LitSheet("ResetPanel", 860, 470).At(Spot.Middle);
        var confirm = Kit.Popup("ResetCanvas", ScreenLayer.Popups, panel, escape: "KeepPlaying");
        var paper = question.paper = panel.Need<PaperPanel>();
        panel.Holding(
            Kit.NameText("Start a new game?", Palette.Ink).At(Spot.Top, 0, 50),
            Kit.Words("", Palette.Dusk, 30).Sized(700, 130).Aligned(TextAlign.Centre).Into(out question.words).At(Spot.Top, 0, 134),
            Kit.Button("KeepPlaying", "Keep my game", Accent.Quiet, 360).At(Spot.BottomLeft, 50, 54)
                .OnClick(paper, nameof(PaperPanel.Close)),
            Kit.Button("BeginAnew", "Start again", Accent.Red, 360).At(Spot.BottomRight, 50, 54)
                .OnClick(saving, nameof(CloudSaving.ResetPlayer)).OnClick(paper, nameof(PaperPanel.Close)));
        return confirm.Hidden();
    }

    // ---- the picture ----

    private static Entity Picture() => new Entity("Picture").Holding(
        Scenery.Sheet("sky", 50),
        Scenery.Sheet("layer-1-mountains", 40),
        Scenery.Sheet("layer-2-terraces", 30),
        Scenery.Sheet("layer-3-bamboo-back", 25),
        Scenery.Sheet("layer-4-bamboo-front", 20),
        Scenery.Piece("lantern-glow", 3.6f, Scenery.Floor + 2.8f, 15),
        Scenery.Piece("gate", 9.2f, Scenery.Floor, 12),
        Scenery.Piece("lantern", 4.4f, Scenery.Floor, 11),
        Scenery.Piece("lantern", 13.8f, Scenery.Floor, 11),
        Scenery.Ground(),
        Scenery.Piece("grass-1", 1.2f, Scenery.Floor, 8),
        Scenery.Piece("grass-3", 11.8f, Scenery.Floor, 8),
        Scenery.Piece("grass-2", -9.5f, Scenery.Floor, 8),
        Scenery.Figure("hero", 6.8f, looksLeft: true),
        Scenery.Petals(),
        Scenery.Sheet("layer-5-near", -5));
}

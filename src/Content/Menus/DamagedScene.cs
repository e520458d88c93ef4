namespace Duskfable.Content;

/// <summary>A file of the game is damaged: a sheet names it in place of a scene that can't be shown, and the game ends.</summary>
public static class DamagedScene
{
    public const string Name = "damaged";

    private static string _words = "";

    /// <summary>The game can't even begin: this scene is to tell why.</summary>
    public static string Because(Exception damage)
    {
        while (damage is TypeInitializationException { InnerException: { } cause })
            damage = cause;
        // What stands behind this repeats it for programs.
        _words = damage.Message.Split(" Path: ")[0];
        return Name;
    }

    /// <summary>Somebody was on the way to a scene. The one behind him may be in the dark already, so the sheet lies over all of it.</summary>
    public static void Show(Exception damage)
    {
        Because(damage);
        Scene.Add(Sheet());
    }

    public static void Build()
    {
        Scene.Add(new Entity("Camera").With(new Camera()));
        Scene.Add(Sheet());
    }

    private static Entity Sheet()
    {
        var close = Kit.Button("Close", "Close", Accent.Ember, 360);
        close.Need<Button>().Clicked.Add(App.Quit);
        return Kit.Screen("Damaged", ScreenLayer.Leaving,
            Kit.Box("night").Filling().With(new Image { Colour = Palette.Backdrop, CatchesTouches = true }),
            Kit.LitSheet("sheet", 1060, 540).At(Spot.Middle).Holding(
                Kit.NameText("A file is damaged", Palette.Ink).At(Spot.Top, 0, 50),
                Kit.Words("Please install the game again. Your save stays.", Palette.Dusk, 30).At(Spot.Top, 0, 130),
                Kit.Words(_words, Palette.Ink, 26).Sized(900, 200).Aligned(TextAlign.Centre).At(Spot.Top, 0, 190),
                close.At(Spot.Bottom, 0, 54))).WithKeys(escape: "Close");
    }
}

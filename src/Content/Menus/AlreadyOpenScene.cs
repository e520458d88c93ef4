namespace Duskfable.Content;

/// <summary>A second start of the game says so and ends: two at once would overwrite each other's save.</summary>
public static class AlreadyOpenScene
{
    public const string Name = "already open";

    public static void Build()
    {
        var close = Kit.Button("Close", "Close", Accent.Ember, 360);
        close.Need<Button>().Clicked.Add(App.Quit);
        Scene.Add(new Entity("Camera").With(new Camera()));
        Scene.Add(Kit.Screen("AlreadyOpen", ScreenLayer.Pages,
            Kit.Box("night").Filling().With(new Image { Colour = Palette.Backdrop }),
            Kit.LitSheet("sheet", 860, 430).At(Spot.Middle).Holding(
                Kit.NameText("The tale is already open", Palette.Ink).At(Spot.Top, 0, 50),
                Kit.Words("The game is open in another window. Two at once would overwrite each other's save.", Palette.Dusk, 30)
                    .Sized(700, 90).Aligned(TextAlign.Centre).At(Spot.Top, 0, 134),
                close.At(Spot.Bottom, 0, 54))).WithKeys(escape: "Close"));
    }
}

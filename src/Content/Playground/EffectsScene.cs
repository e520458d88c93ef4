namespace Duskfable.Content;

/// <summary>Every effect and every sound of a stage in a list: press a name to see and hear it.</summary>
public static class EffectsScene
{
    public const string Name = "effects";

    public static void Build()
    {
        var show = PlaceStage();
        PlaceList(show);
        show.Toggle();
    }

    /// <summary>A button that opens the list; effects appear where the target is.</summary>
    public static void PlaceList(Transform target) => PlaceList(PlaceShow(target));

    internal static EffectsShow PlaceStage()
    {
        Scene.Add(new Entity("Camera") { Transform = { Position = new Vector3(0, 8.5f, -10) } }.With(new Camera(), new CameraRig()));
        Scene.Add(new Entity("Picture").Holding(Scenery.Sheet("sky", 50), Scenery.Sheet("layer-2-terraces", 30), Scenery.Ground()));
        foreach (var part in StageServices.Build())
            Scene.Add(part);

        var target = Scene.Add(new Entity("Target") { Transform = { Position = new Vector3(-2, 7, 0) } });
        return PlaceShow(target.Transform);
    }

    private static EffectsShow PlaceShow(Transform target) =>
        Scene.Add(new Entity("Show").With(new AudioSource(), new EffectsShow { target = target }.Fill())).Need<EffectsShow>();

    private static void PlaceList(EffectsShow show)
    {
        var names = Kit.Column(10);
        var board = "";
        for (var i = 0; i < show.Operations.Count; i++)
        {
            var operation = show.Operations[i];
            if (operation.Board != board)
            {
                board = operation.Board;
                names.Holding(Kit.Overline(board));
            }
            names.Holding(Kit.Button(operation.Board + "." + operation.Name, operation.Name, Accent.Quiet, 420, 64, textSize: 28)
                .OnClick(show, nameof(EffectsShow.Play), i));
        }

        show.panel = Kit.Panel("EffectsPanel", 520, 880).At(Spot.TopRight, 170, 150).Hidden()
            .Holding(Kit.Scroll("Effects", 470, 820, names).At(Spot.Middle));
        Scene.Add(Kit.Screen("EffectsCanvas", ScreenLayer.Hud,
            Kit.SignButton("ShowEffects", "book").At(Spot.TopRight, 40, 150).OnClick(show, nameof(EffectsShow.Toggle)), show.panel));
    }
}

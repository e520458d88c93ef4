namespace Duskfable.Content;

/// <summary>What bars the end of a boss's hall: strips of paper that hang from above the view, and are drawn up when he has fallen.</summary>
internal static class HallEnd
{
    /// <summary>So far over the floor they hang, where nobody sees it, and up to there they bar the way.</summary>
    private const float Above = 30;
    /// <summary>The height of their lowest part, which is drawn apart.</summary>
    private const float Hem = 3;
    /// <summary>In degrees about where it hangs.</summary>
    private const float Sway = 0.3f;
    /// <summary>So far behind the middle of the barrier: whoever stands at its face hides little of them.</summary>
    private const float Behind = 0.4f;

    private static readonly Vector2 Hangs = new(Behind, Above), Dips = new(Behind, Above - 0.2f), Raised = new(Behind, Above + 20);

    private static readonly AnimatorController Moves = new AnimatorController("hall end")
    {
        Clips =
        [
            new Clip("hang", 5, ClipTrack.Turn("strips", new(0, -Sway), new(2.5f, Sway, Ease.InOut), new(5, -Sway, Ease.InOut))) { Loop = true },
            new Clip("open", 0.95f, ClipTrack.Solid("", new ClipKey<bool>(0, false)), ClipTrack.Active("strips", new(0, true), new(0.95f, false)),
                ClipTrack.Move("strips", new(0, Hangs), new(0.15f, Dips, Ease.Out), new(0.95f, Raised, Ease.In)))
            {
                Events = [new(0.1f, nameof(Noises.Make), "shoji")],
            },
        ],
    }.Hold("Open", "open").Loop("hang");

    public static Entity Build(float x, float floor)
    {
        var hem = ThingKit.Picture("drape-hem", 0, Hem - Above);
        var drape = ThingKit.Picture("drape");
        var picture = drape.Need<SpriteRenderer>();
        picture.Size = new Vector2(picture.Sprite!.Size.X, Above - Hem);
        picture.Colour = hem.Need<SpriteRenderer>().Colour = Skin.Air;
        return ThingKit.Barrier(1, Above, x, floor).With(new Animator(Moves), new Noises())
            .Holding(ThingKit.Place("strips", Hangs.X, Hangs.Y).Holding(drape, hem));
    }
}

namespace Duskfable.Content;

/// <summary>The theatre's curtain over everything. Its two halves gather at the sides when it opens.</summary>
internal static class Curtain
{
    private const float OpenSeconds = 1.1f;
    private const float CloseSeconds = 0.8f;
    private const float Rest = 0.25f;

    private static readonly Vector2 Closed = Vector2.One, Open = new(0, 1);

    /// <summary>
    /// A screen whose animator opens it at "FadeIn" and closes it at "Hit". Near the end of the opening, the event is sent, with its
    /// constant if it has one.
    /// </summary>
    public static Entity Build(string name, ScreenLayer layer, (string Name, object? Constant) opened, params ReadOnlySpan<Component> components)
    {
        var moves = new AnimatorController("curtain")
        {
            Clips =
            [
                new Clip("open", OpenSeconds, Halves(new(0, Closed), new(Rest, Closed), new(OpenSeconds, Open, Ease.InOut)))
                    { Events = [new(OpenSeconds - 0.02f, opened.Name, opened.Constant)] },
                new Clip("close", CloseSeconds, Halves(new(0, Open), new(CloseSeconds, Closed, Ease.Out))),
            ],
        }.Hold("FadeIn", "open").Hold("Hit", "close");
        return Kit.Screen(name, layer, Half("left", 0), Half("right", 1)).With(components).With(new Animator(moves));
    }

    /// <summary>The same cloth, closed: for what lies between two scenes.</summary>
    public static Entity Cloth() => Kit.Box("cloth").Filling().Holding(Half("left", 0), Half("right", 1));

    private static ClipTrack[] Halves(params ClipKey<Vector2>[] keys) => [ClipTrack.Resize("left", keys), ClipTrack.Resize("right", keys)];

    /// <summary>Cloth over half of the screen and a little more, so that nothing shows between the hems.</summary>
    private static Entity Half(string name, float side)
    {
        var half = Kit.Box(name).Filling();
        var rect = half.Rect();
        (rect.AnchorMin, rect.AnchorMax) = (new Vector2(side / 2, 0), new Vector2((side + 1) / 2, 1));
        (rect.OffsetMin, rect.OffsetMax) = (new Vector2(-8 * side, 0), new Vector2(8 * (1 - side), 0));
        rect.Pivot = new Vector2(side, 0.5f);
        rect.AnchoredPosition = Vector2.Zero;
        var cloth = Kit.Box("cloth").Filling().With(new Image { Sprite = Kit.Sprite("screens/curtain") });
        // The right half is the left one, mirrored about its own middle.
        if (side == 1)
            cloth.Transform.Scale = new Vector3(-1, 1, 1);
        return half.Holding(cloth);
    }
}

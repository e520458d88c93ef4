namespace Duskfable.Game;

/// <summary>Beside a list that is longer than its window, a mark shows where in it the window is.</summary>
public class SeenPart : Component
{
    private const float Width = 6, Aside = 2;
    /// <summary>What is missing then is only the air round the list.</summary>
    private const float NearlyAll = 0.9f;

    public ScrollView list;
    public RectTransform mark;

    private (float From, float To) _shown;

    protected override void LateFrame()
    {
        var seen = list.Seen;
        if (seen == _shown)
            return;
        _shown = seen;
        mark.Entity.Active = seen.To - seen.From < NearlyAll;
        (mark.AnchorMin, mark.AnchorMax) = (new Vector2(1, 1 - seen.To), new Vector2(1, 1 - seen.From));
        (mark.OffsetMin, mark.OffsetMax) = (new Vector2(-Width - Aside, 0), new Vector2(-Aside, 0));
    }
}

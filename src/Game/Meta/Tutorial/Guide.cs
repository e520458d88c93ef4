namespace Duskfable.Game;

/// <summary>Darkness with a hole at the thing to press, brackets and a hand around it, and a sentence beside it.</summary>
public class Guide : Component
{
    private const float Room = 10;
    private const float TapWay = 14;
    private const float TapSeconds = 0.9f;
    private const float WordsAway = 130;
    private const float FadeSeconds = 0.25f;

    public RectTransform hole, hand, bubble;
    /// <summary>Left, right, above and below the hole.</summary>
    public RectTransform[] darks = [];
    public Label words;
    /// <summary>Darkness and words together: they fall over the page, and don't jump at the player.</summary>
    public Group group;

    private RectTransform _target;

    public void PointAt(RectTransform target, string sentence)
    {
        _target = target;
        words.Text = sentence;
        group.Alpha = 0;
        Place();
    }

    protected override void Frame()
    {
        group.Alpha = Math.Min(1, group.Alpha + Time.RealDelta / FadeSeconds);
        if (_target != null)
            Place();
    }

    private void Place()
    {
        var screen = (RectTransform)Transform;
        var half = Canvas.ScreenSize / 2;
        var centre = _target.CentreInWorld;
        var place = screen.PointFromWorld(centre);
        var size = _target.Size * (_target.WorldScale / screen.WorldScale).Flat() + new Vector2(2 * Room);
        var low = Vector2.Max(place - size / 2, -half);
        var high = Vector2.Min(place + size / 2, half);

        Fill(hole, low, high);
        Fill(darks[0], -half, new Vector2(low.X, half.Y));
        Fill(darks[1], new Vector2(high.X, -half.Y), half);
        Fill(darks[2], new Vector2(low.X, high.Y), new Vector2(high.X, half.Y));
        Fill(darks[3], new Vector2(low.X, -half.Y), new Vector2(high.X, low.Y));

        // The hand comes from the side where there is room, and the words stand behind it.
        var isLow = place.Y < 0;
        var tap = TapWay * MathF.Abs(MathF.Sin(Time.RealNow / TapSeconds * MathF.PI));
        hand.LocalAngles = new Vector3(0, 0, isLow ? 180 : 0);
        hand.AnchoredPosition = new Vector2(place.X, isLow ? high.Y + 40 + tap : low.Y - 40 - tap);
        var reach = half.X - bubble.Size.X / 2 - 48;
        bubble.AnchoredPosition = new Vector2(Math.Clamp(place.X, -reach, reach), isLow ? high.Y + WordsAway + 40 : low.Y - WordsAway - 40);
    }

    private static void Fill(RectTransform box, Vector2 low, Vector2 high)
    {
        box.AnchoredPosition = (low + high) / 2;
        box.Size = Vector2.Max(high - low, Vector2.Zero);
    }
}

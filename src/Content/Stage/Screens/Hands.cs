namespace Duskfable.Content;

/// <summary>
/// The controls for both ways of playing. Who touches has them large under his thumbs. Who uses keys has the road in sight: what only thumbs
/// need goes, and what cools down lies small beside the lives and names its key.
/// </summary>
internal sealed class Hands(MainEventsLog stage) : Component
{
    /// <summary>Seconds until the signs are there for whoever takes the keys. Thumbs have theirs at once.</summary>
    private const float Seconds = 0.2f;
    /// <summary>So long thumbs keep theirs after a touch: the other hand may be at the keys, or somebody else's.</summary>
    private const float SecondsForThumbs = 1.4f;
    private const float SignSize = 60, SignStep = 74, KeySize = 0.7f;
    /// <summary>Where the signs begin behind three lives, from the upper left, and how much further behind each life more.</summary>
    private static readonly Vector2 Beside = new(428, 114);
    private const float LifeWidth = 56;
    private const int UsualLives = 3;

    private readonly List<Group> _thumbs = [];
    private readonly List<Skill> _skills = [];
    private readonly Group _signs = new();
    private float _shown = 1, _touched = float.NegativeInfinity;
    private bool _byKeys, _clicksSigns;
    private int _lives;

    /// <summary>Only thumbs need it.</summary>
    public Entity ForThumbs(Entity control)
    {
        var group = new Group();
        _thumbs.Add(group);
        return control.With(group);
    }

    /// <summary>A skill under the right thumb, so far from the lower right corner; and in which place of the signs it is.</summary>
    public Entity ForBoth(Entity control, float x, float y, string key, int place)
    {
        var size = control.Rect().Size.X;
        var cap = Kit.KeyCap(key).At(Spot.Bottom, 0, -0.24f * size);
        cap.Transform.Scale = new Vector3(KeySize * size / SignSize);
        // The control itself jumps a little when it is ready again.
        var seat = Kit.Box(control.Name, size, size, control.At(Spot.Middle), cap);
        _skills.Add(new Skill(seat, cap, new Vector2(x, y), SignSize / size, place));
        return seat;
    }

    /// <summary>What holds all skills.</summary>
    public Entity Fading(Entity skills) => skills.With(_signs);

    protected override void Started()
    {
        _byKeys = Input.ByKeys;
        Place();
    }

    protected override void Frame()
    {
        // The mouse may click a sign. Wherever else the picture is touched, the large ones come.
        for (var i = 0; i < Input.PointerCount; i++)
        {
            if (Input.PointerPressed(i))
                _clicksSigns = _byKeys && IsOnSigns(Canvas.FromScreen(Input.Pointer(i)));
            if (Input.PointerHeld(i))
                _touched = Time.RealNow;
        }
        var byKeys = _clicksSigns || Input.ByKeys && Time.RealNow - _touched > SecondsForThumbs;
        if (byKeys != _byKeys || stage.Life != _lives)
        {
            _shown = byKeys == _byKeys ? _shown : 0;
            _byKeys = byKeys;
            Place();
        }
        if (_shown < 1)
            Show(Math.Min(_shown + Time.Delta / Seconds, 1));
    }

    private void Place()
    {
        _lives = stage.Life;
        foreach (var skill in _skills)
        {
            if (_byKeys)
                skill.Seat.At(Spot.TopLeft, SignsBegin + skill.Place * SignStep, Beside.Y);
            else
                skill.Seat.At(Spot.BottomRight, skill.Corner.X, skill.Corner.Y);
            skill.Seat.Transform.Scale = new Vector3(_byKeys ? skill.Small : 1);
            skill.Key.Active = _byKeys;
        }
        Show(_byKeys ? _shown : 1);
    }

    private void Show(float shown)
    {
        _shown = shown;
        _signs.Alpha = shown;
        foreach (var group in _thumbs)
            group.Alpha = _byKeys ? 1 - shown : 1;
    }

    private float SignsBegin => Beside.X + LifeWidth * Math.Max(0, _lives - UsualLives);

    private bool IsOnSigns(Vector2 point)
    {
        var place = new Vector2(point.X - SignsBegin, Canvas.ScreenSize.Y - point.Y - Beside.Y);
        return place is { X: > 0 and < 3 * SignStep, Y: > 0 and < SignStep };
    }

    private sealed record Skill(Entity Seat, Entity Key, Vector2 Corner, float Small, int Place);
}

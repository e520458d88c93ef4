namespace Duskfable.Game;

/// <summary>
/// A number or a word that jumps out above a head, leaves the fighters at once and fades. In the world it keeps its place while the camera
/// goes on. All can be read beside each other.
/// </summary>
public class DamageNumber : Component
{
    private const float JumpSeconds = 0.07f;
    private const float SettleSeconds = 0.14f;
    private const float FadeSeconds = 0.18f;
    /// <summary>Pixels a second, the same for all: so they stay as far apart as they began.</summary>
    private const float Rise = 170;
    private const float Scatter = 24;
    /// <summary>From the middle of the bar over a head to the lower edge of a number, in pixels.</summary>
    private const float OverBar = 10;
    /// <summary>The width of a letter, and the height of a line, by the size of the font.</summary>
    private const float LetterWidth = 0.58f, LineHeight = 1.1f;

    public Label label, shadow;
    public Group group;
    /// <summary>A word before the number, or instead of it.</summary>
    public string word = "";
    public float seconds = 0.6f;
    /// <summary>Degrees; great hits lean.</summary>
    public float lean;

    private Vector3? _world;
    private Vector2 _from, _size;
    /// <summary>As of the last question who covers whom.</summary>
    private Vector2 _place;
    private float _age;

    private Vector2 Place => (_world is { } place ? Canvas.Over(place) : Vector2.Zero) + _from + new Vector2(0, Rise * _age);

    public void Show(RectTransform place, int? number, bool inWorld)
    {
        Transform.Attach(MainEventsLog.Instance.HealthBarCanvas.Transform, keepWorld: false);
        Transform.LocalAngles = new Vector3(0, 0, lean);
        var start = place.CentreInWorld;
        _world = inWorld && Camera.Main is { } camera ? camera.ToWorld(Canvas.ToScreen(start)) : null;
        _from = new Vector2(Rng.Float(-Scatter, Scatter), OverBar + LineHeight * label.FontSize / 2) + (_world is null ? start : Vector2.Zero);
        _age = 0;
        label.Text = shadow.Text = word + number;
        _size = new Vector2(LetterWidth * label.Text.Length, LineHeight) * label.FontSize;
    }

    /// <summary>Moves up to where it covers none of the others.</summary>
    public void KeepClearOf(List<DamageNumber> others)
    {
        // Once each: in a great fight there are many, and each may push it on to the next.
        foreach (var other in others)
            other._place = other.Place;
        _place = Place;
        for (var i = 0; i < others.Count; i++)
        {
            var way = _place - others[i]._place;
            var least = (_size + others[i]._size) / 2;
            if (MathF.Abs(way.X) >= least.X || MathF.Abs(way.Y) >= least.Y)
                continue;
            var rise = least.Y - way.Y + 1;
            _from.Y += rise;
            _place.Y += rise;
            i = -1; // it may cover one now that was asked before
        }
        Float();
    }

    protected override void LateFrame()
    {
        _age += Time.Delta;
        if (_age >= seconds)
            Pool.Despawn(Entity);
        else
            Float();
    }

    private void Float()
    {
        var rect = (RectTransform)Transform;
        rect.AnchorMin = rect.AnchorMax = Vector2.Zero;
        rect.AnchoredPosition = Place;
        var size = _age < JumpSeconds
            ? MathHelper.Lerp(0.6f, 1.25f, _age / JumpSeconds)
            : MathHelper.Lerp(1.25f, 1, Math.Min(1, (_age - JumpSeconds) / (SettleSeconds - JumpSeconds)));
        Transform.Scale = new Vector3(size, size, 1);
        group.Alpha = Math.Min(1, (seconds - _age) / FadeSeconds);
    }
}

namespace Duskfable.Game;

/// <summary>
/// A number or a word that jumps up, floats and fades. In the world it stays where it appeared while the camera goes on. Hits that come
/// almost together are one number.
/// </summary>
public class DamageNumber : Component
{
    private const float JumpSeconds = 0.07f;
    private const float SettleSeconds = 0.14f;
    private const float FadeSeconds = 0.18f;
    private const float JoinSeconds = 0.08f;
    private const float Rise = 56;
    private const float Scatter = 24;
    /// <summary>Words nearer to each other than this would be read as one.</summary>
    private const float WordWidth = 300;
    private const float WordHeight = 64;

    public Label label, shadow;
    public Group group;
    /// <summary>A word before the number, or instead of it.</summary>
    public string word = "";
    public float seconds = 0.6f;
    /// <summary>Degrees; great hits lean.</summary>
    public float lean;
    /// <summary>So far beside the place, for what comes together with words that stand there.</summary>
    public float aside;

    private RectTransform? _place;
    private Vector3? _world;
    private Vector2 _from;
    private float _age;
    private int? _number;

    /// <summary>It says something, and not only a number with its sign.</summary>
    public bool IsWord => word.Length > 1;

    private Vector2 Start => (_world is { } place ? Canvas.Over(place) : Vector2.Zero) + _from;

    public void Show(RectTransform place, int? number, bool inWorld)
    {
        Transform.Attach(MainEventsLog.Instance.HealthBarCanvas.Transform, keepWorld: false);
        Transform.LocalAngles = new Vector3(0, 0, lean);
        var start = place.CentreInWorld;
        _place = place;
        _world = inWorld && Camera.Main is { } camera ? camera.ToWorld(Canvas.ToScreen(start)) : null;
        _from = new Vector2(aside + Rng.Float(-Scatter, Scatter), 0) + (_world is null ? start : Vector2.Zero);
        _age = 0;
        Write(number);
        Float();
    }

    /// <summary>
    /// Two words at one place can't be read. "Level up!" comes with the blow that earned it, and stands above its praise; a later word
    /// sends the earlier one away.
    /// </summary>
    public void MakeRoom(DamageNumber earlier)
    {
        var way = Start - earlier.Start;
        if (ReferenceEquals(earlier, this) || !earlier.Entity.ActiveInScene || MathF.Abs(way.X) > WordWidth || MathF.Abs(way.Y) > WordHeight)
            return;
        if (earlier._age > SettleSeconds)
        {
            earlier._age = Math.Max(earlier._age, earlier.seconds - FadeSeconds);
            return;
        }
        _from.Y += WordHeight - way.Y;
        Float();
    }

    /// <summary>True when a further hit on the same place was added to this one; a word stands for both.</summary>
    public bool Join(RectTransform place, int? number)
    {
        if (!Entity.ActiveInScene || _age > JoinSeconds || !ReferenceEquals(place, _place))
            return false;
        if (number is not null)
            Write(_number + number);
        return true;
    }

    private void Write(int? number)
    {
        _number = number;
        label.Text = shadow.Text = word + number;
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
        var left = 1 - _age / seconds;
        rect.AnchorMin = rect.AnchorMax = Vector2.Zero;
        rect.AnchoredPosition = Start + new Vector2(0, Rise * (1 - left * left * left));
        var size = _age < JumpSeconds
            ? MathHelper.Lerp(0.6f, 1.25f, _age / JumpSeconds)
            : MathHelper.Lerp(1.25f, 1, Math.Min(1, (_age - JumpSeconds) / (SettleSeconds - JumpSeconds)));
        Transform.Scale = new Vector3(size, size, 1);
        group.Alpha = Math.Min(1, (seconds - _age) / FadeSeconds);
    }
}

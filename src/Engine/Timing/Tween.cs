namespace Duskfable.Engine.Timing;

/// <summary>
/// A change over time that content sets up and code plays: a value, a move or a path. It plays forward from where it stands, back to its
/// start, and stays where it is paused.
/// </summary>
public sealed class Tween : Component
{
    /// <summary>So close to an end, in seconds, that it counts as reached.</summary>
    private const double Tolerance = 1e-4;

    public TweenKind kind;
    /// <summary>
    /// Where a path leads; a move's target comes first, or its way as its parent sees it, so that it rides along with that.
    /// </summary>
    public Vector3[] points = [];
    public float from, to = 1;
    /// <summary>In seconds; speed 2 halves the time.</summary>
    public float duration = 1, delay, speed = 1;
    public Ease ease = Ease.Linear;
    /// <summary>With <see cref="backAndForth"/> a loop returns the way it came, else it begins again.</summary>
    public bool playOnStart, realTime, discardAtEnd, loop, backAndForth;
    public EventList<float> Updated = new();
    /// <summary>At either end, whichever way it played.</summary>
    public EventList Completed = new();

    /// <summary>Where it stood when it began to move, after the delay: moves may follow each other.</summary>
    private Vector3? _begin;
    private double _time;
    private double _wait;
    private int _direction;
    private float[]? _lengths;

    /// <summary>Started from code for one occasion: it ends when its entity is put away.</summary>
    internal bool EndsWithActivity { get; set; }

    public bool Playing => _direction != 0;
    /// <summary>How far it is, 0 to 1, before easing.</summary>
    public float Progress => duration > 0 ? (float)Math.Clamp(_time / duration, 0, 1) : _direction < 0 ? 0 : 1;

    public void Play()
    {
        if (_time == 0)
            _wait = delay;
        _direction = 1;
    }

    public void PlayBack() => _direction = -1;
    public void Pause() => _direction = 0;

    /// <summary>From its beginning, and a move from where it stands now.</summary>
    public void Restart()
    {
        _time = 0;
        _begin = null;
        Play();
    }

    protected internal override void Started()
    {
        if (playOnStart)
            Play();
    }

    protected internal override void Disabled()
    {
        // A copy from the pool must not go on with what its last life began.
        if (EndsWithActivity && !IsGone && !Entity.ActiveInScene)
            Discard();
    }

    protected internal override void Frame()
    {
        double passed = realTime ? Time.RealDelta : Time.Delta;
        if (_direction == 0 || passed <= 0)
            return;
        if (_wait > Tolerance)
        {
            _wait -= passed;
            if (_wait > -Tolerance)
                return;
            passed = -_wait;
        }

        _time += passed * speed * _direction;
        var ended = _direction > 0 ? _time > duration - Tolerance : _time < Tolerance;
        if (ended)
            _time = _direction > 0 ? duration : 0;
        Show();
        if (ended)
            End();
    }

    private void End()
    {
        if (loop)
        {
            if (backAndForth)
                _direction = -_direction;
            else
                _time = _direction > 0 ? 0 : duration;
            return;
        }
        _direction = 0;
        if (discardAtEnd)
            Discard();
        Completed.Raise();
    }

    private void Show()
    {
        var share = ease.At(Progress);
        if (kind != TweenKind.Value && points.Length > 0)
            MoveTo(share);
        Updated.Raise(kind == TweenKind.Value ? from + (to - from) * share : share);
    }

    private void MoveTo(float share)
    {
        switch (kind)
        {
            case TweenKind.MoveBy:
                _begin ??= Transform.LocalPosition;
                Transform.LocalPosition = _begin.Value + points[0] * share;
                break;
            case TweenKind.MoveTo:
                _begin ??= Transform.Position;
                Transform.Position = Vector3.Lerp(_begin.Value, points[0], share);
                break;
            default:
                Transform.Position = Along(share);
                break;
        }
    }

    /// <summary>At an even pace, however far the points stand apart.</summary>
    private Vector3 Along(float share)
    {
        if (_lengths is null)
        {
            _lengths = new float[points.Length];
            for (var i = 1; i < points.Length; i++)
                _lengths[i] = _lengths[i - 1] + Vector3.Distance(points[i - 1], points[i]);
        }
        var way = share * _lengths[^1];
        var next = 1;
        while (next < points.Length - 1 && _lengths[next] < way)
            next++;
        if (points.Length < 2 || _lengths[^1] == 0)
            return points[^1];
        var length = _lengths[next] - _lengths[next - 1];
        return length == 0 ? points[next] : Vector3.Lerp(points[next - 1], points[next], (way - _lengths[next - 1]) / length);
    }
}

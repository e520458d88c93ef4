namespace Duskfable.Game;

/// <summary>A value on its way to another one, in real time: screens move on while the game stands still.</summary>
public struct Glide
{
    private float _from, _to, _seconds, _passed;
    private Ease _ease;

    public float Value { get; private set; }
    public readonly float Target => _to;
    public readonly bool Moves => _passed < _seconds;

    public void Jump(float value)
    {
        Value = value;
        _from = value;
        _to = value;
        _seconds = 0;
        _passed = 0;
    }

    /// <summary>Starts from where it is now, after a delay.</summary>
    public void To(float target, float seconds, Ease ease = Ease.OutCubic, float delay = 0)
    {
        _from = Value;
        _to = target;
        _seconds = seconds;
        _passed = -delay;
        _ease = ease;
        if (seconds <= 0)
            Jump(target);
    }

    /// <summary>Moves on by this frame. True when the value was still on its way.</summary>
    public bool Advance()
    {
        if (!Moves)
            return false;
        _passed += Time.RealDelta;
        if (_passed >= _seconds)
            Value = _to;
        else if (_passed > 0)
            Value = _from + (_to - _from) * _ease.At(_passed / _seconds);
        return true;
    }
}

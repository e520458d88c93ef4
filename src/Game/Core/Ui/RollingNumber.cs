using System.Globalization;

namespace Duskfable.Game;

/// <summary>A number that rolls to its new value while its icon beats once.</summary>
public class RollingNumber : Component
{
    private const float RollSeconds = 0.3f;
    private const float Beat = 0.15f;

    public Label label;
    /// <summary>May be missing.</summary>
    public Transform icon;
    /// <summary>What stands before and after the number.</summary>
    public string before = "", after = "";
    /// <summary>From 100,000 on the number is shortened: 123M.</summary>
    public bool isShort;

    private Glide _roll;
    private long _value, _from, _shown = long.MinValue;

    public long Value
    {
        get => _value;
        set
        {
            if (value == _value)
                return;
            _from = _shown == long.MinValue ? value : _shown;
            _value = value;
            _roll.Jump(0);
            _roll.To(1, RollSeconds, Ease.Out);
        }
    }

    /// <summary>Shows a value at once.</summary>
    public void Jump(long value)
    {
        _value = _from = value;
        _roll.Jump(1);
        Show(value);
    }

    protected override void Enabled() => Jump(_value);

    protected override void Frame()
    {
        if (!_roll.Advance())
            return;
        Show(_roll.Moves ? _from + (long)Math.Round((_value - _from) * (double)_roll.Value) : _value);
        if (icon.Alive() is { } beating)
            beating.Scale = new Vector3(1 + Beat * MathF.Sin(_roll.Value * MathF.PI));
    }

    private void Show(long number)
    {
        if (number == _shown)
            return;
        _shown = number;
        label.Text = before + (isShort ? NumberShortener.FormatNumber(number) : number.ToString(CultureInfo.InvariantCulture)) + after;
    }
}

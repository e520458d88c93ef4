namespace Duskfable.Game;

/// <summary>
/// A bar for health and the like. What was lost stays behind in cream for a moment before it drains. The filled part may also be
/// set from outside, by the fill of its picture.
/// </summary>
public class PaperBar : Component
{
    private const float ChangeSeconds = 0.09f;
    private const float LossWait = 0.35f;
    private const float LossSeconds = 0.3f;

    /// <summary>The bright part, and the cream one behind it.</summary>
    public Image filled, lost;

    private Glide _filled, _lost;
    private float _seen;

    /// <summary>0 to 1.</summary>
    public float Value
    {
        get => _filled.Target;
        set => _filled.To(float.IsNaN(value) ? 0 : MathHelper.Clamp(value, 0, 1), ChangeSeconds, Ease.Out);
    }

    protected override void Enabled()
    {
        _filled.Jump(filled.Fill);
        _lost.Jump(filled.Fill);
        _seen = filled.Fill;
        lost.Fill = 0;
    }

    protected override void Frame()
    {
        if (filled.Fill != _seen)
            _filled.Jump(filled.Fill);
        if (_filled.Advance())
            filled.Fill = _filled.Value;
        _seen = filled.Fill;

        if (_filled.Target >= _lost.Value)
            _lost.Jump(_filled.Target);
        else if (_lost.Target != _filled.Target)
            _lost.To(_filled.Target, LossSeconds, Ease.OutCubic, LossWait);
        _lost.Advance();
        lost.Fill = _lost.Value > _seen ? _lost.Value : 0;
    }
}

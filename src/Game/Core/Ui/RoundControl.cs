namespace Duskfable.Game;

/// <summary>
/// A round play control. While its ability cools down, a shade like a paper fan lies on it and folds up to the top; when it is gone the control
/// lights up with a little jump.
/// </summary>
public class RoundControl : Component
{
    private const float PopSize = 1.12f;
    private const float PopSeconds = 0.16f;
    private const float PressDepth = 3;
    private static readonly Color Dimmed = Palette.Hex(0xA89AAC);

    public Sprite ready, pressed, cooling;
    /// <summary>The disc, the fan whose fill is the part of the rest that is left, and the sign on top.</summary>
    public Image face, fan, sign;

    private Button? _button;
    private Glide _pop;
    private bool _wasReady = true;

    /// <summary>The part of its rest that is left, from 1 to 0.</summary>
    public float Rest { get => fan.Fill; set => fan.Fill = value; }

    protected override void Created() => _button = Get<Button>();

    protected override void Enabled() => _pop.Jump(1);

    protected override void Frame()
    {
        bool isReady = Rest <= 0, held = isReady && _button.Alive() is { Held: true };
        face.Sprite = !isReady ? cooling : held ? pressed : ready;
        sign.Colour = isReady ? Color.White : Dimmed;
        sign.Rect.AnchoredPosition = new Vector2(0, held ? -PressDepth : 0);

        if (isReady && !_wasReady)
        {
            _pop.Jump(PopSize);
            _pop.To(1, PopSeconds, Ease.Out);
        }
        _wasReady = isReady;
        if (_pop.Advance())
            Transform.Scale = new Vector3(_pop.Value);
    }
}

namespace Duskfable.Game;

/// <summary>
/// A round play control. While its ability cools down, a paper fan unfolds clockwise from the top; when it is whole again the control
/// lights up with a little jump.
/// </summary>
public class RoundControl : Component
{
    private const float PopSize = 1.12f;
    private const float PopSeconds = 0.16f;
    private const float PressDepth = 3;
    private static readonly Color Dimmed = Palette.Hex(0xA89AAC);

    public Sprite ready, pressed, cooling;
    /// <summary>The disc, the fan whose fill is the part that has come back, and the sign on top.</summary>
    public Image face, fan, sign;

    private Button? _button;
    private Glide _pop;
    private bool _wasReady = true;

    /// <summary>The part that has come back, 0 to 1.</summary>
    public float Ready { get => fan.Fill; set => fan.Fill = value; }

    protected override void Created() => _button = Get<Button>();

    protected override void Enabled() => _pop.Jump(1);

    protected override void Frame()
    {
        bool isReady = fan.Fill >= 1, held = isReady && _button.Alive() is { Held: true };
        face.Sprite = !isReady ? cooling : held ? pressed : ready;
        fan.Entity.Active = !isReady;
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

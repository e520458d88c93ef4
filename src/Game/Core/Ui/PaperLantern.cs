namespace Duskfable.Game;

/// <summary>
/// A lantern of the village square: lit while somebody waits behind it, which its dot tells. It swings a little, and flickers when it is
/// lit.
/// </summary>
public class PaperLantern : Component
{
    private const float SwingDegrees = 2;
    private const float SwingSeconds = 3.4f;
    private const float FlickerSeconds = 0.5f;

    public Image face, sign;
    public Sprite lit, dark;
    /// <summary>The warm light around it.</summary>
    public Image glow;
    public Entity dot;
    public Label word;
    /// <summary>Hangs from the cord by its upper edge.</summary>
    public Transform body;
    /// <summary>Tells neighbours apart that would else swing in step.</summary>
    public float phase;

    private bool? _isLit;
    private float _flicker;

    protected override void Frame()
    {
        body.LocalAngles = new Vector3(0, 0, SwingDegrees * MathF.Sin(((float)(Time.RealNowExact / SwingSeconds % 1) + phase) * MathF.Tau));
        if (_isLit != dot.Active)
            Light(dot.Active);
        if (_flicker <= 0)
            return;
        _flicker -= Time.RealDelta;
        glow.Colour = new Color(glow.Colour, _flicker > 0 && (int)(_flicker * 20) % 3 == 0 ? 0.2f : 0.8f);
    }

    private void Light(bool isLit)
    {
        // It flickers when it is lit before the player's eyes, not when he arrives.
        _flicker = isLit && _isLit is not null ? FlickerSeconds : 0;
        _isLit = isLit;
        face.Sprite = isLit ? lit : dark;
        glow.Entity.Active = isLit;
        sign.Colour = Palette.Hex(isLit ? 0x7A2E2Au : 0xA58FBEu);
        word.Colour = isLit ? Palette.Cream : Palette.Mist;
    }
}

namespace Duskfable.Game;

/// <summary>
/// How a button of paper answers: it rises a little under the mouse, goes down on its stack when pressed and springs back.
/// Switched off it lies flat.
/// </summary>
public class PaperButton : Component
{
    private const float HoverRise = 2;
    private const float PressDepth = 6;
    private const float HoverLight = 0.06f;
    private const float SpringSeconds = 0.12f;

    public Sprite normal, pressed, disabled;
    /// <summary>The colour of what is written on it while it is off.</summary>
    public Color disabledInk = Palette.Disabled;
    /// <summary>The paper, and what is written on it.</summary>
    public Image face;
    public RectTransform contents;
    /// <summary>Something is paid or given up for what it does, so no careless press may do it.</summary>
    public bool takesThought;
    /// <summary>It looks switched off, since the player lacks something for it. A click is still answered, by what he lacks.</summary>
    internal bool isDull;

    private Button _button;
    private Graphic[] _drawn;
    private Color[] _colours;
    private Glide _rise, _depth;
    private bool _usable = true;

    protected override void Created()
    {
        _button = Need<Button>();
        _drawn = contents.Entity.GetAllDown<Graphic>(withInactive: true);
        _colours = Array.ConvertAll(_drawn, graphic => graphic.Colour);
    }

    protected override void Enabled()
    {
        if (!_usable)
            ShowUsable(true);
        _rise.Jump(0);
        _depth.Jump(0);
        Place();
    }

    protected override void Frame()
    {
        bool usable = _button.UsableInScene && !isDull, held = _button.Held, hovered = usable && _button.Hovered;
        if (usable != _usable)
            ShowUsable(usable);
        face.Sprite = !usable ? disabled : held ? pressed : normal;
        face.Light = hovered && !held ? HoverLight : 0;

        Aim(ref _rise, hovered && !held ? HoverRise : 0, Ease.OutCubic);
        if (held || !usable)
            _depth.Jump(PressDepth);
        else
            Aim(ref _depth, 0, Ease.OutBack);
        _rise.Advance();
        _depth.Advance();
        Place();
    }

    /// <summary>A finger on paper.</summary>
    public void Sound() => AudioManager.Instance?.PlayTalesButtonSound();

    private static void Aim(ref Glide glide, float target, Ease ease)
    {
        if (glide.Target != target)
            glide.To(target, SpringSeconds, ease);
    }

    private void Place()
    {
        face.Rect.AnchoredPosition = new Vector2(0, _rise.Value);
        contents.AnchoredPosition = new Vector2(0, _rise.Value - _depth.Value);
    }

    private void ShowUsable(bool usable)
    {
        _usable = usable;
        for (var i = 0; i < _drawn.Length; i++)
            _drawn[i].Colour = usable ? _colours[i] : disabledInk;
    }
}

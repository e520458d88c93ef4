namespace Duskfable.Game;

/// <summary>The dark that holds the stage back while a screen is open. It catches every touch meant for what lies behind.</summary>
public class Backdrop : Component
{
    private const float Darkness = 0.8f;
    private const float Seconds = 0.16f;

    /// <summary>How dark the last one was when it went, and when.</summary>
    private static (float Dark, float At) _last;

    private Image _image;
    private Glide _dark;

    public void Fade(float darkness, float seconds) => _dark.To(darkness, seconds, Ease.Linear);

    protected override void Created() => _image = Need<Image>();

    protected override void Enabled()
    {
        // From one board to the next it stays dark.
        _dark.Jump(_last.At == Time.RealNow ? _last.Dark : 0);
        Fade(Darkness, Seconds);
        Show();
    }

    protected override void Disabled() => _last = (_dark.Value, Time.RealNow);

    protected override void Frame()
    {
        if (_dark.Advance())
            Show();
    }

    private void Show() => _image.Colour = new Color(Palette.Backdrop, _dark.Value);
}

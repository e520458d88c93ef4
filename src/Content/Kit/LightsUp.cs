namespace Duskfable.Content;

/// <summary>A scene without a curtain begins in the dark, and its lights come up.</summary>
internal sealed class LightsUp : Component
{
    private const float Seconds = 0.4f;
    /// <summary>The first frame has waited for the whole scene to be built.</summary>
    private const float LongestFrame = 0.05f;

    private float _left = Seconds;

    public static Entity Build() =>
        Kit.Screen("LightsUp", ScreenLayer.Loading, Kit.Box("dark").Filling().With(new Image { Colour = Palette.Backdrop }, new LightsUp()));

    protected override void Frame()
    {
        _left -= Math.Min(Time.RealDelta, LongestFrame);
        Need<Image>().Colour = new Color(Palette.Backdrop, Math.Max(0, _left / Seconds));
        if (_left <= 0)
            Entity.Active = false;
    }
}

namespace Duskfable.Content;

/// <summary>A scene without a curtain begins in the dark, and its lights come up.</summary>
internal sealed class LightsUp : Component
{
    private const float Seconds = 0.4f;

    private float _left = Seconds;

    public static Entity Build() =>
        Kit.Screen("LightsUp", ScreenLayer.Loading, Kit.Box("dark").Filling().With(new Image { Colour = Palette.Backdrop }, new LightsUp()));

    protected override void Frame()
    {
        _left -= Time.SeenDelta;
        Need<Image>().Colour = new Color(Palette.Backdrop, Math.Max(0, _left / Seconds));
        if (_left <= 0)
            Entity.Active = false;
    }
}

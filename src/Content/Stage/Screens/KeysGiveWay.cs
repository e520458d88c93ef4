namespace Duskfable.Content;

/// <summary>The signs that name the keys turn faint while an enemy stands behind them: he who jumps down there must see him.</summary>
internal sealed class KeysGiveWay : Component
{
    /// <summary>Seconds until they are faint, and until they are back: those who walk to and fro there don't make them flicker.</summary>
    private const float Going = 0.2f, Coming = 1.5f;
    private const float Faint = 0.25f;
    /// <summary>Their middle, from the lower right corner of the picture, and their size; all in heights of the picture.</summary>
    private static readonly Vector2 Middle = new(-0.24f, 0.1f), Size = new(0.36f, 0.14f);

    protected override void Frame()
    {
        var group = Need<Group>();
        var step = (1 - Faint) * Time.Delta;
        group.Alpha = MathHelper.Clamp(group.Alpha + (HideSomebody() ? -step / Going : step / Coming), Faint, 1);
    }

    private static bool HideSomebody()
    {
        if (!Input.ByKeys || Camera.Main is not { View: var view })
            return false;
        var corner = new Vector2(view.Max.X, view.Min.Y);
        return Physics.Box(corner + Middle * view.Size.Y, Size * view.Size.Y, GameLayers.Enemies) is not null;
    }
}

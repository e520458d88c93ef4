namespace Duskfable.Game.StealthGuard;

/// <summary>The sign over a watcher's head, and how suspicious he is.</summary>
public class GuardAlertIcon : Component
{
    public TextRenderer? symbol;
    public Transform? meterRoot, meterFill;
    public SpriteRenderer? meterFillRenderer;

    public void Show(string text, Color colour)
    {
        if (symbol is not null)
            (symbol.Text, symbol.Colour) = (text, colour);
    }

    public void SetMeter(float value01, Color colour)
    {
        if (meterRoot is not null)
            meterRoot.Entity.Active = value01 > 0.001f;
        if (meterFill is not null)
            meterFill.Scale = meterFill.Scale with { X = Math.Clamp(value01, 0, 1) };
        if (meterFillRenderer is not null)
            meterFillRenderer.Colour = colour;
    }

    protected override void LateFrame() => Upright.Apply(Transform);
}

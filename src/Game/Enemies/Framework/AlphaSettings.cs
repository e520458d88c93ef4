namespace Duskfable.Game;

/// <summary>How clearly a health bar shows: untouched, damaged and empty. Speeds are steps of opacity in a sixtieth of a second.</summary>
[Shared]
public class AlphaSettings
{
    public float defaultAlpha = 0.7f;
    public float fullAplpha = 1, fullFadeSpeed = 0.1f;
    public float nullAlpha, nullFadeSpeed = 0.1f;
    public OnHit onHit = new();
}

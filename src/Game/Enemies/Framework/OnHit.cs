namespace Duskfable.Game;

/// <summary>How a health bar shows after a hit, and how it steps back.</summary>
[Shared]
public class OnHit
{
    public float fadeSpeed = 0.1f, onHitAlpha = 1, duration = 1;
}

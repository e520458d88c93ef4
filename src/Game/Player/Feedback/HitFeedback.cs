namespace Duskfable.Game;

/// <summary>The flash and shake when the hero is hit.</summary>
[Shell]
public partial class HitFeedback : Component
{
    public static HitFeedback Instance;
    public void HitEffect(Vector2 hitPos) { }
}

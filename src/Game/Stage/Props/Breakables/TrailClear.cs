namespace Duskfable.Game;

/// <summary>Forgets its trail when it vanishes, so that its next appearance draws no streak from here.</summary>
public class TrailClear : Component
{
    internal LineRenderer trail;

    protected override void Created() => trail = Need<LineRenderer>();
    protected override void Disabled() => trail.Clear();
}

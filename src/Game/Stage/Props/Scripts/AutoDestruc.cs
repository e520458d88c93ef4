namespace Duskfable.Game;

/// <summary>Is there for a second.</summary>
public class AutoDestruc : Component
{
    private const float Seconds = 1;

    protected override void Created() => Entity.Destroy(Seconds);
}

namespace Duskfable.Game;

/// <summary>The panel of a guide.</summary>
public class Guid : Component
{
    public Entity guid;

    public void OnPress_IE() => guid.Destroy();
}

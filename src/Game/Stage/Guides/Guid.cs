namespace Duskfable.Game;

/// <summary>The panel of a guide. Whoever has won needs it no more.</summary>
public class Guid : Component
{
    public Entity guid;

    protected override void Started() => MainEventsLog.Instance?.eventEndGames.Add(OnPress_IE);

    protected override void Destroyed() => MainEventsLog.Instance?.eventEndGames.Remove(OnPress_IE);

    public void OnPress_IE() => guid.Destroy();
}

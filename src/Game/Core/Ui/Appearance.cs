namespace Duskfable.Game;

/// <summary>Tells a manager that its page is shown, since the manager itself is always awake.</summary>
public class Appearance : Component
{
    public EventList Shown = new();

    protected override void Enabled() => Shown.Raise();
}

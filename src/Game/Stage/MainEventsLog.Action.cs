namespace Duskfable.Game;

/// <summary>The action button: a prop in reach takes the attack button's place.</summary>
public partial class MainEventsLog
{
    public void ActiveIn(Entity target) { }
    public void ActiveInKey(Entity target) { }
    public void ActiveThisTarget() { }
    public void ActiveOut() { }
    public void AnKey() { }
    public void XaKey() { }
    public void NoKey() { }
    public void DapCanGat() { }
}

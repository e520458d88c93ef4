namespace Duskfable.Game.Older;

/// <summary>Only some stores ask for such a button. Purchases come back by themselves.</summary>
public class RestorePurchases : Component
{
    protected override void Started() => Entity.Active = App.Platform != "Android";
}

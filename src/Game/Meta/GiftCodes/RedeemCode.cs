namespace Duskfable.Game;

/// <summary>A code that this device knows by itself.</summary>
public record RedeemCode
{
    public string code = "";
    public List<ItemRedeem> items = [];
    public string date = "";
}

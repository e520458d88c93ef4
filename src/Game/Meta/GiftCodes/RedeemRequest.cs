namespace Duskfable.Game;

/// <summary>What is asked of the service for gift codes: to "redeem" a code, and then to "confirm" that its gifts have arrived.</summary>
public record RedeemRequest
{
    public string action = "", code = "", userId = "";
}

namespace Duskfable.Game;

public record RedeemReply
{
    public bool success;
    public string? message;
    public RedeemReward[]? rewards;
}

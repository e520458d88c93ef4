using System.Text.Json;

namespace Duskfable.Game;

public record RedeemReply
{
    public bool success;
    public string? message;
    /// <summary>A list of <see cref="RedeemReward"/>, if all is well.</summary>
    public JsonElement rewards;
}

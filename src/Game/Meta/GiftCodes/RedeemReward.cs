/*
 * Carries one gift of the service's answer; Check refuses an empty id.
 */
namespace Duskfable.Game;

public record RedeemReward
{
    public string id = "";
    public int amount;
}

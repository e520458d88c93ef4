namespace Duskfable.Game;

/// <summary>A pack with what is in it.</summary>
public class PackInfo : Ware
{
    public RewardSalePack[] packReward = [];
}

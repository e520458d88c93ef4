namespace Duskfable.Engine.Services;

/// <summary>What the player gets for having watched.</summary>
public readonly record struct AdvertisementReward(string Placement, int Amount, string Name);

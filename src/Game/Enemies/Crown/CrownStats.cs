namespace Duskfable.Game;

/// <summary>What a roll of crowns has to work with: all spawn points, how many it aims at, who must, who may and who never wears one.</summary>
public readonly record struct CrownStats(int total, int target, int forced, int eligible, int never);

namespace Duskfable.Game;

/// <summary>The cards that make an element stronger, in the order in which a stage holds them.</summary>
public enum AbilityUpgrade { Fire, Poison, Lighting, Dark, Ice }

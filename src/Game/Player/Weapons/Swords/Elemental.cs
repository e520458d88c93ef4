namespace Duskfable.Game;

/// <summary>The elements of swords and blades.</summary>
public enum Elemental { Fire, Bolt, Freeze, Poison, Dark }

namespace Duskfable.Game;

/// <summary>How a row of a list stands: something to take, under way, over. Lists show them in this order.</summary>
public enum StripState { Lit, Running, Done }

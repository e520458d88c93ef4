namespace Duskfable.Game;

/// <summary>Whether the older run start has stopped the game.</summary>
public enum GameState { Paused, Unpaused }

namespace Duskfable.Game;

/// <summary>How the game is seen, and with it the plane in which shots spread.</summary>
public enum GameStyle { TopDown, View2D }

namespace Duskfable.Game;

/// <summary>Where the particles of a screen start.</summary>
public enum EmitShape { Circle, Box }

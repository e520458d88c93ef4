namespace Duskfable.Game;

/// <summary>How the bird flies; animators know the numbers.</summary>
public enum PetMode { Flap, Soar, Dive, Landing, Attack }

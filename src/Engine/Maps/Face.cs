namespace Duskfable.Engine.Maps;

/// <summary>What a piece of the ground's edge is for the one who touches it.</summary>
public enum Face { Floor, Wall, Ceiling }

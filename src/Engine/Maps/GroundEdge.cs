namespace Duskfable.Engine.Maps;

/// <summary>A stretch of the ground's edge with one face; the ground lies to the right of its points' direction.</summary>
public sealed record GroundEdge(Face Face, Vector2[] Points);

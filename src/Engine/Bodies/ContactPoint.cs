namespace Duskfable.Engine.Bodies;

/// <summary>Where two sides touch. The normal points from the other side toward the receiver: (0, 1) is ground underfoot.</summary>
public readonly record struct ContactPoint(Collider Collider, Vector2 Position, Vector2 Normal);

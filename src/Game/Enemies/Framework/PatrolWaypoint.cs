namespace Duskfable.Game;

/// <summary>Notes of a level designer on how somebody may pause at a place.</summary>
public class PatrolWaypoint : Component;

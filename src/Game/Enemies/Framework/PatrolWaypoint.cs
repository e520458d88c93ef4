namespace Duskfable.Game;

/// <summary>Notes of a level designer on how somebody may pause at a place.</summary>
public class PatrolWaypoint : Component
{
    public float StopProbability = 0.5f;
    /// <summary>Seconds, and how much more or less.</summary>
    public float StopDuration = 3, StopDurationVariation = 2;
}

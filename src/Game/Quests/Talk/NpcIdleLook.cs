namespace Duskfable.Game;

/// <summary>
/// Where a figure's body is, and how it moves. Places are shares of the picture from its lower left corner: x, y.
/// </summary>
[Shared]
public class NpcIdleLook
{
    public bool facesRight = true;
    public float[] neck = [0.5f, 0.85f], shoulderLeft = [0.4f, 0.8f], shoulderRight = [0.6f, 0.8f], chest = [0.5f, 0.72f], hair = [0.5f, 0.92f];
    public float headRadius = 0.06f, shoulderRadius = 0.05f, chestRadius = 0.1f, hairRadius = 0.06f;
    public float hemTop = 0.3f, hemBottom = 0.05f, feetLine = 0.01f;

    public float breathPeriod = 2, chestAmount = 0.4f, shoulderLift = 0.003f, bodyStretch = 0.004f;
    public float swayPeriod = 5, swayAmount = 0.005f, headPeriod = 5.3f, headAngle = 1;
    public float windDirection = 1, windSpeed = 1.6f, windWaves = 14, hairWind = 0.004f, hemWind = 0.005f;
    public float reactionDuration = 1.6f, lookUpAngle = 15, nodAngle = 8, reactionStrength = 1.5f;
    /// <summary>Does something now and then; and not in step with others.</summary>
    public bool randomReactions = true, randomizePhase = true;
    /// <summary>Seconds between two reactions, at least and at most.</summary>
    public float[] randomInterval = [3, 5];
    public Reaction[] randomPool = [Reaction.LookUp, Reaction.Nod];
}

using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>
/// Where a figure's body is, and how it moves. Places are shares of the picture from its lower left corner: x, y. Those that only the
/// drawing scripts need are skipped.
/// </summary>
[Shared]
[JsonUnmappedMemberHandling(JsonUnmappedMemberHandling.Skip)]
public class NpcIdleLook
{
    /// <summary>The places of a new drawing are found in the picture, and those below don't count.</summary>
    public bool findsBody;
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

    /// <summary>Puts each place where people mostly have it.</summary>
    public void Place(Outline figure)
    {
        findsBody = false;
        if (figure.Bottom < 0)
            return;
        var bottom = (float)figure.Bottom / Outline.Rows;
        var height = (float)(figure.Top - figure.Bottom + 1) / Outline.Rows;

        feetLine = Up(0.005f);
        hemTop = Up(0.3f);
        hemBottom = Up(0.07f);
        chest = Middle(0.73f);
        chestRadius = 0.11f * height;
        PlaceShoulders(RowAt(0.81f), Up(0.81f));
        shoulderRadius = 0.05f * height;
        headRadius = 0.065f * height;
        neck = Middle(0.86f);
        // The hair is behind the face.
        hairRadius = 0.06f * height;
        hair = [neck[0] - (facesRight ? 0.8f : -0.8f) * headRadius / figure.Aspect, neck[1] + 0.9f * headRadius];

        float Up(float share) => bottom + share * height;

        (int Left, int Right) RowAt(float share) => figure[Math.Clamp((int)MathF.Round(Up(share) * Outline.Rows), figure.Bottom, figure.Top)];

        float[] Middle(float share)
        {
            var (left, right) = RowAt(share);
            return [right > left ? (left + right) / 2f / figure.Width : 0.5f, Up(share)];
        }

        void PlaceShoulders((int Left, int Right) row, float y)
        {
            if (row.Right == row.Left)
                return;
            var inset = (row.Right - row.Left) / 4f;
            shoulderLeft = [(row.Left + inset) / figure.Width, y];
            shoulderRight = [(row.Right - inset) / figure.Width, y];
        }
    }
}

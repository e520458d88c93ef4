/*
 * Builds the mesh of a burst of light around a card's rectangle. SetBurst stores progress and
 * strength and marks the mesh dirty; Build then works out the centre, the half size and two shares
 * of time, which the rim, the sparks with their puffs and the rays all read. Time does not advance
 * here, so the caller has to hand in each new progress. A strength of 0 or a phase of 1 leaves the
 * mesh empty.
 */
namespace Duskfable.Game;

/// <summary>Light that breaks out along the edges of a card when it lands: a rim, sparks, puffs and rays.</summary>
public class AbilityCardBurstGraphic : MeshGraphic
{
    private const int EdgePoints = 12;
    private const int PuffPoints = 8;
    private const int Rays = 8;
    private const float Invisible = 0.002f;

    public float rimThickness = 6, rimStartOffset = 5, rimExpansion = 28, rimOpacity = 1;
    /// <summary>The share of the burst after which the rim is gone.</summary>
    public float rimLifetime = 0.65f;
    /// <summary>How far the burst is, and how strong; both 0 to 1.</summary>
    public float phase, strength;

    private Vector2 _centre, _half;
    private float _left, _spread;

    public void SetBurst(float progress, float power)
    {
        phase = Clamped(progress);
        strength = Clamped(power);
        MarkDirty();
    }

    protected override void Build()
    {
        if (strength <= 0 || phase >= 1)
            return;
        var size = Rect.Size;
        // Vertices are placed relative to the pivot: with a pivot of (0, 0) and a size of 100 by
        // 140 the centre is (50, 70).
        _centre = (new Vector2(0.5f, 0.5f) - Rect.Pivot) * size;
        _half = size / 2;
        _left = 1 - phase;
        // Slows down towards the end: at a phase of 0.5, _left is 0.5 but _spread is already 0.75,
        // so the pieces fly out early and fade evenly.
        _spread = 1 - _left * _left;
        BuildRim();
        for (var i = 0; i < EdgePoints; i++)
            BuildSparkAndPuff(i);
        for (var i = 0; i < Rays; i++)
            BuildRay(i);
    }

    private void BuildRim()
    {
        var offset = MathF.Max(0, rimStartOffset) + _spread * MathF.Max(0, rimExpansion);
        // Reaches zero when phase equals rimLifetime; with 0.65, a phase of 0.325 gives half the
        // light. The lower bound of 0.01 keeps the division from being one by zero.
        var alpha = strength * Clamped(1 - phase / MathHelper.Clamp(rimLifetime, 0.01f, 1)) * Clamped(rimOpacity);
        var thickness = MathF.Max(0.1f, rimThickness);
        var reach = _half + new Vector2(offset);
        // One pass lays the bottom and left bars, the other the top and right ones, which closes
        // the frame.
        for (var side = -1; side <= 1; side += 2)
        {
            AddBar(_centre + new Vector2(0, side * reach.Y), Vector2.UnitX, 2 * reach.X, thickness, alpha);
            AddBar(_centre + new Vector2(side * reach.X, 0), Vector2.UnitY, 2 * reach.Y, thickness, alpha);
        }
    }

    /// <summary>Three on each side, from the top clockwise.</summary>
    private void BuildSparkAndPuff(int number)
    {
        // Number 4, for example, is side 1 and third 1: the middle of the right edge, flying
        // straight to the right. The outer thirds sit at 0.68 of the half side and lean slightly
        // outwards.
        var side = number / 3;
        var third = number % 3;
        var along = (third - 1) * 0.68f;
        var (point, way) = side switch
        {
            0 => (new Vector2(_half.X * along, _half.Y), new Vector2(0.3f * along, 1)),
            1 => (new Vector2(_half.X, _half.Y * along), new Vector2(1, 0.3f * along)),
            2 => (new Vector2(_half.X * along, -_half.Y), new Vector2(0.3f * along, -1)),
            _ => (new Vector2(-_half.X, _half.Y * along), new Vector2(-1, 0.3f * along)),
        };
        way.Normalize();
        var from = _centre + point;
        // The third also varies the sparks, so that neighbours differ: they travel up to 42, 55 or
        // 68 units at full strength and start 23, 32 or 41 long.
        AddBar(from + way * (_spread * (13 * third + 42) * strength + 5), way,
            (1 - 0.6f * phase) * (9 * third + 23), (1 - 0.45f * phase) * (number % 2 == 1 ? 3 : 4.5f), _left * strength * 0.95f);
        AddPuff(from + way * (32 * _spread + 8), new Vector2(18 * _spread + 18, 10 * _spread + 10), _left * strength * 0.4f);
    }

    private void BuildRay(int number)
    {
        // The extra 22.5 degrees keep the angles off the axes, so neither sine nor cosine is zero
        // in the divisions below.
        var angle = MathHelper.ToRadians(45 * number + 22.5f);
        var (sin, cos) = MathF.SinCos(angle);
        // The smaller quotient is the way from the centre to the rectangle's edge at this angle.
        // For half sides of 50 and 70 at 22.5 degrees it is about 54, as the ray meets the
        // vertical edge first.
        var distance = MathF.Min(_half.X / MathF.Abs(cos), _half.Y / MathF.Abs(sin)) + 10 + 62 * _spread * strength;
        // The bar itself turns by up to 2 radians during the burst, while its place stays on the
        // first angle.
        var (turnedSin, turnedCos) = MathF.SinCos(angle + 2 * phase);
        AddBar(_centre + new Vector2(cos, sin) * distance, new Vector2(turnedCos, turnedSin),
            (1 - 0.5f * phase) * (2 * (number % 3) + 10), (1 - 0.5f * phase) * 5, _left * strength);
    }

    private void AddBar(Vector2 middle, Vector2 way, float length, float thickness, float alpha)
    {
        // Adds no vertices for a bar too faint to see, such as the rim once its lifetime is over.
        if (alpha * Colour.A / 255 < Invisible)
            return;
        var colour = Faded(alpha);
        var along = way * (length / 2);
        var across = new Vector2(-way.Y, way.X) * (thickness / 2);
        var first = AddVertex(middle - along - across, colour);
        AddVertex(middle - along + across, colour);
        AddVertex(middle + along + across, colour);
        AddVertex(middle + along - across, colour);
        AddTriangle(first, first + 1, first + 2);
        AddTriangle(first, first + 2, first + 3);
    }

    private void AddPuff(Vector2 middle, Vector2 radii, float alpha)
    {
        var first = AddVertex(middle, Faded(alpha));
        for (var i = 0; i < PuffPoints; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / PuffPoints);
            AddVertex(middle + new Vector2(cos, sin) * radii, Faded(0));
            // The modulo closes the fan: with 8 points the last triangle joins the eighth rim
            // vertex to the first.
            AddTriangle(first, first + 1 + i, first + 1 + (i + 1) % PuffPoints);
        }
    }

    /// <summary>
    /// Multiplies by the graphic's own alpha, so that fading the graphic fades the whole burst
    /// along with it.
    /// </summary>
    private Color Faded(float alpha) => new(Colour, alpha * Colour.A / 255);

    private static float Clamped(float share) => MathHelper.Clamp(share, 0, 1);
}

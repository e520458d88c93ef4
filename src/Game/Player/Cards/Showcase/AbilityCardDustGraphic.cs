/*
 * Draws an ellipse that fills its rectangle, as a fan of triangles round a middle vertex. The
 * middle has the full colour and the rim none of its alpha, so the blend between them makes the
 * soft edge.
 */
namespace Duskfable.Game;

/// <summary>A soft blob of dust as large as its rectangle.</summary>
public class AbilityCardDustGraphic : MeshGraphic
{
    private const int Points = 16;

    protected override void Build()
    {
        var size = Rect.Size;
        var middle = (new Vector2(0.5f, 0.5f) - Rect.Pivot) * size;
        var first = AddVertex(middle, Colour);
        for (var i = 0; i < Points; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / Points);
            AddVertex(middle + new Vector2(cos, sin) * size / 2, new Color(Colour, 0));
            AddTriangle(first, first + 1 + i, first + 1 + (i + 1) % Points);
        }
    }
}

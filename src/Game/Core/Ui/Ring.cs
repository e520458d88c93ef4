namespace Duskfable.Game;

/// <summary>A part of a ring that fills clockwise, as around the hero's portrait.</summary>
public class Ring : MeshGraphic
{
    private const int Pieces = 40;
    /// <summary>The edges fade over this much, so that they are smooth.</summary>
    private const float Soft = 0.8f;

    public float inner = 40, outer = 50;
    /// <summary>In degrees, clockwise from the top.</summary>
    public float start, sweep = 360;

    private float _fill = 1;

    /// <summary>0 to 1.</summary>
    public float Fill
    {
        get => _fill;
        set
        {
            var fill = float.IsNaN(value) ? 0 : MathHelper.Clamp(value, 0, 1);
            if (fill == _fill)
                return;
            _fill = fill;
            MarkDirty();
        }
    }

    protected override void Build()
    {
        if (_fill == 0)
            return;
        ReadOnlySpan<float> radii = [inner - Soft, inner + Soft, outer - Soft, outer + Soft];
        for (var piece = 0; piece <= Pieces; piece++)
        {
            var (x, y) = MathF.SinCos(MathHelper.ToRadians(start + sweep * _fill * piece / Pieces));
            for (var edge = 0; edge < 4; edge++)
            {
                var vertex = AddVertex(new Vector2(x, y) * radii[edge], edge is 0 or 3 ? new Color(Colour, 0) : Colour);
                if (piece == 0 || edge == 0)
                    continue;
                AddTriangle(vertex - 5, vertex - 4, vertex);
                AddTriangle(vertex - 5, vertex, vertex - 1);
            }
        }
    }
}

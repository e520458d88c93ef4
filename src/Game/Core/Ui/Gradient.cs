namespace Duskfable.Game;

/// <summary>A surface that passes from one colour at the top to another at the bottom: skies and walls behind the paper.</summary>
public class Gradient : MeshGraphic
{
    public Color top, bottom;

    protected override void Build()
    {
        var size = Rect.Size;
        var corner = -Rect.Pivot * size;
        AddVertex(corner, bottom);
        AddVertex(corner + new Vector2(size.X, 0), bottom);
        AddVertex(corner + size, top);
        AddVertex(corner + new Vector2(0, size.Y), top);
        AddTriangle(0, 1, 2);
        AddTriangle(0, 2, 3);
    }
}

namespace Duskfable.Engine.Drawing;

/// <summary>Coloured triangles that code may rewrite every frame.</summary>
[Shell]
public class MeshRenderer : Renderer
{
    public void Resize(int vertices, int triangles) => throw new NotImplementedException();
    public void SetVertex(int index, Vector2 place, Color colour) => throw new NotImplementedException();
    public void SetTriangle(int index, int a, int b, int c) => throw new NotImplementedException();
    public override Bounds Bounds => throw new NotImplementedException();
}

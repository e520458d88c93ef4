namespace Duskfable.Engine.Widgets;

/// <summary>A piece of a picture (its place on the page, y down) and where it is drawn (y up).</summary>
internal readonly record struct Patch(Vector2 Min, Vector2 Max, Vector2 TexelMin, Vector2 TexelMax)
{
    /// <summary>The part that shows while it fills from one side.</summary>
    public Patch Cut(FillMode side, float fill) => side switch
    {
        FillMode.FromLeft => this with { Max = new(Between(Min.X, Max.X, fill), Max.Y), TexelMax = new(Between(TexelMin.X, TexelMax.X, fill), TexelMax.Y) },
        FillMode.FromRight => this with { Min = new(Between(Max.X, Min.X, fill), Min.Y), TexelMin = new(Between(TexelMax.X, TexelMin.X, fill), TexelMin.Y) },
        FillMode.FromBottom => this with { Max = new(Max.X, Between(Min.Y, Max.Y, fill)), TexelMin = new(TexelMin.X, Between(TexelMax.Y, TexelMin.Y, fill)) },
        FillMode.FromTop => this with { Min = new(Min.X, Between(Max.Y, Min.Y, fill)), TexelMax = new(TexelMax.X, Between(TexelMin.Y, TexelMax.Y, fill)) },
        _ => this,
    };

    /// <summary>The point at these shares of its width and height, from the lower left.</summary>
    public DrawVertex Vertex(float x, float y, in System.Numerics.Matrix3x2 pose, in Ink ink) =>
        new(new Vector2(Between(Min.X, Max.X, x), Between(Min.Y, Max.Y, y)).Through(pose), Texel(x, y), ink.Colour, ink.Glow);

    public Vector2 Texel(float x, float y) => new(Between(TexelMin.X, TexelMax.X, x), Between(TexelMax.Y, TexelMin.Y, y));

    private static float Between(float a, float b, float share) => a + (b - a) * share;
}

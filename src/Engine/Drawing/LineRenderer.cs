namespace Duskfable.Engine.Drawing;

/// <summary>A line through points: plain, waving, a beam between two places, or the trail of its entity.</summary>
[Shell]
public class LineRenderer : Renderer
{
    public LineMode Mode { get; set; }
    public List<Vector3> Points { get; } = [];
    public float Width { get; set; } = 0.1f;
    public float EndWidth { get; set; } = -1;
    public Color EndColour { get; set; } = Color.White;
    public float Amplitude { get; set; }
    public float WaveSpeed { get; set; }
    /// <summary>How long a piece of a trail stays, in seconds.</summary>
    public float TrailSeconds { get; set; } = 0.3f;
    public void Clear() => throw new NotImplementedException();
    public override Bounds Bounds => throw new NotImplementedException();
}

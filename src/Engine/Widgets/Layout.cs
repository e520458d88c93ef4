namespace Duskfable.Engine.Widgets;

/// <summary>Arranges the children of its entity: a row, a column or a grid.</summary>
[Shell]
public class Layout : Component
{
    public LayoutKind Kind { get; set; }
    public float Gap { get; set; }
    public Vector2 Cell { get; set; }
    public int Columns { get; set; }
    /// <summary>Left, top, right, bottom.</summary>
    public (float Left, float Top, float Right, float Bottom) Padding { get; set; }
    public TextAlign Align { get; set; }
    /// <summary>Grows and shrinks with what it holds.</summary>
    public bool FitContent { get; set; }
    public void Now() => throw new NotImplementedException();
}

namespace Duskfable.Engine.Widgets;

/// <summary>A picture on a canvas; without one a plain rectangle.</summary>
[Shell]
public class Image : Graphic
{
    public Sprite? Sprite { get; set; }
    /// <summary>How much of it shows, 0 to 1; not a number counts as 0.</summary>
    public float Fill { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public FillMode FillMode { get; set; }
    public bool KeepAspect { get; set; }
    public void UseNativeSize() => throw new NotImplementedException();
}

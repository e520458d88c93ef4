namespace Duskfable.Content;

/// <summary>A corner, a side or the middle of a rectangle.</summary>
public enum Spot { TopLeft, Top, TopRight, Left, Middle, Right, BottomLeft, Bottom, BottomRight }

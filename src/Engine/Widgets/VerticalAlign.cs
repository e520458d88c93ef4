namespace Duskfable.Engine.Widgets;

public enum VerticalAlign { Top, Middle, Bottom }

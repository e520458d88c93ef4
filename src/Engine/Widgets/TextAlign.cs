namespace Duskfable.Engine.Widgets;

public enum TextAlign { Left, Centre, Right }

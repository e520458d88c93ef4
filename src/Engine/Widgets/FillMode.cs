namespace Duskfable.Engine.Widgets;

public enum FillMode { None, FromLeft, FromRight, FromBottom, FromTop, Clockwise }

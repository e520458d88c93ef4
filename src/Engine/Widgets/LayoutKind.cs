namespace Duskfable.Engine.Widgets;

public enum LayoutKind { Row, Column, Grid }

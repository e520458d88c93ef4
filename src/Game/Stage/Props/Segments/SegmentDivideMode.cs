namespace Duskfable.Game;

public enum SegmentDivideMode { ByCount, ByWidth }

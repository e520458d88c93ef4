namespace Duskfable.Game.StealthGuard;

/// <summary>What decides where a watcher looks: the way a figure is turned, whoever sets it, or a line between two points.</summary>
public enum FacingMode { FromReference, Manual, TwoPoints }

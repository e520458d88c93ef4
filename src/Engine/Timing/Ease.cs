namespace Duskfable.Engine.Timing;

/// <summary>How a change runs from its start to its end.</summary>
public enum Ease { Linear, In, Out, InOut, OutBack, OutCubic, InCubic }

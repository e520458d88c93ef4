namespace Duskfable.Engine.Timing;

/// <summary>A point of a <see cref="Curve"/> with the slopes at which the line comes in and goes out.</summary>
public readonly record struct CurveKey(float Time, float Value, float In = 0, float Out = 0);

namespace Duskfable.Engine.Animation;

/// <summary>A value at a moment of a clip, in seconds, and how the change to it runs.</summary>
public readonly record struct ClipKey<T>(float Time, T Value, Ease Ease = Ease.Linear);

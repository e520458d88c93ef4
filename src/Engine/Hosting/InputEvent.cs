namespace Duskfable.Engine.Hosting;

/// <summary>A key or a finger that went down or up, or a finger that moved (<see cref="Down"/> is null).</summary>
internal readonly record struct InputEvent(Keys Key, int Pointer, Vector2 Place, bool? Down);

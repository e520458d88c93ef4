namespace Duskfable.Game;

/// <summary>What a flying skull does.</summary>
public enum SkullState { Searching, Home, Chasing }

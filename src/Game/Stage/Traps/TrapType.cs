namespace Duskfable.Game;

/// <summary>What a <see cref="TrapManager"/> does; only the last two act.</summary>
public enum TrapType { DEFAULT, SLOW, EXPLOSION, BLACKHOLE }

namespace Duskfable.Game;

/// <summary>What a zone changes the music to: a piece of its own, the next track, or a boss's.</summary>
public enum ThemeStyle { Clip, DoanDauJapan, Boss, SuperBoss }

namespace Duskfable.Game;

/// <summary>A marker.</summary>
public class TTT : Component;

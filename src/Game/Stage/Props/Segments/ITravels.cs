namespace Duskfable.Game;

/// <summary>It may come far from where the map has it, so it stays on when the hero leaves that slice of the stage.</summary>
public interface ITravels;

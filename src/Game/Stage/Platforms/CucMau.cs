namespace Duskfable.Game;

/// <summary>A health block ("máu", blood).</summary>
public class CucMau : TouchBlock;

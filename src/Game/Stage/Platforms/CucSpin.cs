namespace Duskfable.Game;

/// <summary>An ability block.</summary>
public class CucSpin : TouchBlock;

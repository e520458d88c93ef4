namespace Duskfable.Game;

/// <summary>Marks a flying bee ("ong bay"); it has no ways of its own.</summary>
public class OngBay : Component;

namespace Duskfable.Game;

/// <summary>Where a stage leads back, down or up, whoever plays it by himself goes from one of these to the next.</summary>
public class Waymark : Component;

namespace Duskfable.Game;

/// <summary>A mark on the way of a stage that leads back, down or up: whatever plays it by itself goes from one to the next.</summary>
public class Waymark : Component;

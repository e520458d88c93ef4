namespace Duskfable.Game;

/// <summary>Marks what a camera may look at.</summary>
public class CameraTarget : Component;

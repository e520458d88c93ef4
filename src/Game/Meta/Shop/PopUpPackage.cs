namespace Duskfable.Game;

/// <summary>Marks a sheet with a pack.</summary>
public class PopUpPackage : Component;

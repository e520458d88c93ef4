namespace Duskfable.Game;

/// <summary>Opens with the key button.</summary>
public class CuaKeyNew : CuaKey;

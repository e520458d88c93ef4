namespace Duskfable.Game;

/// <summary>The other half of the same gate.</summary>
public class Boss4 : Boss3;

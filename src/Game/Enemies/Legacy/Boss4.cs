namespace Duskfable.Game;

/// <summary>The other half of the gate, who fights as the first does.</summary>
public class Boss4 : Boss3;

namespace Duskfable.Engine.Drawing;

public enum LineMode
{
    Plain,
    /// <summary>Swings across its length and stays put at both ends: ropes, chains.</summary>
    Wave,
    /// <summary>Lightning that jumps between its ends.</summary>
    Beam,
    /// <summary>The way that its entity has come.</summary>
    Trail,
}

namespace Duskfable.Engine.Drawing;

/// <summary>The two voices of the game's text: one to read, one for titles.</summary>
public enum FontFace { Reading, ReadingBold, Display }

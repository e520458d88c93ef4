namespace Duskfable.Engine.Maps;

/// <summary>
/// A sheet of scenery that repeats sideways. Scroll is its parallax, the speed beside the ground's: 0 stands still, 1 moves along. A piece of another
/// folder is called by its path, "evening/sky".
/// </summary>
public readonly record struct SceneryLayer(string Piece, float Scroll)
{
    /// <summary>The sheet, which is painted from now on.</summary>
    internal Sprite? Find(string art) => Pictures.Find(Piece.Contains('/') ? Piece : $"{art}/{Piece}");
}

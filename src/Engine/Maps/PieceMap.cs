namespace Duskfable.Engine.Maps;

/// <summary>Finds the place on its page for a place on a piece, counted in units from the piece's upper left.</summary>
internal readonly struct PieceMap
{
    private readonly Vector2 _first, _perUnit;

    public PieceMap(Sprite piece)
    {
        if (piece.Page is not { } page)
            return;
        var source = piece.Source;
        _first = new Vector2((float)source.X / page.Width, (float)source.Y / page.Height);
        _perUnit = new Vector2(source.Width / piece.Size.X / page.Width, source.Height / piece.Size.Y / page.Height);
    }

    public Vector2 this[float right, float down] => _first + new Vector2(right, down) * _perUnit;
}

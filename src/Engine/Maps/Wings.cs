using System.Numerics;

namespace Duskfable.Engine.Maps;

/// <summary>The dark stems that close a stage at its two ends, always as high as the view.</summary>
internal sealed class Wings : Renderer
{
    public Sprite? Piece { get; init; }
    public float Left { get; init; }
    public float Right { get; init; }

    public override Bounds Bounds => new(new Vector2(Left, float.MinValue), new Vector2(Right, float.MaxValue));

    internal override void Draw(DrawList list)
    {
        if (Piece is not { Page: not null } piece)
            return;
        float scale = list.View.Size.Y / piece.Size.Y, width = piece.Size.X * scale;
        if (list.View.Min.X < Left + width)
            list.Sprite(piece, new Matrix3x2(scale, 0, 0, scale, Left, list.View.Max.Y), Colour);
        if (list.View.Max.X > Right - width)
            list.Sprite(piece, new Matrix3x2(-scale, 0, 0, scale, Right, list.View.Max.Y), Colour);
    }
}

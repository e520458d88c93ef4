namespace Duskfable.Engine.Drawing;

/// <summary>Where a sprite's corners lie around the point it is placed by (y up), and on its page (0 to 1, y down).</summary>
internal readonly struct SpriteBox
{
    public readonly float Left, Bottom, Right, Top;
    public readonly Vector2 UpperLeft, LowerRight;

    public SpriteBox(Sprite sprite)
    {
        if (sprite.Page is not { } page)
            return;
        var source = sprite.Source;
        float margin = sprite.Margin, unitX = sprite.Size.X / source.Width, unitY = sprite.Size.Y / source.Height;
        Left = -sprite.Pivot.X * sprite.Size.X - margin * unitX;
        Bottom = -sprite.Pivot.Y * sprite.Size.Y - margin * unitY;
        Right = Left + (source.Width + 2 * margin) * unitX;
        Top = Bottom + (source.Height + 2 * margin) * unitY;
        UpperLeft = new Vector2((source.X - margin) / page.Width, (source.Y - margin) / page.Height);
        LowerRight = new Vector2((source.Right + margin) / page.Width, (source.Bottom + margin) / page.Height);
    }
}

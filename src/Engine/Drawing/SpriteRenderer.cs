using System.Numerics;

namespace Duskfable.Engine.Drawing;

/// <summary>A picture at its entity's place.</summary>
public class SpriteRenderer : Renderer
{
    public Sprite? Sprite { get; set; }
    public bool MirrorX { get; set; }
    public bool MirrorY { get; set; }
    /// <summary>
    /// Set, the picture is stretched to this size in world units; one made for that keeps its corners, or fills the size by repetition.
    /// </summary>
    public Vector2? Size { get; set; }

    public override Bounds Bounds
    {
        get
        {
            var size = Size ?? Sprite?.Size ?? default;
            var corner = -(Sprite?.Pivot ?? default) * size;
            return Around(Mirrored(Transform.Flat), corner, corner + size);
        }
    }

    internal override void Draw(DrawList list)
    {
        if (Sprite is not { Page: not null } sprite || Colour.A == 0)
            return;
        var pose = Mirrored(Transform.Flat);
        if (!list.Sees(pose, Size ?? sprite.Size))
            return;

        var ink = Ink.Of(Colour, Material);
        if (Size is { } size)
        {
            DrawSized(list, sprite, pose, size, ink);
            return;
        }
        sprite = Pictures.Sharp(sprite, new Vector2(pose.M21, pose.M22).Length() * sprite.Size.Y * list.PixelsPerUnit);
        if (Material is { Name: Material.IdleFigure } figure)
            IdleFigure.Draw(list, sprite, pose, ink, figure);
        else
            list.Sprite(sprite, pose, ink.Colour, ink.Glow);
    }

    private static void DrawSized(DrawList list, Sprite sprite, in Matrix3x2 pose, Vector2 size, in Ink ink)
    {
        if (sprite.Slices != default)
        {
            var corner = -sprite.Pivot * size * Sprite.Detail;
            var box = new Patch(corner, corner + size * Sprite.Detail, default, default);
            Image.DrawStretched(list, Matrix3x2.CreateScale(1 / Sprite.Detail) * pose, sprite.Page!, sprite, box, ink);
            return;
        }
        if (!sprite.Tiles)
        {
            var stretch = size / sprite.Size;
            list.Sprite(sprite, Matrix3x2.CreateScale(stretch.X, stretch.Y) * pose, ink.Colour, ink.Glow);
            return;
        }

        // Whole pieces from the lower left corner; the last ones are cut.
        var start = -sprite.Pivot * size;
        for (float y = 0; y < size.Y; y += sprite.Size.Y)
        {
            for (float x = 0; x < size.X; x += sprite.Size.X)
            {
                var part = Vector2.Min(Vector2.One, (size - new Vector2(x, y)) / sprite.Size);
                list.Part(sprite, Matrix3x2.CreateTranslation(start.X + x, start.Y + y) * pose, part, ink.Colour, ink.Glow);
            }
        }
    }

    private Matrix3x2 Mirrored(Matrix3x2 pose)
    {
        if (MirrorX)
            (pose.M11, pose.M12) = (-pose.M11, -pose.M12);
        if (MirrorY)
            (pose.M21, pose.M22) = (-pose.M21, -pose.M22);
        return pose;
    }
}

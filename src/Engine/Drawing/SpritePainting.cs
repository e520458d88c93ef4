using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Svg.Skia;

namespace Duskfable.Engine.Drawing;

/// <summary>Paints a sprite from its file.</summary>
internal sealed class SpritePainting(Sprite sprite, string file, bool joins, bool forCanvas) : Painted
{
    /// <summary>
    /// In pixels. Sheets of scenery are soft, so a finer window shows them enlarged: nobody can tell, and they would take most of all memory.
    /// </summary>
    public const float TallestSheet = 1080;
    private const int ClearBorder = 2, RepeatedBorder = 1;

    private bool IsSheet => sprite.Size.Y >= Pictures.WorldHeight;

    internal override bool OnlyWhenShown => forCanvas;

    internal override Raster? Paint(float windowHeight)
    {
        if (IsSheet)
            windowHeight = MathF.Min(windowHeight, TallestSheet);
        var scale = sprite.Fineness * windowHeight / (forCanvas ? Pictures.CanvasHeight : Pictures.WorldHeight * Sprite.Detail);
        var size = sprite.Size * Sprite.Detail * scale;
        var raster = new Raster(Math.Max(1, (int)MathF.Round(size.X)), Math.Max(1, (int)MathF.Round(size.Y)), joins ? RepeatedBorder : ClearBorder);
        PixelFiles.Fill(raster, file, () =>
        {
            using var svg = new SKSvg();
            var picture = svg.Load(file) ?? throw new InvalidDataException("not a drawing");
            raster.Draw(picture, picture.CullRect);
        });
        if (IsSheet)
            sprite.Sheet = new Sheet(raster);
        if (joins)
            raster.RepeatEdges();
        return raster;
    }

    protected override void Lay(Texture2D page, Rectangle source, Raster raster)
    {
        sprite.Page = page;
        sprite.Source = source;
        sprite.Margin = joins ? 0 : 1;
    }

    protected override void Lift() => sprite.Page = null;

    public override string ToString() => file;
}

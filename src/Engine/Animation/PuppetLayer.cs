using System.Globalization;
using System.Xml.Linq;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using Svg.Skia;

namespace Duskfable.Engine.Animation;

/// <summary>
/// Shapes of one joint that lie directly on each other, painted as one picture. Below it on the page lies its white silhouette, for the
/// rim of light: a tinted picture costs less than another way of drawing.
/// </summary>
internal sealed class PuppetLayer(string figure, int joint, bool isGlow, XElement? definitions, XElement[] shapes, int fineness = 1) : Painted
{
    private const int ClearBorder = 2, DrawnBorder = 1;
    /// <summary>Limbs are turned all the time, which would blur them if they had just the pixels that are seen.</summary>
    private const float Spare = 1.5f;
    private const int Directions = 24;

    public int Joint { get; } = joint;
    /// <summary>Light around a thing has no rim and no silhouette.</summary>
    public bool IsGlow { get; } = isGlow;

    /// <summary>What the picture covers in drawing units, y down, with the clear pixels that are drawn along.</summary>
    public Vector2 Min { get; private set; }
    public Vector2 Max { get; private set; }

    /// <summary>The points of its edge that lie farthest out.</summary>
    public IEnumerable<Vector2> Outline() => Farthest([.. shapes.SelectMany(EdgeOf)]);

    /// <summary>Those that lie farthest out, each in another direction.</summary>
    public static IEnumerable<Vector2> Farthest(List<Vector2> points)
    {
        for (var i = 0; i < Directions && points.Count > 0; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Directions);
            yield return points.MaxBy(point => point.X * cos + point.Y * sin);
        }
    }

    /// <summary>Null without a window, and when there is nothing to see.</summary>
    public Texture2D? Page
    {
        get
        {
            if (field is null)
                Atlas.Finish(this);
            LastScene = Atlas.Scene;
            return field;
        }
        private set;
    }
    /// <summary>The picture's upper left and lower right corner on the page, 0 to 1.</summary>
    public Vector2 From { get; private set; }
    public Vector2 To { get; private set; }
    /// <summary>From the picture to its silhouette on the page.</summary>
    public Vector2 ToSilhouette { get; private set; }

    internal override Raster? Paint(float windowHeight)
    {
        var scale = fineness * Spare * windowHeight / (Pictures.WorldHeight * PuppetFigure.Detail);
        var bounds = SKRect.Empty;
        foreach (var shape in shapes)
            bounds = bounds.IsEmpty ? BoundsOf(shape) : SKRect.Union(bounds, BoundsOf(shape));
        int width = (int)MathF.Ceiling(bounds.Width * scale), height = (int)MathF.Ceiling(bounds.Height * scale);
        if (width == 0 || height == 0)
            return null;
        var part = SKRect.Create(bounds.Left, bounds.Top, width / scale, height / scale);

        var raster = new Raster(width, height, ClearBorder) { Part = part };
        using var svg = new SKSvg();
        raster.Draw(svg.FromSvg(Document(part)) ?? throw new InvalidDataException("not a drawing"), SKRect.Create(part.Width, part.Height));
        return IsGlow ? raster : raster.WithSilhouette();
    }

    protected override void Lay(Texture2D page, Rectangle source, Raster raster)
    {
        var (part, pixel, size) = (raster.Part, raster.Part.Width / raster.Width, new Vector2(page.Width, page.Height));
        Page = page;
        Min = new Vector2(part.Left, part.Top) - new Vector2(DrawnBorder * pixel);
        Max = new Vector2(part.Right, part.Bottom) + new Vector2(DrawnBorder * pixel);
        From = new Vector2(source.X - DrawnBorder, source.Y - DrawnBorder) / size;
        var height = IsGlow ? source.Height : (source.Height - 2 * ClearBorder) / 2;
        To = new Vector2(source.Right + DrawnBorder, source.Y + height + DrawnBorder) / size;
        ToSilhouette = new Vector2(0, height + 2 * ClearBorder) / size;
    }

    protected override void Lift() => Page = null;

    /// <summary>The same one with twice as many pixels each way, for figures that are shown large.</summary>
    public PuppetLayer Finer() => new(figure, Joint, IsGlow, definitions, shapes, fineness * 2);

    public override string ToString() => $"The puppet {figure}";

    private string Document(SKRect part) => string.Create(CultureInfo.InvariantCulture,
        $"""
        <svg xmlns="{PuppetFigure.Svg}" viewBox="{part.Left} {part.Top} {part.Width} {part.Height}" width="{part.Width}" height="{part.Height}">
        {definitions}{string.Concat(shapes.AsEnumerable())}</svg>
        """);

    /// <summary>The points of a path stand hardly farther out than its curves.</summary>
    private IEnumerable<Vector2> EdgeOf(XElement shape)
    {
        if (shape.Name.LocalName == "path")
        {
            using var path = SKPath.ParseSvgPathData((string?)shape.Attribute("d") ?? "");
            return Array.ConvertAll(path?.Points ?? [], point => new Vector2(point.X, point.Y));
        }
        var oval = BoundsOf(shape);
        return [new(oval.Left, oval.MidY), new(oval.MidX, oval.Top), new(oval.Right, oval.MidY), new(oval.MidX, oval.Bottom)];
    }

    private SKRect BoundsOf(XElement shape)
    {
        float Number(string name) => (float?)shape.Attribute(name) ?? 0;

        SKRect bounds;
        switch (shape.Name.LocalName)
        {
            case "path":
                using (var path = SKPath.ParseSvgPathData((string?)shape.Attribute("d") ?? ""))
                    bounds = path?.TightBounds ?? SKRect.Empty;
                break;
            case "circle":
                bounds = Around(Number("r"), Number("r"));
                break;
            case "ellipse":
                bounds = Around(Number("rx"), Number("ry"));
                break;
            default:
                throw new InvalidDataException($"a limb may hold path, circle and ellipse, but not {shape.Name.LocalName}");
        }
        var stroke = Number("stroke-width") / 2;
        bounds.Inflate(stroke, stroke);
        return bounds;

        SKRect Around(float rx, float ry) => SKRect.Create(Number("cx") - rx, Number("cy") - ry, 2 * rx, 2 * ry);
    }
}

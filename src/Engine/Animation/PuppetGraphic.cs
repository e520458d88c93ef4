using System.Numerics;

namespace Duskfable.Engine.Animation;

/// <summary>
/// A paper figure on a canvas, standing in the middle of its rectangle's lower edge. The hero is as high as the rectangle; others keep
/// their size beside him.
/// </summary>
public sealed class PuppetGraphic : Graphic, IPuppet
{
    private PuppetBody? _body;

    public PuppetGraphic() { }
    public PuppetGraphic(string figure) => Figure = figure;

    /// <summary>The name of its drawing in art/figures, which is read and painted from now on.</summary>
    public string Figure { get; set => field = PuppetFigure.Prepare(value); } = "";

    /// <summary>
    /// The corners of what is seen of it at rest, from its feet, in heights of the hero; those of its frame when there is no window.
    /// </summary>
    public (Vector2 Min, Vector2 Max) AtRest
    {
        get
        {
            var (min, max) = Body?.Drawing.AtRest ?? default;
            return (new Vector2(min.X, -max.Y) / PuppetFigure.HeroHeight, new Vector2(max.X, -min.Y) / PuppetFigure.HeroHeight);
        }
    }

    PuppetBody? IPuppet.Body => Body;
    private PuppetBody? Body => PuppetFigure.Dress(ref _body, Figure, Sequence);

    internal override void Draw(DrawList list, in Matrix3x2 pose, Vector2 size, float alpha)
    {
        if (Body is not { } body)
            return;
        var scale = size.Y / PuppetFigure.HeroHeight;
        var place = Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(size.X / 2, 0) * pose;
        body.Draw(list, place, new Ink(Ink.Premultiply(Colour) * alpha, default), default);
    }
}

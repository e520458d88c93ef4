namespace Duskfable.Engine.Maps;

/// <summary>
/// The air between the road and all that nobody can touch: it makes houses, trees and hills paler, so that figures stand out before them.
/// It lies in the valley and thins out towards the sky.
/// </summary>
internal sealed class Haze : Renderer
{
    /// <summary>How thick it is at heights of the view, from the upper edge down; both are shares.</summary>
    private static readonly (float Height, float Part)[] Thickness = [(1, 0.1f), (0.72f, 0.45f), (0.42f, 1), (0, 1)];

    private Bounds _seen;

    /// <summary>The whole stage; without one the hour stays.</summary>
    public Bounds Stage { get; init; }
    /// <summary>Its colour at the end of the stage.</summary>
    public Color Late { get; init; }

    /// <summary>It is wherever the camera looks.</summary>
    public override Bounds Bounds => _seen;

    internal override void Draw(DrawList list)
    {
        _seen = list.View;
        var air = Ink.Premultiply(Color.Lerp(Colour, Late, Maps.Stage.HourAt(Stage, _seen.Centre.X)));
        for (var i = 1; i < Thickness.Length; i++)
        {
            var (upper, lower) = (Thickness[i - 1], Thickness[i]);
            float top = _seen.Min.Y + _seen.Size.Y * upper.Height, bottom = _seen.Min.Y + _seen.Size.Y * lower.Height;
            var quad = list.Quad(list.White);
            quad[0] = new(new Vector2(_seen.Min.X, top), default, air * upper.Part);
            quad[1] = new(new Vector2(_seen.Max.X, top), default, air * upper.Part);
            quad[2] = new(new Vector2(_seen.Min.X, bottom), default, air * lower.Part);
            quad[3] = new(new Vector2(_seen.Max.X, bottom), default, air * lower.Part);
        }
    }
}

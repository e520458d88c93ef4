using System.Numerics;

namespace Duskfable.Engine.Animation;

internal sealed partial class PuppetBody
{
    /// <summary>In drawing units: two pixels at full size, so that it is seen from afar.</summary>
    private static readonly Vector2[] LitSide = [new(7, 4.9f)], AllSides = [new(7, 4.9f), new(-7, -4.9f), new(-6, 6), new(6, -6)];

    /// <summary>
    /// Draws the figure with its feet at the pose's place, in a space where the hero is 460 units high, y up. The rim of light lies on
    /// the side of the upper right, whichever way the figure looks, or all round.
    /// </summary>
    public void Draw(DrawList list, in Matrix3x2 pose, in Ink ink, Color rim, bool allRound = false)
    {
        var place = Matrix3x2.CreateScale(1, -1) * pose;
        var size = new Vector2(pose.M21, pose.M22).Length();
        var layers = Drawing.LayersFor(size * list.PixelsPerUnit);
        if (rim.A > 0)
        {
            var light = new Ink(rim * (ink.Colour.A / 255f), new Color(0, 0, 0, (int)ink.Glow.A));
            foreach (var shift in allRound ? AllSides : LitSide)
            {
                var behind = place;
                behind.M31 += shift.X * size;
                behind.M32 += shift.Y * size;
                foreach (var layer in layers)
                {
                    if (!layer.IsGlow)
                        Draw(list, layer, layer.ToSilhouette, behind, light);
                }
            }
        }
        foreach (var layer in layers)
            Draw(list, layer, Vector2.Zero, place, ink);
    }

    private void Draw(DrawList list, PuppetLayer layer, Vector2 texelShift, in Matrix3x2 pose, in Ink ink)
    {
        if (!_seen[layer.Joint] || _isCutOff?[layer.Joint] == true || layer.Page is not { } page)
            return;
        var place = _places[layer.Joint] * pose;
        Vector2 min = layer.Min, max = layer.Max, from = layer.From + texelShift, to = layer.To + texelShift;
        var quad = list.Quad(page, ink.Kind);
        quad[0] = new(min.Through(place), from, ink.Colour, ink.Glow);
        quad[1] = new(new Vector2(max.X, min.Y).Through(place), new(to.X, from.Y), ink.Colour, ink.Glow);
        quad[2] = new(new Vector2(min.X, max.Y).Through(place), new(from.X, to.Y), ink.Colour, ink.Glow);
        quad[3] = new(max.Through(place), to, ink.Colour, ink.Glow);
    }
}

using System.Numerics;

namespace Duskfable.Engine.Drawing;

/// <summary>
/// Draws a still figure as if it breathed: a grid over the picture, bent around the body's markers that the material's vectors tell.
/// Places are shares of the picture from its lower left corner.
/// </summary>
internal static class IdleFigure
{
    private const int Columns = 10, Rows = 20;

    private static readonly ushort[] Grid = Lattice.Between(Columns, Rows);

    public static void Draw(DrawList list, Sprite sprite, in Matrix3x2 pose, in Ink ink, Material material)
    {
        var page = sprite.Page!;
        var source = sprite.Source;
        var bend = new Bend(material);
        var vertices = list.Mesh(page, (Columns + 1) * (Rows + 1), Grid, ink.Kind);
        for (int row = 0, i = 0; row <= Rows; row++)
        {
            for (var column = 0; column <= Columns; column++, i++)
            {
                var at = new Vector2((float)column / Columns, (float)row / Rows);
                var place = (bend.Move(at) - sprite.Pivot) * sprite.Size;
                var texel = new Vector2((source.X + at.X * source.Width) / page.Width, (source.Bottom - at.Y * source.Height) / page.Height);
                vertices[i] = new DrawVertex(place.Through(pose), texel, ink.Colour, ink.Glow);
            }
        }
    }

    private readonly struct Bend(Material material)
    {
        private readonly Vector4 _info = material.Vector("_NpcInfo"), _body = material.Vector("_NpcBody"), _head = material.Vector("_NpcHead");
        private readonly Vector4 _chest = material.Vector("_NpcChest"), _shoulders = material.Vector("_NpcShoulders");
        private readonly Vector4 _lift = material.Vector("_NpcShoulderParam");
        private readonly Vector4 _hair = material.Vector("_NpcHair"), _hem = material.Vector("_NpcHem"), _wind = material.Vector("_NpcWind");
        private readonly bool _windy = material.Number("NPC_WIND") > 0;

        public Vector2 Move(Vector2 at)
        {
            var wide = _info.X > 0 ? _info.X : 1;
            var above = Math.Clamp((at.Y - _body.X) / MathF.Max(0.01f, 1 - _body.X), 0, 1);
            var moved = at;

            // The head turns about the neck, and all that is above goes along.
            var head = Smooth((at.Y - _head.Y) / MathF.Max(0.001f, _head.Z) + 0.5f);
            if (head > 0 && _head.W != 0)
            {
                var arm = new Vector2((at.X - _head.X) * wide, at.Y - _head.Y);
                var (sin, cos) = MathF.SinCos(_head.W * head);
                moved = new Vector2(_head.X + (arm.X * cos - arm.Y * sin) / wide, _head.Y + arm.X * sin + arm.Y * cos);
            }

            var chest = new Vector2(_chest.X, _chest.Y);
            moved += (at - chest) * (_chest.W * 0.1f * Near(at, chest, _chest.Z, wide));
            moved.Y += _lift.Y * (Near(at, new(_shoulders.X, _shoulders.Y), _lift.X, wide) + Near(at, new(_shoulders.Z, _shoulders.W), _lift.X, wide));
            moved.Y += _body.Z * above;
            moved.X += _body.Y * above;

            if (_windy)
            {
                var hem = _hem.X > _hem.Y && at.Y >= _body.X ? Smooth((_hem.X - at.Y) / (_hem.X - _hem.Y)) : 0;
                var strength = _hair.W * Near(at, new(_hair.X, _hair.Y), _hair.Z, wide) + _hem.Z * hem;
                moved.X += MathF.Sin(_wind.X - at.Y * _wind.Y) * strength * (_info.Y < 0 ? -1 : 1);
            }
            return moved;
        }

        /// <summary>1 at the marker, 0 beyond twice its radius.</summary>
        private static float Near(Vector2 at, Vector2 marker, float radius, float wide)
        {
            if (radius <= 0)
                return 0;
            var way = at - marker;
            way.X *= wide;
            return Smooth(2 - way.Length() / radius);
        }

        private static float Smooth(float x)
        {
            x = Math.Clamp(x, 0, 1);
            return x * x * (3 - 2 * x);
        }
    }
}

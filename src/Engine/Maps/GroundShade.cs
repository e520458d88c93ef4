namespace Duskfable.Engine.Maps;

/// <summary>
/// The soft shadow that the ground, a sheet of paper like all else, throws on the scenery behind it. The light comes from the upper
/// right, so it shows on the left and below.
/// </summary>
internal static class GroundShade
{
    private const float Width = 0.55f, FadeLength = 0.9f;
    private static readonly Color Near = Color.FromNonPremultiplied(0x2E, 0x1F, 0x4F, 105);

    public static void Add(TerrainMesh mesh, Vector2[] outline)
    {
        var count = outline.Length;
        for (var i = 0; i < count; i++)
        {
            Vector2 from = outline[i], to = outline[(i + 1) % count];
            var away = Away(from, to);
            if (!InShade(away))
                continue;

            var before = Away(outline[(i + count - 1) % count], from);
            var after = Away(to, outline[(i + 2) % count]);
            AddSide(mesh, from, to, away * Width, fadesIn: !InShade(before), fadesOut: !InShade(after));

            var bulges = away.X * after.Y - away.Y * after.X < 0;
            if (!bulges || !InShade(after))
                continue;
            var middle = Vector2.Normalize(away + after);
            mesh.Add([Inner(to), Outer(to + away * Width), Outer(to + middle * Width), Outer(to + after * Width)]);
        }
    }

    /// <summary>It has no hard ends: where the shadow begins or stops, it fades along the side.</summary>
    private static void AddSide(TerrainMesh mesh, Vector2 from, Vector2 to, Vector2 aside, bool fadesIn, bool fadesOut)
    {
        var fade = (to - from) * MathF.Min(0.5f, FadeLength / Vector2.Distance(from, to));
        Vector2 first = fadesIn ? from + fade : from, last = fadesOut ? to - fade : to;
        if (fadesIn)
            mesh.Add([Outer(from), Inner(first), Outer(first + aside)]);
        mesh.Add([Inner(first), Inner(last), Outer(last + aside), Outer(first + aside)]);
        if (fadesOut)
            mesh.Add([Inner(last), Outer(to), Outer(last + aside)]);
    }

    /// <summary>Walls to the left and overhangs, no slopes.</summary>
    private static bool InShade(Vector2 away) => away.X < -0.8f || away.Y < -0.5f;

    /// <summary>Out of the ground, which lies to the right.</summary>
    private static Vector2 Away(Vector2 from, Vector2 to) => Vector2.Normalize(new Vector2(from.Y - to.Y, to.X - from.X));

    private static DrawVertex Inner(Vector2 place) => new(place, default, Near);
    private static DrawVertex Outer(Vector2 place) => new(place, default, Color.Transparent);
}

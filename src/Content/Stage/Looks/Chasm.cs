namespace Duskfable.Content;

/// <summary>
/// Makes an abyss look as deadly as it is: it darkens below the road, and a red flag stands at each of its edges.
/// </summary>
public sealed class Chasm : Component
{
    /// <summary>Its colours by their height, from the bottom of the stage to shortly below the edge, which is at 1.</summary>
    private static readonly (float Height, Color Colour)[] Depths =
    [
        (0, StageColours.Ink), (0.45f, new(StageColours.Ink, 215)), (0.8f, new(0x4A, 0x16, 0x3C, 175)), (1, new(StageColours.DarkRed, 70)),
    ];

    /// <summary>By day there are clouds below, and only a red breath at the edge.</summary>
    private static readonly (float Height, Color Colour)[] Clouds =
    [
        (0, new(StageColours.DarkRed, 120)), (0.45f, new(StageColours.DarkRed, 40)), (0.8f, new(StageColours.DarkRed, 30)), (1, new(StageColours.DarkRed, 80)),
    ];

    /// <summary>So far below the edge it begins to fade. At the edge it's gone: above it no earth would hide its sides.</summary>
    private const float Fade = 1.5f;

    private const float FlagInset = 0.5f;

    /// <summary>Where somebody walks down in it, it darkens only from so high above its place on; 0 for its edges.</summary>
    public float darkHeight;

    protected override void Started()
    {
        if (Scene.First<Engine.Maps.Terrain>() is not { } ground)
            return;
        var half = Need<BoxCollider>().Size.X / 2;
        var (left, right) = (Flag(ground, -half), Flag(ground, half));
        var edge = left == 0 || right == 0 ? left + right : MathF.Min(left, right);
        Entity.Holding(Dark(half, darkHeight > 0 ? Transform.Position.Y + darkHeight : edge));
    }

    /// <summary>Gives back the height of the edge on which it stands, or 0 where the abyss goes on in the next map.</summary>
    private float Flag(Engine.Maps.Terrain ground, float edge)
    {
        var (place, side) = (Transform.Position, MathF.Sign(edge));
        var floor = ground.FloorAt(place.X + edge + side * FlagInset);
        if (floor == 0)
            return 0;
        var flag = ThingKit.Picture("edge", edge + side * FlagInset, floor - place.Y, WorldOrder.Scenery, Skin.FolderOf("edge"));
        flag.Transform.Scale = new Vector3(-side, 1, 1);
        Entity.Holding(flag);
        return floor;
    }

    private Entity Dark(float half, float edge)
    {
        var depths = Skin.FolderOf("ground-top").StartsWith("sky", StringComparison.Ordinal) ? Clouds : Depths;
        var dark = new MeshRenderer { Order = WorldOrder.Behind - 1 };
        dark.Resize(2 * depths.Length + 2, 2 * depths.Length);
        for (var i = 0; i <= depths.Length; i++)
        {
            var (height, colour) = i < depths.Length ? (depths[i].Height * (edge - Fade), depths[i].Colour) : (edge, new Color(StageColours.DarkRed, 0));
            var y = height - Transform.Position.Y;
            dark.SetVertex(2 * i, new Vector2(-half, y), colour);
            dark.SetVertex(2 * i + 1, new Vector2(half, y), colour);
            if (i == 0)
                continue;
            dark.SetTriangle(2 * i - 2, 2 * i - 2, 2 * i, 2 * i - 1);
            dark.SetTriangle(2 * i - 1, 2 * i - 1, 2 * i, 2 * i + 1);
        }
        return new Entity("dark").With(dark);
    }
}

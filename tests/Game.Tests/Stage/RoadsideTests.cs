using System.Text.Json;

namespace Duskfable.Game.Tests.Stage;

/// <summary>What the maps of all stages have laid by the road is seen whole, and lets whoever rests there rest.</summary>
public sealed class RoadsideTests : ContentTests
{
    private const float Unit = 64;

    private static readonly Thing[][] Maps = [.. from stage in CampaignStage.All from segment in stage.Segments select Read(segment)];

    private sealed record Thing(string Map, string Kind, Vector2 Place, JsonElement Json)
    {
        public override string ToString() => $"{Map}, object {Json.GetProperty("id")}: {Kind}";
    }

    [Fact]
    public void Nothing_to_take_lies_in_the_ground_or_in_a_plank()
    {
        const float radius = 0.3f * Unit;
        Vector2[] rim = [.. Enumerable.Range(0, 8).Select(i => radius * new Vector2(MathF.Cos(i * MathF.PI / 4), MathF.Sin(i * MathF.PI / 4)))];
        Assert.Empty(from map in Maps
                     let solid = map.Where(thing => thing.Kind is "" or "plank").Select(Outline).ToArray()
                     from thing in map
                     where thing.Kind is "coin" or "big-coin" or "gem" or "scroll" or "key"
                         || thing.Kind.StartsWith("pickups/", StringComparison.Ordinal) && thing.Kind != "pickups/relic" // which stands there
                     where solid.Any(ground => rim.Any(point => Holds(ground, thing.Place + point)))
                     select thing);
    }

    /// <summary>It sprays whomever it sees, through any wall.</summary>
    [Fact]
    public void No_plant_sees_who_rests_at_a_lantern()
    {
        const float step = 1;
        Assert.Empty(from map in Maps
                     from plant in map
                     where plant.Kind == "plants/ground"
                     let sight = Field(plant, nameof(CayDuoiDat.phamVi)) ?? new CayDuoiDat().phamVi
                     where map.Any(thing => thing.Kind is "checkpoint" or "ability-checkpoint"
                         && MathF.Abs(thing.Place.X - plant.Place.X) < (sight + step) * Unit)
                     select plant);
    }

    private static Thing[] Read(string segment)
    {
        var map = JsonDocument.Parse(File.ReadAllText(Path.Combine(App.ContentFolder, "stages", segment + ".tmj"))).RootElement;
        return
        [
            .. from layer in map.GetProperty("layers").EnumerateArray() from thing in layer.GetProperty("objects").EnumerateArray()
               select new Thing(segment, thing.GetProperty("type").GetString()!, PlaceOf(thing), thing),
        ];
    }

    private static Vector2 PlaceOf(JsonElement point) => new(point.GetProperty("x").GetSingle(), point.GetProperty("y").GetSingle());

    private static float? Field(Thing thing, string name)
    {
        if (thing.Json.TryGetProperty("properties", out var fields))
            foreach (var field in fields.EnumerateArray())
                if (field.GetProperty("name").GetString() == name)
                    return field.GetProperty("value").GetSingle();
        return null;
    }

    private static Vector2[] Outline(Thing ground)
    {
        if (ground.Json.TryGetProperty("polygon", out var corners))
            return [.. corners.EnumerateArray().Select(corner => ground.Place + PlaceOf(corner))];
        float width = ground.Json.GetProperty("width").GetSingle(), height = ground.Json.GetProperty("height").GetSingle();
        return [ground.Place, ground.Place + new Vector2(width, 0), ground.Place + new Vector2(width, height), ground.Place + new Vector2(0, height)];
    }

    private static bool Holds(Vector2[] outline, Vector2 point)
    {
        var (isInside, last) = (false, outline[^1]);
        foreach (var corner in outline)
        {
            if (corner.Y > point.Y != last.Y > point.Y && point.X < corner.X + (last.X - corner.X) * (point.Y - corner.Y) / (last.Y - corner.Y))
                isInside = !isInside;
            last = corner;
        }
        return isInside;
    }
}

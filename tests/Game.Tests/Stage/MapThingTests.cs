namespace Duskfable.Game.Tests.Stage;

/// <summary>What a level designer places in the map editor works there, and knows what it belongs to.</summary>
public sealed class MapThingTests : ThingPlay
{
    private const int Height = 10;
    private readonly List<string> _objects = [];

    [Fact]
    public void A_lever_opens_the_doors_it_points_to()
    {
        Draw("doors/bars", 10);
        Draw("doors/bars", 12);
        Draw("doors/lever", 5, Floor, Refer("MovingDoor", 1));
        Draw("doors/lever-many", 7, Floor, Refer("MovingObject[0]", 2));
        PlaceMap();
        Put(2, OnFloor);
        Assert.False(RunsTo(14, 2));
        Assert.True(RunsTo(14));
    }

    [Fact]
    public void A_release_lets_go_of_its_trap_and_pads_lead_to_their_end()
    {
        Draw("traps/spear-cage", 8, Floor, """{ "name": "Active", "type": "bool", "value": false }""");
        Draw("traps/release", 6, Floor, Refer("mainTrap", 1));
        Draw("", 16, Floor);
        Draw("pads/pair", 12, Floor, Refer("end", 3));
        PlaceMap();
        Put(2, OnFloor);
        var cage = Array.Find(Scene.All<TrapLongLinh>(withInactive: true), _ => true)!.Entity;
        Assert.False(cage.Active);
        Assert.True(RunsTo(11.4f));
        Assert.True(cage.Active);
        Assert.Equal(16, Place.X, 0.3f);
        Assert.Equal(OnFloor, Place.Y, 0.1f);
    }

    [Theory]
    [InlineData("hooks/rope")]
    [InlineData("hooks/kite")]
    public void A_ride_goes_along_the_line_that_is_drawn(string ride)
    {
        Draw(ride, 6, Floor + 1, more: """, "polyline": [{ "x": 0, "y": 0 }, { "x": 128, "y": 64 }, { "x": 320, "y": -64 }]""");
        PlaceMap();
        Put(2, OnFloor);
        RunsTo(5.8f);
        Tap(Keys.S);
        Game.Advance(4);
        Assert.Equal(11, Place.X, 0.5f);
    }

    [Fact]
    public void Hounds_stay_where_their_road_ends()
    {
        Draw("traps/pack", 0, Floor, """{ "name": "lead", "type": "float", "value": 1 }""", """, "polyline": [{ "x": 0, "y": 0 }, { "x": 192, "y": 0 }]""");
        PlaceMap();
        Put(2, OnFloor);
        Game.Advance(0.2f);
        Put(19, OnFloor);
        Game.Advance(4);
        Assert.Equal(3, Scene.First<Pack>()!.Front, 0.1f);
    }

    [Fact]
    public void Hounds_forget_whoever_has_slipped_past_them_off_their_road()
    {
        Draw("traps/pack", 0, Floor, """{ "name": "lead", "type": "float", "value": 1 }""", """, "polyline": [{ "x": 0, "y": 0 }, { "x": 1088, "y": 0 }]""");
        PlaceMap();
        Put(10, OnFloor);
        var pack = Scene.First<Pack>()!;
        while (pack.Way > 0)
            Game.Step();
        var health = NinjaMovementScript.Instance.currentHp;
        Put(18.5f, OnFloor);
        Game.Advance(4);
        Assert.Equal(17, pack.Front, 0.1f);
        Assert.Equal(health, NinjaMovementScript.Instance.currentHp);
    }

    [Fact]
    public void Hounds_hunt_anew_whoever_begins_again()
    {
        Draw("traps/pack", 0, Floor, """{ "name": "lead", "type": "float", "value": 1 }""", """, "polyline": [{ "x": 0, "y": 0 }, { "x": 2240, "y": 0 }]""");
        PlaceMap();
        Put(30, OnFloor);
        Game.Advance(0.2f);
        Put(37, OnFloor);
        Game.Advance(4);
        var pack = Scene.First<Pack>()!;
        Assert.Equal(35, pack.Front, 0.1f);
        Put(3, OnFloor);
        Game.Advance(0.2f);
        Assert.True(pack.Front < 3);
        Game.Advance(4);
        Assert.True(pack.Front > 3);
    }

    /// <summary>One slip a row, and the word that mends it.</summary>
    [Theory]
    [InlineData("people/suzu", "QId: 104, actorId: Suzy", "quest 104 has no actor \"Suzy\"; did you mean \"Suzu\"?")]
    [InlineData("people/suzu", "QId: 9, actorId: Suzu", "there is no quest 9")]
    [InlineData("people/suzu", "actorId: Suzu", "set its number as QId")]
    [InlineData("people/suzu", "QId: 104, actorId: Suzu")]
    [InlineData("people/suzu", "")]
    [InlineData("errands/change", "objectId: b45-sting", "b45-string")]
    [InlineData("errands/race", "questId: 303, stageId: CatchUpp", "\"CatchUp\"")]
    [InlineData("errands/soldier", "objectiveId: KillSoldier02, targetId: Q103_Soldier03", "Q103_Soldier02")]
    [InlineData("boss", "boss: bell-abbot, objectId: b36-uncle-wet", "b36-uncle-dry")]
    [InlineData("arena", "waves: soldier+crwn archer", "crown, plain")]
    [InlineData("arena", "waves: soldier sword-clerk", "place it on the road")]
    [InlineData("pickups/relic", "relic: atf26", "artifacts/atf")]
    [InlineData("roadside/open-air", "hour: snow-nigth", "snow-night")]
    [InlineData("scripts/music", "AudioClipR[0]: stage-bambo", "stage-bamboo")]
    [InlineData("scripts/act", "type: SendMessage, message: Aplaud, Target: 1", "\"Aplaud\"")]
    public void A_name_that_nothing_has_is_told_where_it_stands(string kind, string fields, string? mend = null)
    {
        Draw("people/figure", 3);
        Draw(kind, 8, properties: string.Join(',', fields.Split(", ", StringSplitOptions.RemoveEmptyEntries).Select(Property)));
        PlaceMap();
        var mistakes = Log.Lines.Where(line => line.Level == LogLevel.Error).Select(line => line.Text);
        if (mend is null)
            Assert.Empty(mistakes);
        else
            Assert.Contains(mistakes, line => line.StartsWith($"stages/drawn.tmj, object 2 ({kind})", StringComparison.Ordinal) && line.Contains(mend));

        static string Property(string field) => field.Split(": ") is [var name, var value] && int.TryParse(value, out _)
            ? $$"""{ "name": "{{name}}", "type": "int", "value": {{value}} }"""
            : $$"""{ "name": "{{field.Split(": ")[0]}}", "type": "string", "value": "{{field.Split(": ")[1]}}" }""";
    }

    private void Draw(string kind, float x, float y = Floor, string properties = "", string more = "") => _objects.Add(
        $$"""{ "id": {{_objects.Count + 1}}, "type": "{{kind}}", "x": {{x * 64}}, "y": {{(Height - y) * 64}}, "properties": [{{properties}}]{{more}} }""");

    private static string Refer(string field, int id) => $$"""{ "name": "{{field}}", "type": "object", "value": {{id}} }""";

    private void PlaceMap()
    {
        var folder = Directory.CreateDirectory(Path.Combine(App.ContentFolder, "stages")).FullName;
        File.WriteAllText(Path.Combine(folder, "drawn.tmj"), $$"""
            {
                "width": 20, "height": {{Height}}, "tilewidth": 64, "tileheight": 64,
                "layers": [{ "type": "objectgroup", "name": "Things", "objects": [{{string.Join(',', _objects)}}] }]
            }
            """);
        Engine.Maps.Stage.Place(new StageTheme { Art = "stage" }, "drawn");
        Game.Step(2);
    }
}

namespace Duskfable.Engine.Tests.Maps;

/// <summary>Stages from map files as the editor saves them. The maps are 10 units wide and high; places are in its pixels, y down.</summary>
public sealed class StageMapTests : IDisposable
{
    private static readonly StageTheme Bare = new() { Art = "none" };
    private readonly Host _host = new(new HostOptions());

    static StageMapTests()
    {
        Prefabs.Register("map-door", BuildDoor);
        Prefabs.Register("map-lever", BuildLever);
        Assets.Register("bell", static () => new AudioClip());
    }

    public void Dispose() => _host.Dispose();

    private sealed class Door : Component
    {
        public int price = 1;
        public Color colour = Color.White;
        public Vector2? Size { get; set; }
    }

    private sealed class Lever : Component, IAfterLoad
    {
        public Door? door = null;
        public List<Door?> others = [];
        public Vector3[] path = [];
        public float seconds = 1;
        public AssetReference<AudioClip>[] tunes = [];

        public void AfterLoad()
        {
            if (seconds < 0)
                throw new FormatException("nothing lasts so short a time");
        }
    }

    private static Entity BuildDoor() => new Entity("map-door").With(new Door());
    private static Entity BuildLever() => new Entity("map-lever").With(new Lever());

    [Fact]
    public void Things_stand_where_they_are_drawn_and_know_each_other()
    {
        Write("first", """
            { "id": 1, "type": "map-lever", "name": "opener", "x": 64, "y": 512, "point": true, "properties": [
                { "name": "door", "type": "object", "value": 2 }, { "name": "others[1]", "type": "object", "value": 2 },
                { "name": "Lever.path", "type": "object", "value": 3 }, { "name": "tunes[0]", "type": "string", "value": "bell" },
                { "name": "seconds", "type": "float", "value": 2.5 }] },
            { "id": 2, "type": "map-door", "x": 128, "y": 320, "width": 64, "height": 192, "properties": [
                { "name": "price", "type": "int", "value": 30 }, { "name": "colour", "type": "color", "value": "#80ff0001" }] },
            { "id": 3, "x": 0, "y": 640, "polyline": [{ "x": 0, "y": 0 }, { "x": 128, "y": -64 }] },
            { "id": 4, "type": "map-lever", "x": 64, "y": 64, "polyline": [{ "x": 0, "y": 0 }, { "x": 64, "y": 0 }, { "x": 64, "y": 64 }] }
            """);

        Stage.Place(Bare, "first", "first");
        _host.Step();

        Assert.Empty(Mistakes());
        var levers = Scene.All<Lever>();
        Assert.Equal([1, 1, 11, 11], levers.Select(lever => lever.Transform.Position.X).Order());
        var (lever, second) = (levers.First(l => l.Name == "opener"), levers.Last(l => l.Name == "opener"));
        Assert.Equal(new Vector3(1, 2, 0), lever.Transform.Position);
        Assert.Equal((2.5f, 30, new Color(255, 0, 1, 128)), (lever.seconds, lever.door!.price, lever.door.colour));
        Assert.Equal(new Vector2(1, 3), lever.door.Size);
        Assert.Equal(new Vector3(2.5f, 3.5f, 0), lever.door.Transform.Position);
        Assert.Equal([null, lever.door], lever.others);
        Assert.Equal("bell", Assert.Single(lever.tunes).Address);
        Assert.Equal([new Vector3(0, 0, 0), new Vector3(2, 1, 0)], lever.path);
        Assert.Equal([new Vector3(1, 9, 0), new Vector3(2, 9, 0), new Vector3(2, 8, 0)], levers.First(l => l.path.Length == 3).path);
        Assert.Equal((12.5f, 10f), (second.door!.Transform.Position.X, second.path[0].X));
    }

    /// <summary>An author must find the place of his mistake from the message alone, and can play on meanwhile.</summary>
    [Theory]
    [InlineData("map-dor", "price", "int", "3", "object 7 \"gate\" (map-dor)", "no prefab")]
    [InlineData("map-door", "prise", "int", "3", "object 7 \"gate\" (map-door), property \"prise\"", "price")]
    [InlineData("map-door", "price", "string", "\"dear\"", "object 7 \"gate\" (map-door), property \"price\"", "dear")]
    [InlineData("map-door", "price", "float", "2.5", "object 7 \"gate\" (map-door), property \"price\"", "no whole number")]
    [InlineData("map-levr", "seconds", "float", "8", "object 7 \"gate\" (map-levr)", "did you mean \"map-lever\"")]
    [InlineData("map-lever", "seconds", "float", "-1", "object 7 \"gate\" (map-lever)", "so short a time")]
    [InlineData("map-door", "colour", "string", "\"red\"", "object 7 \"gate\" (map-door), property \"colour\"", "red")]
    [InlineData("map-lever", "door", "object", "99", "object 7 \"gate\" (map-lever), property \"door\"", "no object 99")]
    [InlineData("map-lever", "door", "object", "8", "object 7 \"gate\" (map-lever), property \"door\"", "no Door")]
    [InlineData("map-lever", "others[x]", "object", "8", "object 7 \"gate\" (map-lever), property \"others[x]\"", "targets[0]")]
    [InlineData("map-lever", "Door.seconds", "float", "8", "object 7 \"gate\" (map-lever), property \"Door.seconds\"", "seconds")]
    public void A_mistake_names_map_object_and_property_and_the_stage_goes_on(
        string type, string property, string kind, string value, string place, string mend)
    {
        Write("wrong", $$"""
            { "id": 7, "name": "gate", "type": "{{type}}", "x": 64, "y": 64, "properties": [
                { "name": "{{property}}", "type": "{{kind}}", "value": {{value}} }] },
            { "id": 8, "type": "map-lever", "x": 128, "y": 64, "properties": [{ "name": "seconds", "type": "float", "value": 7 }] }
            """);

        Stage.Place(Bare, "wrong");
        _host.Step();

        var mistake = Assert.Single(Mistakes());
        Assert.StartsWith($"stages/wrong.tmj, {place}: ", mistake);
        Assert.Contains(mend, mistake);
        Assert.Contains(Scene.All<Lever>(), lever => lever.seconds == 7);
    }

    /// <summary>The editor can draw more than the game knows, and merged maps may have a number twice.</summary>
    [Theory]
    [InlineData("""{ "id": 7, "template": "door.tx", "x": 64, "y": 64 }""", "object 7: the game reads no templates")]
    [InlineData("""{ "id": 7, "gid": 2147483653, "x": 64, "y": 64, "width": 64, "height": 64 }""", "object 7: the game shows no tiles")]
    [InlineData("""{ "id": 7, "text": { "text": "Jump!" }, "x": 64, "y": 64, "width": 64, "height": 64 }""", "object 7: the game shows no such text")]
    [InlineData("""{ "id": 7, "ellipse": true, "x": 64, "y": 64, "width": 64, "height": 64 }""", "object 7: the game knows nothing round")]
    [InlineData("""{ "id": 7, "type": "map-door", "polygon": [{ "x": 0, "y": 0 }] }""", "object 7 (map-door): only ground has an outline")]
    [InlineData("""{ "id": 7, "type": "map-door" }, { "id": 7, "type": "map-lever" }""", "object 7 (map-lever): another object has this number")]
    [InlineData("", "the game shows no tiles or pictures of the layer \"Tiles\"", """{ "name": "Tiles", "data": [0, 3] }""")]
    [InlineData("", null, """{ "name": "Tiles", "data": [0, 0] }""")]
    public void What_the_game_cannot_read_of_a_map_is_named(string objects, string? mistake, string? layer = null)
    {
        Write("foreign", objects, layer);

        Stage.Place(Bare, "foreign");

        var told = Mistakes().Select(line => line["stages/foreign.tmj".Length..].TrimStart(':', ',', ' '));
        Assert.Equal(mistake is null ? [] : [mistake], told.Select(line => line[..(mistake?.Length ?? line.Length)]));
    }

    [Theory]
    [InlineData("{ \"width\": 10, ")]
    [InlineData("null")]
    [InlineData("{}")]
    [InlineData("{ \"width\": -10, \"height\": 10, \"tilewidth\": 64, \"tileheight\": 64 }")]
    [InlineData(null)]
    public void A_map_that_cannot_be_read_is_named_and_left_out(string? text)
    {
        Write("sound", Ground(9));
        File.Delete(FileOf("broken"));
        if (text is not null)
            File.WriteAllText(FileOf("broken"), text);

        var bounds = Stage.Place(Bare, "broken", "sound");

        Assert.StartsWith("stages/broken.tmj: ", Assert.Single(Mistakes()));
        Assert.Equal(new Vector2(10, 10), bounds.Max);
    }

    /// <summary>A step up at the seam leaves a wall as high as the step; level ground leaves none.</summary>
    [Theory]
    [InlineData(9, 0)]
    [InlineData(7, 1)]
    public void Neighbouring_segments_become_one_ground(int secondTop, int walls)
    {
        Write("left", Ground(9));
        Write("right", Ground(secondTop));

        Stage.Place(Bare, "left", "right");
        _host.Step();

        var edges = Scene.All<ChainCollider>();
        Assert.Equal(walls, edges.Count(edge => edge.Name == "Wall" && edge.Points.All(point => point.X == 10)));
        Assert.Equal(walls + 1, edges.Count(edge => edge.Name == "Floor"));
    }

    /// <summary>
    /// A lid over a cellar looks like an edge where its floor ends, unless that goes on. Each case: where the lid lies and ends, and how many
    /// floors there are.
    /// </summary>
    [Theory]
    [InlineData(9, 5, 2)]
    [InlineData(9, 4, 3)]
    [InlineData(8, 5, 3)]
    public void Floors_that_go_on_in_each_other_are_one(int top, int right, int floors)
    {
        Write("lid", $$"""
            { "id": 1, "x": 0, "y": 704, "width": 320, "height": 64 },
            { "id": 2, "x": 320, "y": 576, "width": 320, "height": 192 },
            { "id": 3, "x": 128, "y": {{top * 64}}, "width": {{(right - 2) * 64}}, "height": 32 }
            """);

        Stage.Place(Bare, "lid");
        _host.Step();

        Assert.Equal(floors, Scene.All<ChainCollider>().Count(edge => edge.Name == "Floor"));
    }

    private static string Ground(int top) => $$"""{ "id": 1, "x": 0, "y": {{top * 64}}, "width": 640, "height": {{(10 - top) * 64}} }""";

    private static void Write(string name, string objects, string? layer = null) => File.WriteAllText(FileOf(name), $$"""
        { "width": 10, "height": 10, "tilewidth": 64, "tileheight": 64, "layers": [
            {{(layer is null ? "" : layer + ",")}} { "type": "objectgroup", "name": "Things", "objects": [{{objects}}] }] }
        """);

    private static string FileOf(string name)
    {
        var folder = Path.Combine(App.ContentFolder, "stages");
        Directory.CreateDirectory(folder);
        return Path.Combine(folder, name + ".tmj");
    }

    /// <summary>What authors did wrong; the pictures of the ground are missing here on purpose.</summary>
    private static string[] Mistakes() =>
        [.. Log.Lines.Where(line => line.Level == LogLevel.Error && !line.Text.StartsWith("There is no Sprite")).Select(line => line.Text)];
}

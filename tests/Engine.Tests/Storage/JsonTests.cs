using System.Text.Json.Serialization;

namespace Duskfable.Engine.Tests.Storage;

public enum Metal { Iron, Gold }

public class Thing
{
    public int weight = 1;
}

public sealed class Sword : Thing
{
    public string name = "plain";
    public Metal metal = Metal.Gold;
    public float edge = 0.1f;
    public List<Thing?> gems = [];
    public int Value => weight * 10;
    [JsonIgnore] public int uses;
}

[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(Sword))]
internal sealed partial class SwordJson : JsonSerializerContext;

public sealed class JsonTests
{
    public JsonTests() => Json.Use(SwordJson.Default);

    [Fact]
    public void A_record_is_its_public_fields_in_order()
    {
        var sword = new Sword { name = "Kiếm 🗡 <\"sắc\">", gems = [new Thing(), null] };
        const string text = """{"weight":1,"name":"Kiếm 🗡 <\"sắc\">","metal":1,"edge":0.1,"gems":[{"weight":1},null]}""";
        Assert.Equal(text, Json.Write(sword));
        Assert.Equal(text, Json.Write(Json.Read<Sword>(text)));
        Assert.Equal("{\n  \"weight\": 7\n}", Json.Write(new Thing { weight = 7 }, indented: true));
    }

    [Fact]
    public void Missing_keys_keep_defaults_and_unknown_ones_are_ignored()
    {
        var sword = Json.Read<Sword>("""{"weight":3,"owner":{"name":"An"}}""")!;
        Assert.Equal((3, "plain", Metal.Gold), (sword.weight, sword.name, sword.metal));
    }

    [Theory]
    [InlineData(null), InlineData(" \n"), InlineData("null")]
    public void No_text_is_no_record(string? text) => Assert.Null(Json.Read<Sword>(text));

    [Theory]
    [InlineData("\"wieght\": 3", "\"wieght\"; did you mean \"weight\"?")]
    [InlineData("\"weight\": 3, \"weight\": 4", "weight")]
    [InlineData("\"weight\": \"3\"", "a whole number")]
    public void What_people_write_may_hold_no_misspelt_double_or_unfit_field(string field, string expected)
    {
        var mistake = Assert.Throws<FormatException>(() => Json.ReadExactly<Sword>($"{{\n{field}}}"));
        Assert.Contains(expected, mistake.Message);
        Assert.Contains("line 2", mistake.Message);
        Assert.Equal(3, Json.ReadExactly<Sword>("""{"weight":3}""")!.weight);
    }

    [Fact]
    public void A_broken_text_names_the_place() =>
        Assert.Contains("$.metal, line 2", Assert.Throws<FormatException>(() => Json.Read<Sword>("{\n\"metal\": \"soft\"}")).Message);
}

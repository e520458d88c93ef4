using System.Text.Json;
using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>Lets data name a drawing: "icons/fire" is art/icons/fire.svg.</summary>
public sealed class SpriteByName : JsonConverter<Sprite>
{
    public override Sprite? Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        var name = reader.GetString()!;
        return Pictures.Find(name) ?? throw new JsonException($"There is no drawing art/{name}.svg.");
    }

    public override void Write(Utf8JsonWriter writer, Sprite sprite, JsonSerializerOptions options) => writer.WriteStringValue(sprite.Name);
}

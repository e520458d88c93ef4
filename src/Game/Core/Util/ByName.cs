using System.Text.Json;
using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>Lets data name something where a record holds it.</summary>
public abstract class ByName<T>(Func<string, T> find, Func<T, string> nameOf) : JsonConverter<T>
{
    public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => find(reader.GetString()!);
    public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => writer.WriteStringValue(nameOf(value));
}

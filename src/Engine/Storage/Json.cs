namespace Duskfable.Engine.Storage;

/// <summary>
/// Plain records as text: public fields in their order, enums as numbers, missing keys keep defaults, unknown ones are ignored.
/// Each folder of records has a source-generated context that registers itself here.
/// </summary>
[Shell]
public static class Json
{
    public static void Use(System.Text.Json.Serialization.JsonSerializerContext context) => throw new NotImplementedException();
    public static string Write<T>(T value, bool indented = false) => throw new NotImplementedException();
    /// <summary>The record, or null for a blank text. A broken text throws a <see cref="FormatException"/> that names the place.</summary>
    public static T? Read<T>(string? text) => throw new NotImplementedException();
}

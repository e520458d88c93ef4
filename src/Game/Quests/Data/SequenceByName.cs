using System.Text.Json;
using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>Lets data name a talk that stands further down in its file; <see cref="QuestFile.Link"/> puts it in.</summary>
public sealed class SequenceByName : JsonConverter<DialogueSequence>
{
    public override DialogueSequence Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        new() { name = reader.GetString()! };

    public override void Write(Utf8JsonWriter writer, DialogueSequence sequence, JsonSerializerOptions options) =>
        writer.WriteStringValue(sequence.name);
}

using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>Whether signs may hang over an actor.</summary>
[JsonConverter(typeof(JsonStringEnumConverter<QuestMarkerMode>))]
public enum QuestMarkerMode { Auto, Hidden }

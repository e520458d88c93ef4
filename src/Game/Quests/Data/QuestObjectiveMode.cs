using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>Whether all objectives of a stage count, or any one.</summary>
[JsonConverter(typeof(JsonStringEnumConverter<QuestObjectiveMode>))]
public enum QuestObjectiveMode { All, Any }

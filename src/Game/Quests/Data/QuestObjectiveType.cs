using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>What a quest asks for.</summary>
[JsonConverter(typeof(JsonStringEnumConverter<QuestObjectiveType>))]
public enum QuestObjectiveType { Talk, Interact, Collect, Kill, Reach, Custom }

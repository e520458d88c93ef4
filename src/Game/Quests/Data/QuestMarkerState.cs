using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>The sign over an actor: a new quest, or one to hand in.</summary>
[JsonConverter(typeof(JsonStringEnumConverter<QuestMarkerState>))]
public enum QuestMarkerState { None, Available, TurnIn }

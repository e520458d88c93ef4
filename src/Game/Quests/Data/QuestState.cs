using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>How far a quest is.</summary>
[JsonConverter(typeof(JsonStringEnumConverter<QuestState>))]
public enum QuestState { NotStarted, Active, Completed, Failed }

using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>Whether the journal tells of it.</summary>
[JsonConverter(typeof(JsonStringEnumConverter<QuestJournalMode>))]
public enum QuestJournalMode { Visible, Hidden }

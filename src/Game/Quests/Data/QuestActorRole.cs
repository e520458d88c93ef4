using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>Who gives the quest, and who takes it back; for authors.</summary>
[JsonConverter(typeof(JsonStringEnumConverter<QuestActorRole>))]
public enum QuestActorRole { Giver, Receiver, Other }

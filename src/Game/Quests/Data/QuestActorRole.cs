using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>For authors: who gives the quest, and who takes it back.</summary>
[JsonConverter(typeof(JsonStringEnumConverter<QuestActorRole>))]
public enum QuestActorRole { Giver, Receiver, Other }

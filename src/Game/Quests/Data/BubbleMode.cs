using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>Whether a talk in bubbles holds the hero.</summary>
[JsonConverter(typeof(JsonStringEnumConverter<BubbleMode>))]
public enum BubbleMode { Passive, Conversation, Interaction }

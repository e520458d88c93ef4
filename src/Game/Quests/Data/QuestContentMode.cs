using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>A real quest, or a talk that uses the same machinery.</summary>
[JsonConverter(typeof(JsonStringEnumConverter<QuestContentMode>))]
public enum QuestContentMode { Quest, StoryTalk, AmbientTalk }

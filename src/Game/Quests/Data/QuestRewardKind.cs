using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>What a quest pays with.</summary>
[JsonConverter(typeof(JsonStringEnumConverter<QuestRewardKind>))]
public enum QuestRewardKind { Item, ArtifactFragment, ArtifactUnlock, RandomArtifactFragment }

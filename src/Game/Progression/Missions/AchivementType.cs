using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>What is counted for ever.</summary>
[JsonConverter(typeof(JsonStringEnumConverter<AchivementType>))]
public enum AchivementType { Stages, Scrolls, Props, Errands, Wishes, Sharpened }

using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>The one thing that an artifact does.</summary>
public struct ArtifactBuff
{
    [JsonConverter(typeof(JsonStringEnumConverter<ArtifactBuffType>))]
    public ArtifactBuffType buffType;
    /// <summary>How much of it ("chỉ số", the figure); 0 is the usual amount of its kind.</summary>
    public float chiSoBuff;
}

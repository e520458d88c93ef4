using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>What somebody who stands about does now and then.</summary>
[JsonConverter(typeof(JsonStringEnumConverter<Reaction>))]
public enum Reaction { LookUp, Nod, StandTall, Sigh }

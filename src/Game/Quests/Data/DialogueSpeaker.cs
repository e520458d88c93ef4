using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>Who says a line. The extra speakers stand on the NPC's side.</summary>
[JsonConverter(typeof(JsonStringEnumConverter<DialogueSpeaker>))]
public enum DialogueSpeaker { NPC, Player, Extra1, Extra2 }

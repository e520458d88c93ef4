using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>A talk on a sheet of its own, or in bubbles over heads.</summary>
[JsonConverter(typeof(JsonStringEnumConverter<DialogueRenderMode>))]
public enum DialogueRenderMode { CanvasUI, BubbleWorld }

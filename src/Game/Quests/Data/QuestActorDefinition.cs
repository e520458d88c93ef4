using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>Somebody who takes part in a quest.</summary>
public class QuestActorDefinition
{
    public string id = "", displayName = "";
    [JsonConverter(typeof(SpriteByName))]
    public Sprite? canvasPortrait;
    public QuestActorRole role = QuestActorRole.Other;
    public QuestMarkerMode markerMode;
}

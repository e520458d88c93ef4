using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>A page of the album: somebody whom the player gets to know by a quest.</summary>
[Shared]
public class NPCProfileData
{
    /// <summary>Never changes: what the player has seen is kept by it.</summary>
    public string profileId = "";
    public int sourceQuestId;
    public int chapter = 1, sortOrder;
    /// <summary>Known after the first talk; else only when the quest is over.</summary>
    public bool unlockOnFirstTalk = true;
    [JsonConverter(typeof(SpriteByName))]
    public Sprite? portrait;
    public string displayName = "", storyTitle = "", biography = "";
    public List<NPCProfileEndingDefinition> endings = [];

    public NPCProfileEndingDefinition? GetEnding(string outcomeId) => endings.Find(ending => QuestIds.Same(ending.outcomeId, outcomeId));
}

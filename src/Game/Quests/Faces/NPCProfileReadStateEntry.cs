namespace Duskfable.Game;

/// <summary>The last text of one character that the player has seen.</summary>
public class NPCProfileReadStateEntry
{
    public string profileId = "";
    /// <summary>"BIO", or "ENDING:" and the outcome of the quest.</summary>
    public string seenToken = "";
}

namespace Duskfable.Game;

/// <summary>What the player has looked at in the collection of characters.</summary>
public class NPCProfileReadStateData
{
    public int version = 1;
    public List<NPCProfileReadStateEntry> profiles = [];
}

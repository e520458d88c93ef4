namespace Duskfable.Game;

/// <summary>How far one talent has grown; 0 is not learned.</summary>
public class TalentData
{
    public Talent talent;
    public int maxLevel, currentLevel;
}

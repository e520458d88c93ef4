namespace Duskfable.Game.Older;

public class SkillInfo
{
    public string entry = "", name = "", glyph = "";
    /// <summary>What each level brings.</summary>
    public string[] levels = [];
}

namespace Duskfable.Game;

/// <summary>A skill that a won stage unlocks.</summary>
public struct SkillUnlock
{
    public string abilityName;
    public Sprite spriteSkill;
}

namespace Duskfable.Game;

/// <summary>The skills that a won stage unlocks, in the order in which they are shown.</summary>
[Shared]
public class UnlockSkillObjects
{
    public List<SkillUnlock> abilityList = [];
}

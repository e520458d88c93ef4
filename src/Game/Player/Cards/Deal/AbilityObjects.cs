namespace Duskfable.Game;

/// <summary>The cards that a stage may deal.</summary>
[Shared]
public class AbilityObjects
{
    public List<Ability> abilityList = [];
}

namespace Duskfable.Game;

/// <summary>What a card of the showcase shows.</summary>
public class AbilityCardVariant
{
    public string abilityName = "", abilityDescription = "";
    public Sprite? artwork;
}

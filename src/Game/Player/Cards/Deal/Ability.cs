using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>One card, as designers write it.</summary>
[Shared]
public class Ability
{
    /// <summary>The kind decides what picking it does.</summary>
    [JsonConverter(typeof(JsonStringEnumConverter<AbilitySupport>))]
    public AbilitySupport abilityName;
    /// <summary>Once picked, it is not dealt again in this stage.</summary>
    public bool OneTime;
    [JsonConverter(typeof(SpriteByName))]
    public Sprite abilityIcon;
    public string Name = "", Description = "";
    /// <summary>Belongs to the premium cards, too.</summary>
    public bool rareAbilities;
    /// <summary>How often it comes, against the others; 0 is never dealt.</summary>
    public int weight;

    public void SetAbilityName(AbilitySupport kind) => abilityName = kind;
    public void SetOneTime() => OneTime = true;
}

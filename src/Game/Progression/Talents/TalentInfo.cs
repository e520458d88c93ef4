using System.Globalization;
using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>What a talent is called, how it looks, and what it gives at each level.</summary>
public class TalentInfo
{
    public Talent talent;
    public string name, description;
    [JsonConverter(typeof(SpriteByName))]
    public Sprite icon;
    /// <summary>What stands behind its values: "%", "s" or nothing.</summary>
    public string unit = "";
    /// <summary>The talent's value by level, from 0.</summary>
    public float[] values = [];

    /// <summary>Of the patrol's talent, which gives three things: by how many percent pieces and material become likelier. As its gold where left out.</summary>
    public float[]? equipmentRates, materialRates;

    public int MaxLevel => values.Length - 1;

    /// <summary>What a level gives, as the sheet says it.</summary>
    public string Told(int level) =>
        talent == Talent.TangPatrolReward ? $"Lv: {level}" : values[level].ToString("0.##", CultureInfo.InvariantCulture) + unit;
}

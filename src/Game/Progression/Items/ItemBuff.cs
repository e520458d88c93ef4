using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>One buff line of an equipment style.</summary>
public class ItemBuff
{
    [JsonConverter(typeof(JsonStringEnumConverter<ItemBuffType>))]
    public ItemBuffType buffType;
    /// <summary>The value, a fraction: 0.15 is 15 %.</summary>
    public float chiSoBuff;
    /// <summary>The share of HP, in percent, from which the line counts.</summary>
    public int chiSoTrenDuoiPhanTram;
    /// <summary>The second value of the lines that have two.</summary>
    public float extraBuff;
}

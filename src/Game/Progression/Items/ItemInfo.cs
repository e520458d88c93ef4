using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>How an equipment style is shown, and what it gives.</summary>
public class ItemInfo
{
    [JsonConverter(typeof(SpriteByName))]
    public Sprite? icon;
    public string name = "";
    public string description = "";
    public ItemBuff[] itemBuff = [];
}

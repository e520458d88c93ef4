namespace Duskfable.Game;

/// <summary>A piece of equipment on the balancing panel: its name, level, main stat and four gifts.</summary>
public class ItemToolObject : Component
{
    public Label headText, textLevel, textBaseStat;
    public Label[] textStatItem = [];

    public void SetHead(string text, string level)
    {
        headText.Text = text;
        textLevel.Text = level;
    }

    public void SetHeadColor(Color color) => headText.Colour = color;

    public void SetBaseStat(int stat, ITEM_TYPE type) => textBaseStat.Text = type switch
    {
        ITEM_TYPE.Weapon or ITEM_TYPE.Necklace or ITEM_TYPE.Ring or ITEM_TYPE.Talisman => $"ATK: {stat}",
        ITEM_TYPE.Armor or ITEM_TYPE.Belt or ITEM_TYPE.Glove or ITEM_TYPE.Headgear => $"HP: {stat}",
        _ => "",
    };

    public void SetItemText(int index, string text) => textStatItem[index].Text = text;

    /// <summary>The rarer a piece, the more of its gifts count: none of a common one, all four of a unique one.</summary>
    public void ShowTexts(int count)
    {
        for (var i = 0; i < textStatItem.Length; i++)
            textStatItem[i].Entity.Active = i < count;
    }
}

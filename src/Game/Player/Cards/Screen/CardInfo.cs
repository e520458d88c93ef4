namespace Duskfable.Game;

/// <summary>The face of a card.</summary>
public struct CardInfo(string title, Sprite? icon, string description, CardRarity rarity)
{
    public string title = title;
    public Sprite? icon = icon;
    public string description = description;
    public CardRarity rarity = rarity;
}

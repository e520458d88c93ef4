namespace Duskfable.Game;

/// <summary>The light of each rarity.</summary>
public static class CardRarityColors
{
    public static Color Get(CardRarity rarity) => rarity switch
    {
        CardRarity.Rare => new Color(0.7f, 0.4f, 1),
        CardRarity.Epic => new Color(1, 0.28f, 0.3f),
        CardRarity.Legendary => new Color(1, 0.78f, 0.25f),
        _ => new Color(0.3f, 0.62f, 1),
    };
}

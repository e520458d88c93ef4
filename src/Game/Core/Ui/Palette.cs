namespace Duskfable.Game;

/// <summary>The colours of the screens. One accent a screen, and lit paper only for what the player decides on now.</summary>
public static class Palette
{
    // Night paper, and text on it.
    public static readonly Color UnderSheet = Hex(0x4B3370);
    public static readonly Color Cream = Hex(0xFFF1D6), Moon = Hex(0xFDF8EC), Mist = Hex(0xC6B3D9), Disabled = Hex(0x8F80AC);

    // Text on lit paper: first, second, what is gained.
    public static readonly Color Ink = Hex(0x1B1636), Dusk = Hex(0x6A4668), Gain = Hex(0x1F7A72);

    public static readonly Color Ember = Hex(0xF08A4B), Gold = Hex(0xFFC861), Jade = Hex(0x3FB59B), Red = Hex(0xE8433A);
    /// <summary>The brackets round what the keyboard is on.</summary>
    public static readonly Color Focus = Hex(0x7BE0BC);
    public static readonly Color Backdrop = Hex(0x150E2C);

    /// <summary>The empty part of a bar, on lit and on night paper.</summary>
    public static readonly Color OnLit = Hex(0xE6C9AE), OnNight = new(Hex(0x0E0A22), 0.75f);

    public static Color Of(ITEM_RARITY rarity) => rarity switch
    {
        ITEM_RARITY.Uncommon => Jade,
        ITEM_RARITY.Rare => Hex(0x4C93E6),
        ITEM_RARITY.Epic => Hex(0xA45CF0),
        ITEM_RARITY.Legendary => Gold,
        ITEM_RARITY.Unique => Red,
        _ => Hex(0x9A8FB5),
    };

    /// <summary>The dark side of a rarity's paper: for signs on lit paper.</summary>
    public static Color Deep(ITEM_RARITY rarity) => Hex(rarity switch
    {
        ITEM_RARITY.Uncommon => 0x1F7470,
        ITEM_RARITY.Rare => 0x2B58A8,
        ITEM_RARITY.Epic => 0x6430B4,
        ITEM_RARITY.Legendary => 0xD9772F,
        ITEM_RARITY.Unique => 0xA0253F,
        _ => 0x5F5580,
    });

    /// <summary>A colour as drawing programs write it: 0xRRGGBB.</summary>
    public static Color Hex(uint colour) => new((int)(colour >> 16), (int)(colour >> 8 & 255), (int)(colour & 255));
}

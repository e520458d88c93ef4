namespace Duskfable.Content;

/// <summary>Goods, their rarity, and marks.</summary>
public static partial class Kit
{
    /// <summary>What the player owns of something: an icon and a <see cref="RollingNumber"/>.</summary>
    public static Entity Chip(string name, string icon, long value, float width = 196)
    {
        var picture = Picture("icons/" + icon, 46);
        var number = Number("");
        return Box(name, width, 64, picture.At(Spot.Left, 11), number.At(Spot.Left, 68)).With(
            new Image { Sprite = Sprite("screens/chip") },
            new RollingNumber { label = number.Need<Label>(), icon = picture.Transform, Value = value });
    }

    /// <summary>A red mark for what is new, with a count or without.</summary>
    public static Entity Badge(int count = 0)
    {
        if (count == 0)
            return Picture("screens/badge");
        var badge = Picture("screens/badge-number").Holding(Number(count.ToString(), Palette.Moon, 22).At(Spot.Middle));
        badge.Name = "badge-number";
        return badge;
    }

    /// <summary>The round window behind an icon: the rarer, the more petals open round it.</summary>
    public static Entity Rose(ITEM_RARITY rarity, string picture, float diameter = 280) =>
        Picture("screens/rose-" + Word(rarity), diameter).Holding(Picture(picture, diameter * 0.52f).At(Spot.Middle));

    /// <summary>The picture in a rose or an item's frame, for whoever changes it.</summary>
    public static Entity Icon(this Entity frame, out Image icon)
    {
        icon = frame.Child(0).Need<Image>();
        return frame;
    }

    /// <summary>The frame of an item or ability; the corner folds grow with its rarity.</summary>
    public static Entity Item(ITEM_RARITY rarity, string picture, int level = 0, float size = 120)
    {
        var item = Box("item", size, size, Picture(picture, size * 0.64f).At(Spot.Middle)).With(new Image { Sprite = Sprite("screens/item-" + Word(rarity)) });
        return level == 0 ? item : item.Holding(Count(level.ToString()).At(Spot.BottomRight, 5, 5));
    }

    /// <summary>A place where nothing lies yet.</summary>
    public static Entity EmptySlot(float size = 120) => Box("slot", size, size).With(new Image { Sprite = Sprite("screens/slot-empty") });

    /// <summary>A small dark window with a number, for the lower corner of something.</summary>
    public static Entity Count(string number)
    {
        var count = Row(0, Number(number, size: 24)).With(new Image { Sprite = Sprite("screens/price") });
        count.Need<Layout>().Padding = (10, 1, 10, 1);
        return count;
    }

    /// <summary>The word for a rarity on its paper.</summary>
    public static Entity Tag(ITEM_RARITY rarity)
    {
        var word = Number(rarity.ToString().ToUpperInvariant(), Palette.Ink, 22);
        word.Need<Label>().LetterSpacing = 2;
        var tag = Row(0, word).With(new Image { Sprite = Sprite("screens/tag-" + Word(rarity)) });
        tag.Need<Layout>().Padding = (22, 7, 22, 7);
        return tag;
    }

    /// <summary>Counts with small diamonds, of which some are full.</summary>
    public static Entity Pips(int full, int all, Color colour, bool lit = false)
    {
        var row = Row(8);
        for (var i = 0; i < all; i++)
        {
            var pip = Picture("screens/pip");
            pip.Need<Image>().Colour = i < full ? colour : Palette.Hex(lit ? 0xEBD3B6u : 0x4E3876u);
            row.Holding(pip);
        }
        return row;
    }

    /// <summary>What a value becomes: an arrow and the new number, for lit paper.</summary>
    public static Entity Gain(string number)
    {
        var arrow = Picture("screens/arrow");
        arrow.Need<Image>().Colour = Palette.Gain;
        return Box("gain", 110, 40, arrow.At(Spot.Left), Number(number, Palette.Gain).At(Spot.Right));
    }

    /// <summary>
    /// What a lit sheet says about one thing, from its top to the middle; numbers and the main button stand below. The sheet shows
    /// another one by <see cref="ThingSheet.Show"/>.
    /// </summary>
    public static Entity About(out ThingSheet sheet, float width, float diameter = 280)
    {
        sheet = new ThingSheet { roses = ByRarity("rose"), tags = ByRarity("tag") };
        return Column(12,
            Rose(ITEM_RARITY.Common, "icons/gold", diameter).Into(out sheet.rose).Icon(out sheet.picture),
            Tag(ITEM_RARITY.Common).Into(out sheet.tag).Into(out sheet.rarity),
            NameText("", Palette.Ink).Wide(width).Into(out sheet.title),
            Words("", Palette.Dusk, 24).Wide(width).Into(out sheet.text)).With(sheet);
    }

    /// <summary>A piece of the kit in the colours of all rarities.</summary>
    public static Sprite[] ByRarity(string piece) => [.. Enum.GetValues<ITEM_RARITY>().Select(rarity => Sprite($"screens/{piece}-{Word(rarity)}"))];

    private static string Word(ITEM_RARITY rarity) => rarity.ToString().ToLowerInvariant();
}

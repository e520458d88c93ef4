namespace Duskfable.Content;

/// <summary>What the keyboard does.</summary>
public static partial class Kit
{
    private static readonly (string Key, string Does)[] PlayKeys =
        [("←  →", "run"), ("A", "jump"), ("S", "slash, throw"), ("D", "dash"), ("W", "transform"), ("Esc", "pause")];

    /// <summary>All play keys side by side.</summary>
    public static Entity KeyRow() => Row(44, Keys());

    /// <summary>All play keys in columns.</summary>
    public static Entity KeyTable(int columns, float width)
    {
        const float height = 48;
        var table = Grid(columns, width, 14, [.. Keys().Select(key => Box("key", width, height, key.At(Spot.Left)))]);
        table.Need<Layout>().Cell = new Vector2(width, height);
        return table;
    }

    /// <summary>A key as it looks on a keyboard, and what it does.</summary>
    public static Entity KeyHint(string key, string does, Color? colour = null) => Row(14, KeyCap(key), Words(does, colour ?? Palette.Mist));

    public static Entity KeyCap(string key)
    {
        var cap = Row(0, Number(key, Palette.Gold, 26)).With(new Image { Sprite = Sprite("screens/price") });
        cap.Need<Layout>().Padding = (16, 5, 16, 6);
        return cap;
    }

    private static Entity[] Keys() => [.. PlayKeys.Select(key => KeyHint(key.Key, key.Does))];
}

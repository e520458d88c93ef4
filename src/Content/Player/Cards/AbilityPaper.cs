namespace Duskfable.Content;

/// <summary>Puts the right paper round an icon, whichever card it comes to stand for.</summary>
internal sealed class AbilityPaper : Component
{
    public Image icon = null!, frame = null!;
    /// <summary>What the frame's drawings are called before their rarity: "card", "item" or "rose".</summary>
    public string kind = "item";

    private Sprite? _dressed;
    private Sprite[] _papers = [];

    /// <summary>A small frame for the icon of any card.</summary>
    public static Entity Slot(float size, out Image icon) =>
        Dressed(Kit.Item(ITEM_RARITY.Common, "icons/heart", size: size), "item", out icon);

    /// <summary>A round window for the icon of any card.</summary>
    public static Entity Window(float diameter, out Image icon) =>
        Dressed(Kit.Rose(ITEM_RARITY.Common, "icons/heart", diameter), "rose", out icon);

    /// <summary>A card says what it is only as it turns, so all papers are made ready while it shows its back.</summary>
    protected override void Enabled()
    {
        _papers = Kit.ByRarity(kind);
        foreach (var paper in _papers)
            paper.Expect();
    }

    protected override void LateFrame()
    {
        if (icon.Sprite == _dressed)
            return;
        _dressed = icon.Sprite;
        frame.Sprite = _papers[(int)CardDeck.PaperOf(CardDeck.Find(_dressed))];
    }

    private static Entity Dressed(Entity paper, string kind, out Image icon)
    {
        icon = paper.Child(0).Need<Image>();
        return paper.With(new AbilityPaper { frame = paper.Need<Image>(), icon = icon, kind = kind });
    }
}

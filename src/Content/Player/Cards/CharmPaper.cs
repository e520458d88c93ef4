namespace Duskfable.Content;

/// <summary>Puts the right paper round an icon, whichever card it comes to stand for.</summary>
internal sealed class CharmPaper : Component
{
    public Image icon = null!, frame = null!;
    /// <summary>What the frame's drawings are called before their rarity: "card", "item" or "rose".</summary>
    public string kind = "item";

    private Sprite? _dressed;

    /// <summary>A small frame for the icon of any card.</summary>
    public static Entity Slot(float size, out Image icon) =>
        Dressed(Kit.Item(ITEM_RARITY.Common, "icons/heart", size: size), "item", out icon);

    /// <summary>A round window for the icon of any card.</summary>
    public static Entity Window(float diameter, out Image icon) =>
        Dressed(Kit.Rose(ITEM_RARITY.Common, "icons/heart", diameter), "rose", out icon);

    protected override void LateFrame()
    {
        if (icon.Sprite == _dressed)
            return;
        _dressed = icon.Sprite;
        frame.Sprite = Kit.Sprite($"screens/{kind}-{CardDeck.PaperOf(CardDeck.Find(_dressed)).ToString().ToLowerInvariant()}");
    }

    private static Entity Dressed(Entity paper, string kind, out Image icon)
    {
        icon = paper.Child(0).Need<Image>();
        return paper.With(new CharmPaper { frame = paper.Need<Image>(), icon = icon, kind = kind });
    }
}

using Duskfable.Content.Screens;

namespace Duskfable.Content.Cards;

/// <summary>Puts the right paper round an icon, whichever card it comes to stand for.</summary>
internal sealed class CharmPaper : Component
{
    public Image icon = null!, frame = null!;
    /// <summary>What the frame's drawings are called before their rarity: "card", "item" or "rose".</summary>
    public string kind = "item";

    private Sprite? _dressed;

    protected override void LateFrame()
    {
        if (icon.Sprite == _dressed)
            return;
        _dressed = icon.Sprite;
        frame.Sprite = Kit.Sprite($"screens/{kind}-{CardDeck.PaperOf(CardDeck.Find(_dressed)).ToString().ToLowerInvariant()}");
    }
}

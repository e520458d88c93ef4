using Duskfable.Content.Screens;

namespace Duskfable.Content.Cards;

/// <summary>Puts the right paper round an icon, whichever card it comes to stand for.</summary>
internal sealed class CharmPaper : Component
{
    public Image icon = null!, frame = null!;
    /// <summary>What the frame's drawings are called before their rarity: "card", "item" or "rose".</summary>
    public string kind = "item";
    /// <summary>On cards alone.</summary>
    public Image? window, tag;
    public Label? word;

    private Sprite? _dressed;

    protected override void LateFrame()
    {
        if (icon.Sprite == _dressed)
            return;
        _dressed = icon.Sprite;
        var rarity = CardDeck.PaperOf(_dressed);
        var paper = rarity.ToString().ToLowerInvariant();
        frame.Sprite = Kit.Sprite($"screens/{kind}-{paper}");
        if (window is null || tag is null || word is null)
            return;
        window.Sprite = Kit.Sprite("screens/rose-" + paper);
        tag.Sprite = Kit.Sprite("screens/tag-" + paper);
        word.Text = rarity.ToString().ToUpperInvariant();
    }
}

namespace Duskfable.Content;

/// <summary>
/// On a card that is offered: the word for its rarity, and a diamond for each time that it can be taken, full for those he has.
/// </summary>
internal sealed class AbilityTag : Component
{
    /// <summary>Of a card that may come again; it never runs out.</summary>
    private const int Usual = 3;

    private static readonly Color Free = Palette.Hex(0xEBD3B6);

    public CardView card = null!;
    public Image tag = null!;
    public Label word = null!;
    public Image[] pips = [];

    private readonly Sprite[] _tags = Kit.ByRarity("tag");
    private (Sprite? Icon, int Held) _shown;

    protected override void LateFrame()
    {
        var icon = card.icon.Sprite;
        var ability = CardDeck.Find(icon);
        var held = PickedAbilities.Held(icon);
        var rarity = CardDeck.PaperOf(ability);
        // The deal takes all cards for common ones; their light knows better.
        var light = Palette.Of(rarity);
        card.selectBurst.tint = card.idleSparkle.tint = light;
        card.glow.Colour = new Color(light, card.glow.Colour.A);
        if (_shown == (icon, held))
            return;
        _shown = (icon, held);
        tag.Sprite = _tags[(int)rarity];
        word.Text = rarity.ToString().ToUpperInvariant();

        var places = ability is null or { OneTime: true } ? 1 : Math.Max(Usual, held + 1);
        for (var i = 0; i < pips.Length; i++)
        {
            pips[i].Entity.Active = i < places;
            pips[i].Colour = i < held ? Palette.Deep(rarity) : Free;
        }
    }
}

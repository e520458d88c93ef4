namespace Duskfable.Content;

/// <summary>Shows that the player can't pay for a button: its paper is dull, and its price red. It still answers, with a sound.</summary>
internal sealed class TooDear : Component
{
    public Func<int> purse = null!, price = null!;
    public Label number = null!;

    private Sprite _paper = null!;
    private Label _words = null!;
    private Color _ink, _light;

    protected override void Created()
    {
        _paper = Need<PaperButton>().normal;
        _words = GetDown<Label>(withInactive: true)!;
        _ink = _words.Colour;
        _light = number.Colour;
    }

    /// <summary>The board has opened.</summary>
    protected override void Enabled()
    {
        var dear = purse() < price();
        Need<PaperButton>().normal = dear ? Kit.Sprite("screens/button-disabled") : _paper;
        (_words.Colour, number.Colour) = dear ? (Palette.Disabled, Palette.Red) : (_ink, _light);
    }
}

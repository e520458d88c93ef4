namespace Duskfable.Game;

/// <summary>A price that turns red while the player can't pay it; a button that is named looks dull meanwhile.</summary>
public class PriceTag : Component
{
    public Label number;
    public Func<bool> isPayable;
    public PaperButton? button;

    protected override void Frame()
    {
        var payable = isPayable();
        number.Colour = payable ? Palette.Cream : Palette.Red;
        button?.isDull = !payable;
    }
}

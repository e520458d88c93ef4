namespace Duskfable.Game;

/// <summary>A price that turns red while the player can't pay it.</summary>
public class PriceTag : Component
{
    public Label number;
    public Func<bool> isPayable;

    protected override void Frame() => number.Colour = isPayable() ? Palette.Cream : Palette.Red;
}

namespace Duskfable.Game;

/// <summary>A number of weapons of one rarity: 0 common to 3 epic.</summary>
public record ItemRedeem
{
    public int type, amount;
}

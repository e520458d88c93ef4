namespace Duskfable.Game;

/// <summary>So many weapons of a rarity: 0 common to 3 epic.</summary>
public record ItemRedeem
{
    public int type, amount;
}

namespace Duskfable.Content;

/// <summary>What the coins of each stage are worth: the prices grow, and so do they.</summary>
public static class Coins
{
    /// <summary>A big coin, a purse and what lies in jars, in small coins.</summary>
    private const int BigCoin = 4;

    /// <summary>A coin is worth up to twice the least of its stage.</summary>
    public static void Value(MainEventsLog stage, int number)
    {
        var least = (int)MathF.Round(DataFiles.CurveOf("coins").At(number));
        (stage.minCoinNho, stage.maxCoinNho) = (least, 2 * least);
        (stage.minCoinTo, stage.maxCoinTo) = (BigCoin * least, 2 * BigCoin * least);
    }
}

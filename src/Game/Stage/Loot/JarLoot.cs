namespace Duskfable.Game;

/// <summary>Spreads a stage's loot over its jars ("bình"): each holds one thing at the most.</summary>
internal sealed class JarLoot(List<Entity> jars)
{
    /// <summary>An item looks so often for an empty jar; if all are taken, it is lost.</summary>
    private const int Draws = 4;
    /// <summary>The money goes round what is left so often.</summary>
    private const int MoneyPasses = 3;
    /// <summary>How likely a jar is to hold money each time, in percent.</summary>
    private const int MoneyChance = 33;

    private readonly bool[] _taken = new bool[jars.Count];

    /// <summary>Fills so many jars by the message that a jar knows.</summary>
    public void Spread(string message, int count)
    {
        for (; count > 0; count--)
            if (FindEmpty() is { } jar)
                Fill(jar, message);
    }

    /// <summary>A purse here and there, until together they are worth more than the limit.</summary>
    public void SpreadMoney(int limit)
    {
        var sum = 0;
        for (var pass = 0; pass < MoneyPasses; pass++)
            for (var jar = 0; jar < jars.Count; jar++)
            {
                if (_taken[jar] || Rng.Int(0, 100) > MoneyChance)
                    continue;
                var amount = Rng.Int(130, 170);
                Fill(jar, "CapTien", amount);
                sum += amount;
                if (sum > limit)
                    return;
            }
    }

    private int? FindEmpty()
    {
        for (var draw = 0; draw < Draws; draw++)
        {
            var jar = Rng.Int(0, jars.Count);
            if (!_taken[jar])
                return jar;
        }
        return null;
    }

    private void Fill(int jar, string message, object? amount = null)
    {
        _taken[jar] = true;
        jars[jar].Alive()?.Send(message, amount);
    }
}

namespace Duskfable.Game;

/// <summary>Several things in a sentence: "gear, gold and gems".</summary>
public static class Enumeration
{
    public static string Of(params IReadOnlyList<string> things) => things switch
    {
        [] => "",
        [var one] => one,
        _ => $"{string.Join(", ", things.SkipLast(1))} and {things[^1]}",
    };
}

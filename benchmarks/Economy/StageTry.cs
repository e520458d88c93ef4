namespace Duskfable.Benchmarks;

/// <summary>One try at a stage of the road.</summary>
/// <param name="Hero">As he went in.</param>
/// <param name="Found">Gold and gems of the stage.</param>
/// <param name="Where">Where he lost his lives, or stood when his patience ended.</param>
internal sealed record StageTry(int Stage, Arrival Hero, int Energy, bool IsWon, int Seconds, int Hits, int Lives, (int Gold, int Gems) Found, string Where);

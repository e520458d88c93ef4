namespace Duskfable.Benchmarks;

/// <summary>What somebody does each day.</summary>
/// <param name="Visits">How often he opens the game, some hours apart.</param>
/// <param name="Runs">Stages, won or lost.</param>
/// <param name="QuickPatrols">Paid with rice.</param>
/// <param name="Doors">How many of the two dungeons he goes into.</param>
internal sealed record Habits(string Name, int Visits, int Runs, int QuickPatrols, int Doors);

namespace Duskfable.Benchmarks;

/// <summary>A hero who comes to a stage for the first time.</summary>
/// <param name="Against">His strength against what the stage is made for.</param>
internal sealed record Arrival(int Attack, int Health, (float Blow, float Lasts) Force, float Against);

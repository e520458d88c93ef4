namespace Duskfable.Benchmarks;

/// <summary>A hero who comes to a stage for the first time.</summary>
/// <param name="Against">His strength against what the stage is made for.</param>
/// <param name="Slots">The mean level of his slots.</param>
/// <param name="Worn">How rare his gear is, from 0 for common pieces to 5, on average.</param>
/// <param name="Earned">All the gold that he ever got.</param>
/// <param name="Metal">Upgrade material of all kinds.</param>
internal sealed record Arrival(int Day, int Attack, int Health, (float Blow, float Lasts) Force, float Against,
    double Slots, double Worn, int Wishes, int Props, int Earned, int Gold, int Gems, int Metal);

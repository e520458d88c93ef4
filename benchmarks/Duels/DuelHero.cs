namespace Duskfable.Benchmarks;

/// <summary>Who fights: by the stage he has come to, and whether he has picked up ten charms there.</summary>
internal sealed record DuelHero(string Name, int Stage, int Attack, int Health, bool IsCharmed = false);

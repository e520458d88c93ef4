using Duskfable.Content;
using Duskfable.Desktop;

namespace Duskfable.Benchmarks;

/// <summary>Who fights: by the stage he has come to, and how many abilities he has picked up there.</summary>
internal sealed record DuelHero(string Name, int Stage, int Attack, int Health, int Abilities = 0)
{
    /// <summary>The opening ability and those of two levels; the third one brings a scroll.</summary>
    public const int Hand = 3;

    public static DuelHero At(int stage)
    {
        var (attack, health) = SteadyHero.At(stage);
        return new DuelHero($"stage {stage}: {attack} attack, {health} HP", stage, attack, health, Hand);
    }
}

namespace Duskfable.Game;

/// <summary>Who starts before whom: each reads what the one before has worked out.</summary>
public static class StartOrder
{
    public const int Artifacts = -50, MapBuffs = -40, Stage = -30, Stats = -20, Hero = -10, Cards = 10;
}

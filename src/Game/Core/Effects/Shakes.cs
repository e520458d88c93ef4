namespace Duskfable.Game;

/// <summary>The camera's shakes, by the numbers that <see cref="EffectController.RungDat"/> takes.</summary>
public static class Shakes
{
    public const int Thud = 0, Light = 1, Strong = 2, Medium = 3, LongLight = 4, LongStrong = 5, LongMedium = 6, VeryLight = 7;
}
